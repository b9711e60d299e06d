import type { Ref } from 'react';

export interface PageFrameHandle {
  goBack(): void;
}

export interface PageMessage {
  data: string;
  /** The page's title; a browser does not tell that of a foreign page. */
  title: string;
  /** Whether it comes from the host of the frame's first address, and not from where a link has led. */
  isFromOwnHost: boolean;
}

export interface PageFrameProps {
  /** With a scheme: http, https, or file for what is packaged with the app. */
  url: string;
  /** Which addresses the frame itself loads. Others open outside the app. */
  isOwn: (address: string) => boolean;
  /** A load has ended, well or badly. */
  onEnd: (succeeded: boolean) => void;
  /** Whether the page has moved on from its first address. */
  onCanGoBack: (canGoBack: boolean) => void;
  onMessage: (message: PageMessage) => void;
  /** Stands at the end of the browser's name, where the phone can put it there. */
  agent?: string;
  /** Runs in every page that has loaded. A browser lets nobody into a foreign page: there it does not run. */
  script?: string;
  /** An iPhone lets it be pulled beyond its ends. */
  bounces?: boolean;
  ref?: Ref<PageFrameHandle>;
}
