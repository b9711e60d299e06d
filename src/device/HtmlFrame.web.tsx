import { memo, useEffect, useRef, useState } from 'react';
import { type HtmlFrameProps, htmlPage } from './htmlPage';

export const HtmlFrame = memo(function HtmlFrame({ html, look }: HtmlFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [height, setHeight] = useState(1);

  useEffect(() => {
    const page = frame.current?.contentDocument;
    if (!page) return;
    // Written instead of loaded, so that the text does not wait for the pictures.
    page.open();
    page.write(htmlPage(html, look));
    page.close();
    const observer = new ResizeObserver(() => setHeight(page.body.offsetHeight));
    observer.observe(page.body);
    return () => observer.disconnect();
  }, [html, look]);

  return (
    <iframe
      ref={frame}
      title="正文"
      // Without allow-scripts nothing in it runs; being of this origin only lets its height be read.
      sandbox="allow-same-origin allow-popups allow-popups-to-escape-sandbox"
      style={{ display: 'block', width: '100%', height, border: 0 }}
    />
  );
});
