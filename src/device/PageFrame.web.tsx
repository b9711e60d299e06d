import { useEffect, useRef } from 'react';
import type { PageFrameProps } from './pageFrameTypes';

/** A page of the app's own address would share its storage, and with it the session. */
const rightsOf = (url: string) => {
  const isForeign = new URL(url, location.href).origin !== location.origin;
  return `allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox${isForeign ? ' allow-same-origin' : ''}`;
};

/** A browser keeps a foreign page's history and title to itself, and takes its back button into the page. */
export function PageFrame({ url, onEnd, onMessage }: PageFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const loads = useRef(0);
  const tell = useRef(onMessage);
  tell.current = onMessage;

  useEffect(() => {
    const ownOrigin = new URL(url, location.href).origin;
    const listen = ({ source, data, origin }: MessageEvent) => {
      if (source !== frame.current?.contentWindow || typeof data !== 'string') return;
      // A frame without the app's storage has no origin to tell: there only the first page counts.
      const isFirstPage = origin === 'null' && loads.current <= 1;
      tell.current({ data, title: '', isFromOwnHost: origin === ownOrigin || isFirstPage });
    };
    addEventListener('message', listen);
    return () => removeEventListener('message', listen);
  }, [url]);

  return (
    <iframe
      ref={frame}
      src={url}
      title="网页"
      sandbox={rightsOf(url)}
      referrerPolicy="no-referrer"
      onLoad={() => {
        loads.current += 1;
        onEnd(true);
      }}
      style={{ flex: 1, width: '100%', height: '100%', border: 0, display: 'block' }}
    />
  );
}
