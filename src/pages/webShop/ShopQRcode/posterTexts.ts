/** What the posters of a shop say, and in which colours. */
export const shopPoster = {
  ground: ['#5B9CF2', '#337DE0', '#1B5FBC'],
  caption: '微信扫码，进店看房',
  description: '好房每天更新，随时在线咨询',
  title: '找好房，来我的店',
  /** A line each. */
  promises: ['真实房源，实地拍摄', '价格透明，及时更新', '专人带看，全程陪同'],
} as const;

export interface PosterAgentFacts {
  name: string;
  phone: string;
  photoId?: string | null;
  storeName: string;
  /** Address of the picture of the shop's code. */
  code: string;
}
