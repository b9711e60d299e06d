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
  const tell = useRef(onMessage);
  tell.current = onMessage;

  useEffect(() => {
    const listen = ({ source, data }: MessageEvent) => {
      if (source !== frame.current?.contentWindow || typeof data !== 'string') return;
      tell.current({ data, title: '' });
    };
    addEventListener('message', listen);
    return () => removeEventListener('message', listen);
  }, []);

  return (
    <iframe
      ref={frame}
      src={url}
      title="网页"
      sandbox={rightsOf(url)}
      referrerPolicy="no-referrer"
      onLoad={() => onEnd(true)}
      style={{ flex: 1, width: '100%', height: '100%', border: 0, display: 'block' }}
    />
  );
}
