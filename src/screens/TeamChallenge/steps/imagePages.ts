/** A cell of the grid: a picture, or the button to the previous or next page. */
type Cell<Image> = Image | 'less' | 'more';

const ALL = 9;

/** Splits pictures into pages of nine cells. A single page needs no buttons. */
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
