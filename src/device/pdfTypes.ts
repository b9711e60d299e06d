export interface PdfPagesProps {
  url: string;
  /** How much has arrived, from 0 to 1. */
  onProgress: (part: number) => void;
  /** The load has ended: with pages to see, or without. */
  onEnd: (succeeded: boolean) => void;
}
