/** What the reader uses of the renderer, which exports this without saying so. */
declare module 'pdfjs-serverless' {
  export interface Viewport {
    width: number;
    height: number;
  }

  export interface PdfPage {
    getViewport(options: { scale: number }): Viewport;
    /** Besides words there are marks, which have none of this. */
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
