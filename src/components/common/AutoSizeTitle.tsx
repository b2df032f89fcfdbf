import { useState } from 'react';
import { Title, type TitleProps } from './Title';

/** Font size by the length of the longest word, interpolated between rows. */
const SIZES = [
  { length: 5, size: 22 },
  { length: 10, size: 20 },
  { length: 15, size: 15 },
  { length: 20, size: 12 },
  { length: 40, size: 10 },
] as const;

export function titleSize(label: string): number {
  const longest = Math.max(...label.split(' ').map((word) => word.length));
  const at = SIZES.findIndex(({ length }) => longest <= length);
  const next = SIZES[at];
  const before = SIZES[at - 1];
  if (!next) return 10;
  if (!before) return 22;
  const share = (longest - before.length) / (next.length - before.length);
  return before.size + share * (next.size - before.size);
}

/** A title whose longest word fits the screen. A new label keeps the first font size. */
export function AutoSizeTitle(props: TitleProps) {
  const [size] = useState(() => titleSize(props.label));
  return <Title {...props} fontSize={props.fontSize ?? size} />;
}
