/**
 * Draws the demo server's videos, or only the named ones. Needs ffmpeg.
 *
 * `npx node scripts/drawClips.ts [NAME…]`
 */
import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium, type Page } from '@playwright/test';
import { codes } from '../demo-server/pictures/addresses.ts';
import { emojiData } from '../demo-server/pictures/emoji.ts';
import { escaped, lettering } from '../demo-server/pictures/svg.ts';
import { toneOf } from '../demo-server/pictures/tones.ts';
import { SCENE } from '../demo-server/world/companies/videoTexts.ts';
import { needBrowser } from './browser.ts';
import { type Clip, clips } from './clips.ts';
import { RATE, tune } from './tune.ts';

const PICTURES_A_SECOND = 24;
const folder = join(import.meta.dirname, '../demo-server/pictures/clip');

/** Centres of the small emojis, as fractions of the width and height. */
const PLACES = [
  [0.27, 0.22],
  [0.73, 0.2],
  [0.76, 0.43],
] as const;

/**
 * Vertical positions of the large emoji and the text, and the distance between the small emojis.
 * The app's buttons may cover the bottom quarter, and landscape videos may lose their sides.
 */
function layout({ width, height }: Clip) {
  if (width > height) return { thing: '36%', words: '74%', spread: 1 };
  if (height > 1.5 * width) return { thing: '36%', words: '64%', spread: 1 };
  return { thing: '32%', words: '62%', spread: 1.4 };
}

function picture(emoji: string, style: string): string {
  const data = emojiData(codes(emoji));
  if (!data) throw new Error(`There is no picture of ${emoji}`);
  return `<img src="${data}" style="${style}">`;
}

function scene(
  [words, more]: Clip['scenes'][number],
  index: number,
  size: number,
  spread: number,
): string {
  const small = Array.from(new Intl.Segmenter().segment(more), ({ segment }, place) => {
    const [x, y] = PLACES[place] ?? [0, 0];
    const left = 50 + (x - 0.5) * 100 * spread;
    const delay = index * SCENE + 0.25 + place * 0.2;
    return picture(
      segment,
      `width:${size * 0.17}px;left:${left}%;top:${y * 100}%;animation:pop ${SCENE - 0.3}s ${delay}s both`,
    );
  });
  const lines = words.split('|').map(escaped).join('<br>');
  return `<p style="animation:say ${SCENE}s ${index * SCENE}s both">${lines}</p>${small.join('')}`;
}

/** Everything moves by CSS animation, so that each frame can be captured at its exact time. */
function stage(clip: Clip): string {
  const { width, height, tone, emoji, scenes } = clip;
  const { thing, words, spread } = layout(clip);
  const [light, middle, deep] = toneOf(tone);
  const size = Math.min(width, height);
  const round = (part: number, strength: number) =>
    `<i style="width:${size * part}px;height:${size * part}px;opacity:${strength};animation:glow 3s infinite"></i>`;
  return `${lettering()}<style>
    body { margin: 0; overflow: hidden; background: linear-gradient(165deg, ${light}, ${middle} 60%, ${deep}) }
    img, i, p { position: absolute; translate: -50% -50% }
    i { left: 50%; top: ${thing}; border-radius: 50%; background: #fff }
    p { left: 50%; top: ${words}; width: 100%; margin: 0; text-align: center; color: #1b1640;
      font: 800 ${size * 0.088}px/1.12 M; letter-spacing: -.03em }
    @keyframes float { 50% { transform: translateY(-${size * 0.03}px) rotate(4deg) } }
    @keyframes glow { 50% { transform: scale(1.05) } }
    @keyframes pop { 0%, to { transform: scale(0) } 12% { transform: scale(1.15) }
      18%, 92% { transform: scale(1) } }
    @keyframes say { 0% { opacity: 0; transform: translateY(${size * 0.05}px) }
      10%, 92% { opacity: 1; transform: none } to { opacity: 0 } }
    </style>${round(0.74, 0.3)}${round(0.54, 0.4)}
    ${picture(emoji, `width:${size * 0.42}px;left:50%;top:${thing};animation:float 3s ease-in-out infinite`)}
    ${scenes.map((entry, index) => scene(entry, index, size, spread)).join('')}`;
}

async function takePictures(page: Page, clip: Clip, into: string): Promise<number> {
  const { width, height, scenes } = clip;
  await page.setViewportSize({ width, height });
  await page.setContent(stage(clip));
  await page.evaluate(() => document.fonts.ready);
  const seconds = scenes.length * SCENE;
  for (let index = 0; index < seconds * PICTURES_A_SECOND; index += 1) {
    await page.evaluate(
      (at) => {
        for (const animation of document.getAnimations()) {
          animation.pause();
          animation.currentTime = at;
        }
      },
      (1000 * index) / PICTURES_A_SECOND,
    );
    await page.screenshot({ path: join(into, `${String(index).padStart(4, '0')}.png`) });
  }
  return seconds;
}

async function draw(page: Page, name: string, clip: Clip) {
  const work = mkdtempSync(join(tmpdir(), 'clip-'));
  const seconds = await takePictures(page, clip, work);
  const sound = join(work, 'sound');
  writeFileSync(sound, tune(seconds, Object.keys(clips).indexOf(name)));
  const input = `-framerate ${PICTURES_A_SECOND} -i ${join(work, '%04d.png')} -f s16le -ar ${RATE} -i ${sound}`;
  const coding = `-c:v libx264 -preset veryslow -tune animation -crf 27 -pix_fmt yuv420p -c:a aac -b:a 40k`;
  const playlist = `-f hls -hls_time ${seconds} -hls_playlist_type vod -hls_segment_type fmp4 -hls_flags single_file`;
  const options = `-y -loglevel error ${input} ${coding} -g 250 ${playlist} ${join(folder, name)}.m3u8`;
  execFileSync('ffmpeg', options.split(' '), { stdio: 'inherit' });
  rmSync(work, { recursive: true });
}

const wanted = process.argv.slice(2);
const browser = await chromium.launch({ executablePath: await needBrowser() });
const page = await browser.newPage();
for (const [name, clip] of Object.entries(clips)) {
  if (wanted.length && !wanted.includes(name)) continue;
  await draw(page, name, clip);
  console.log(name);
}
await browser.close();
