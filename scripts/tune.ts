import { seededRandom } from '../demo-server/world/seededRandom.ts';

export const RATE = 22_050;
/** Semitones above the key note. No two of these notes clash. */
const SCALE = [0, 2, 4, 7, 9, 12, 14, 16];
const BEATS_A_SECOND = 3;

/** A light tune of plucked notes, different for each seed, as raw 16-bit samples. */
export function tune(seconds: number, seed: number): Buffer {
  const random = seededRandom(seed);
  const key = 196 * 2 ** (Math.floor(random() * 7) / 12);
  const sound = new Float32Array(seconds * RATE);
  function pluck(at: number, step: number, loudness: number, length: number) {
    const pitch = (2 * Math.PI * key * 2 ** (step / 12)) / RATE;
    const first = Math.floor(at * RATE);
    for (let sample = 0; sample < length * RATE && first + sample < sound.length; sample += 1) {
      const fade = Math.min(1, sample / 60) * Math.exp((-5 * sample) / (length * RATE));
      const tone = Math.sin(pitch * sample) + 0.25 * Math.sin(2 * pitch * sample);
      sound[first + sample] = (sound[first + sample] ?? 0) + loudness * fade * tone;
    }
  }
  for (let beat = 0; beat < seconds * BEATS_A_SECOND; beat += 1) {
    const at = beat / BEATS_A_SECOND;
    if (beat % 4 === 0) pluck(at, -12, 0.3, 1.4);
    if (beat % 2 === 0 || random() < 0.5) {
      pluck(at, SCALE[Math.floor(random() * SCALE.length)] ?? 0, 0.22, 0.8);
    }
  }
  return Buffer.from(Int16Array.from(sound, (value) => value * 30_000).buffer);
}
