/*
 * Shows a PDF in the browser as a scrolling column of canvases. A change of address starts a load
 * that yields all page objects at once; each page then reserves its place by its proportions and
 * draws itself when it comes into view.
 */
import type { PDFPageProxy } from 'pdfjs-dist';
import { useEffect, useRef, useState } from 'react';
import { openPdf } from './pdfFile';
import type { PdfPagesProps } from './pdfTypes';

export function PdfPages({ url, ...listeners }: PdfPagesProps) {
  const [pages, setPages] = useState<PDFPageProxy[]>([]);
  // Holds the newest callbacks, so that a parent passing new functions on each render does not
  // start the load again.
  const tell = useRef(listeners);
  tell.current = listeners;

  useEffect(() => {
    const leaving = new AbortController();
    const end = (found: PDFPageProxy[]) => {
      // Aborting makes the load fail, which would otherwise empty the pages and report an end for
      // an address already left.
      if (leaving.signal.aborted) return;
      setPages(found);
      tell.current.onEnd(found.length > 0);
    };
    // A failure counts as no pages, so `onEnd` gets false.
    openPdf(url, (part) => tell.current.onProgress(part), leaving.signal).then(end, () => end([]));
    return () => leaving.abort();
  }, [url]);

  return (
    <div style={{ flex: 1, minHeight: 0, overflowY: 'auto' }}>
      {pages.map((page) => (
        <PdfPage key={page.pageNumber} page={page} />
      ))}
    </div>
  );
}

/** Drawn while it is near the screen, since each page takes several megabytes. */
function PdfPage({ page }: { page: PDFPageProxy }) {
  const place = useRef<HTMLDivElement>(null);
  const [isNear, setNear] = useState(false);
  const { width, height } = page.getViewport({ scale: 1 });

  useEffect(() => {
    const observer = new IntersectionObserver(([entry]) => setNear(entry.isIntersecting), { rootMargin: '100%' });
    if (place.current) observer.observe(place.current);
    return () => observer.disconnect();
  }, []);

  // The proportions keep the height while the canvas is absent, so scrolling does not jump.
  return (
    <div
      ref={place}
      role="img"
      aria-label={`第${page.pageNumber}页`}
      style={{ aspectRatio: `${width} / ${height}`, marginBottom: 8, backgroundColor: '#FFFFFF' }}
    >
      {isNear && <PageCanvas page={page} />}
    </div>
  );
}

function PageCanvas({ page }: { page: PDFPageProxy }) {
  const canvas = useRef<HTMLCanvasElement>(null);

  useEffect(() => {
    if (!canvas.current) return;
    // Matches the bitmap to the screen's pixels: 400 wide at a pixel ratio of 2, for a page 600
    // wide, gives 800 / 600, about 1.33.
    const scale = (canvas.current.clientWidth * devicePixelRatio) / page.getViewport({ scale: 1 }).width;
    const viewport = page.getViewport({ scale });
    canvas.current.width = viewport.width;
    canvas.current.height = viewport.height;
    const drawing = page.render({ canvas: canvas.current, viewport });
    // leaving while it is drawn ends the drawing with an error
    drawing.promise.catch(() => undefined);
    // Frees the canvas before another page object is drawn on it.
    return () => drawing.cancel();
  }, [page]);

  return <canvas ref={canvas} style={{ display: 'block', width: '100%', height: '100%' }} />;
}
