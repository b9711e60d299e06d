/*
 * Fetches a PDF itself, to report progress, and hands the bytes to pdf.js, which opens them with
 * files served by the app. One abort signal covers both the download and the opening.
 */
import type { PDFPageProxy } from 'pdfjs-dist';

/** What the library fetches while it draws; scripts/pdfFiles.mjs puts it there. */
const FILES = '/pdf';

async function download(url: string, onProgress: (part: number) => void, signal: AbortSignal) {
  const reply = await fetch(url, { cache: 'no-store', signal });
  if (!reply.ok || !reply.body) throw new Error(`The file's host answered ${reply.status}`);
  // A missing header gives 0, and then no progress is told.
  const size = Number(reply.headers.get('content-length'));
  const chunks: Uint8Array<ArrayBuffer>[] = [];
  let arrived = 0;
  const reader = reply.body.getReader();
  for (let { done, value } = await reader.read(); !done; { done, value } = await reader.read()) {
    if (!value) continue;
    chunks.push(value);
    arrived += value.length;
    // The header counts compressed bytes where the host compresses, while the chunks arrive
    // unpacked, so the sum can pass the size.
    if (size) onProgress(Math.min(arrived / size, 1));
  }
  return new Uint8Array(await new Blob(chunks).arrayBuffer());
}

/** The pages of a PDF file. Whatever else stands at the address is refused. */
export async function openPdf(url: string, onProgress: (part: number) => void, signal: AbortSignal) {
  // The library loads alongside the download; if either fails, the whole call rejects.
  const [{ getDocument, GlobalWorkerOptions }, data] = await Promise.all([
    import('pdfjs-dist'),
    download(url, onProgress, signal),
  ]);
  // Must be set before `getDocument`, which starts the worker.
  GlobalWorkerOptions.workerSrc = `${FILES}/worker.js`;
  const loading = getDocument({
    data,
    cMapUrl: `${FILES}/cmaps/`,
    wasmUrl: `${FILES}/wasm/`,
    useSystemFonts: true,
    isEvalSupported: false,
  });
  signal.addEventListener('abort', () => void loading.destroy());
  const file = await loading.promise;
  const pages: Promise<PDFPageProxy>[] = [];
  // Pages count from 1, and `Promise.all` keeps their order.
  for (let number = 1; number <= file.numPages; number += 1) pages.push(file.getPage(number));
  return Promise.all(pages);
}
