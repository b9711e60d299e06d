import { cpSync } from 'node:fs';

const PACKAGE = 'node_modules/pdfjs-dist';

/** What the browser's PDF library fetches while it draws: its worker, Chinese character maps, decoders of scans. */
export function copyPdfFiles() {
  // Not every server knows the ending .mjs.
  cpSync(`${PACKAGE}/build/pdf.worker.min.mjs`, 'public/pdf/worker.js');
  for (const folder of ['cmaps', 'wasm']) cpSync(`${PACKAGE}/${folder}`, `public/pdf/${folder}`, { recursive: true });
}
