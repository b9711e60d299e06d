/** What the field takes; the last letters of a name may still be deleted before it is saved. */
export const LONGEST_NAME = { typed: 20, saved: 10 };
export const LONGEST_NEWS = 100;
export const MOST_TAGS = 3;

interface Decoration {
  name: string;
  shopInfo: string;
  tags: number[];
}

/** Why the head of a web shop cannot be saved as it stands. */
export function faultInDecoration({ name, shopInfo, tags }: Decoration) {
  if (!name.trim() || name.length > LONGEST_NAME.saved) return '请正确输入网店名称，最多十个字';
  if (!shopInfo.trim() || shopInfo.length > LONGEST_NEWS) return '请正确输入网店动态，最多100个字';
  if (!tags.length) return '请选择个人标签';
}
