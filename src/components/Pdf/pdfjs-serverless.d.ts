/** The exports that we use; the package's own types lack them. */
declare module 'pdfjs-serverless' {
  export interface Viewport {
    width: number;
    height: number;
  }

  export interface PdfPage {
    getViewport(options: { scale: number }): Viewport;
    /** Some items are markers without these fields. */
    getTextContent(): Promise<{ items: { str?: string; width?: number; transform?: number[] }[] }>;
    render(options: { canvas: HTMLCanvasElement; viewport: Viewport }): {
      promise: Promise<void>;
      cancel(): void;
    };
  }

  export interface PdfDocument {
    numPages: number;
    getPage(number: number): Promise<PdfPage>;
  }

  export function getDocument(options: { data: Uint8Array; useSystemFonts: boolean }): {
    promise: Promise<PdfDocument>;
    destroy(): Promise<void>;
  };
}
