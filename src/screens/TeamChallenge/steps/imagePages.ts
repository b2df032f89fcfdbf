/** A place in the grid of pictures: one of them, or the way to the page before or after. */
type Cell<Image> = Image | 'less' | 'more';

const ALL = 9;

/** Pages of nine places. With few pictures there is but one, without ways to others. */
export function imagePages<Image extends object>(images: readonly Image[]): Cell<Image>[][] {
  if (images.length <= ALL) return [[...images]];
  const pages: Cell<Image>[][] = [[...images.slice(0, 8), 'more']];
  let rest = images.slice(8);
  while (rest.length > 7) {
    pages.push([...rest.slice(0, 6), 'less', ...rest.slice(6, 7), 'more']);
    rest = rest.slice(7);
  }
  return [...pages, [...rest.slice(0, 6), 'less', ...rest.slice(6)]];
}
