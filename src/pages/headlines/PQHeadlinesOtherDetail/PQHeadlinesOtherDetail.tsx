/*
 * Shows an outside web page in a frame. Nothing has to be loaded for the share card, as its parts
 * come with the navigation, so sharing is offered at once.
 */
import { useRef } from 'react';
import { WebFrame, type WebFrameHandle } from '@/component/shared/page/WebFrame';
import { useScreen } from '@/core/hooks/useScreen';
import type { ScreenProps } from '@/core/routes';
import { HeadlinePage } from '../parts/HeadlinePage';
import { ARTICLE, type HeadlineInfo } from '../parts/headlineRows';

interface Params {
  title?: string;
  url: string;
  articleImg?: string;
  articleInfo: HeadlineInfo;
}

/** An article that stands on a web page outside. */
export default function PQHeadlinesOtherDetail({ params }: ScreenProps<Params>) {
  const { url, articleImg: picture, articleInfo } = params;
  // Back first tries a step inside the frame; if goBack gives a falsy result, or the frame isn't
  // mounted, the screen closes.
  const frame = useRef<WebFrameHandle>(null);
  const { closeScreen } = useScreen();
  return (
    <HeadlinePage
      backClick={() => frame.current?.goBack() || closeScreen()}
      shared={{ id: articleInfo.id, informationType: ARTICLE, title: articleInfo.articleTitle, picture, link: url }}
    >
      <WebFrame ref={frame} url={url} />
    </HeadlinePage>
  );
}
