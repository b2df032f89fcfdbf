import type { PdfDocument } from 'pdfjs-serverless';

/** Margin left beside the text, in points (1/72 inch). */
const EDGE = 14;

/** How far a document has to be enlarged until its text, not its paper, is as wide as the screen. */
export async function textZoom(document: PdfDocument): Promise<number> {
  const page = await document.getPage(1);
  const { width: paper } = page.getViewport({ scale: 1 });
  const { items } = await page.getTextContent();
  const margins = items.flatMap(({ str, width = 0, transform }) => {
    const left = transform?.[4] ?? 0;
    return str?.trim() ? [left, paper - left - width] : [];
  });
  if (margins.length === 0) return 1;
  const spare = Math.max(0, Math.min(...margins) - EDGE);
  return paper / (paper - 2 * spare);
}
