/**
 * Brings node_modules in line with package-lock.json before any other npm script. It runs on the
 * machine's own Node, which may be old: what comes after it runs on the one that npm installed.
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

/** True after an `npm install` by hand, which needs no second one. */
function alreadyThere() {
  const installed = JSON.parse(read(join(root, 'node_modules', '.package-lock.json')) || '{}');
  return Object.entries(JSON.parse(lock).packages).every(
    ([path, { version, optional, peer }]) =>
      path === '' || optional || peer || installed.packages?.[path]?.version === version,
  );
}

if (read(mark) !== wanted) {
  if (!alreadyThere()) {
    console.log('Installing the packages of the project (about a minute the first time) …');
    try {
      // Whoever set NODE_ENV=production would get no build tools.
      execSync('npm ci --include=dev --include=optional --prefer-offline --loglevel=error', {
        cwd: root,
        stdio: 'inherit',
      });
    } catch {
      console.error(
        '\nThe packages could not be installed. npm says why above: most often the package registry cannot be reached. Run the same command again once it can.',
      );
      process.exit(1);
    }
  }
  writeFileSync(mark, wanted);
}
