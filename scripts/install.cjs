/**
 * Installs what package-lock.json lists, before any other npm script. It runs on the system's Node,
 * which may be old; later scripts use the Node that it installs.
 */
const { execSync } = require('node:child_process');
const { createHash } = require('node:crypto');
const { readFileSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');

const root = join(__dirname, '..');
const mark = join(root, 'node_modules', '.installed');
const read = (file) => {
  try {
    return readFileSync(file, 'utf8');
  } catch {
    return '';
  }
};

const lock = read(join(root, 'package-lock.json'));
const wanted = createHash('sha1').update(lock).digest('hex');

/** Whether the right versions are there already, for instance after `npm install`. */
function alreadyThere() {
  const installed = JSON.parse(read(join(root, 'node_modules', '.package-lock.json')) || '{}');
  return Object.entries(JSON.parse(lock).packages).every(
    ([path, { version, optional, peer }]) =>
      path === '' || optional || peer || installed.packages?.[path]?.version === version,
  );
}

if (read(mark) !== wanted) {
  if (!alreadyThere()) {
    console.log('Installing packages (the first time takes about a minute) …');
    try {
      // Without `--include=dev`, NODE_ENV=production would leave out the build tools.
      execSync('npm ci --include=dev --include=optional --prefer-offline --loglevel=error', {
        cwd: root,
        stdio: 'inherit',
      });
    } catch {
      console.error(
        "\nThe packages couldn't be installed: see npm's error above. Check your internet connection, then run the command again.",
      );
      process.exit(1);
    }
  }
  writeFileSync(mark, wanted);
}
