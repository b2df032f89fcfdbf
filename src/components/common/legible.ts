import { colors } from '@/theme/theme';

const HEX = /^#[0-9a-f]{6}$/i;

const channels = (color: string) =>
  [1, 3, 5].map((at) => Number.parseInt(color.slice(at, at + 2), 16));

/** Relative luminance, from 0 (black) to 1 (white). */
function luminance(color: string) {
  const [red = 0, green = 0, blue = 0] = channels(color).map((channel) => {
    const share = channel / 255;
    return share <= 0.03928 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

/**
 * The wanted text colour, or black or white if it would be invisible: some companies choose white
 * on white. Low contrast stays, as it was chosen.
 *
 * Pass a higher `contrast` for colours that nobody has chosen together, such as ours on a company's
 * background. If companies can set the text colour, use `useTextColor`.
 */
export function legible(wanted: string, background: string | undefined, contrast = 2): string {
  if (!background || !HEX.test(background) || !HEX.test(wanted)) return wanted;
  const ground = luminance(background);
  const [low = 0, high = 0] = [luminance(wanted), ground].sort((a, b) => a - b);
  if ((high + 0.05) / (low + 0.05) >= contrast) return wanted;
  return ground > 0.18 ? colors.black : colors.white;
}

/** Whether two colours look the same, such as those of a bar and its track. */
export function isAlike(one: string, other: string): boolean {
  if (!HEX.test(one) || !HEX.test(other)) return false;
  const rest = channels(other);
  return channels(one).every((channel, at) => Math.abs(channel - (rest[at] ?? 0)) < 32);
}
