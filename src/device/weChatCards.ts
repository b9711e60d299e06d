/** 0: a chat with a friend; 1: moments. */
export type WeChatScene = 0 | 1;

export interface WebPageCard {
  title: string;
  description: string;
  thumbImageUrl: string;
  webpageUrl: string;
  scene: WeChatScene;
}

/** Opens a page of one of the maker's mini-programs. */
export interface MiniProgramCard {
  title: string;
  description?: string;
  /** WeChat's own id of the mini-program. */
  userName: string;
  /** Of the page in the mini-program. */
  path: string;
  /** For versions of WeChat without mini-programs. */
  webpageUrl: string;
  thumbImageUrl: string;
  /** 0 released, 1 in development, 2 on trial. */
  miniProgramType: 0 | 1 | 2;
}

export interface SharedFile {
  url: string;
  /** With its ending. */
  title: string;
}
