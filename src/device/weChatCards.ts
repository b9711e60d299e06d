export interface WebPageCard {
  title: string;
  description: string;
  thumbImageUrl: string;
  webpageUrl: string;
  /** 0: a chat with a friend. */
  scene: 0 | 1;
}
