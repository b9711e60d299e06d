const TAGS: Readonly<Record<number, string>> = {
  0: '不限购',
  1: '唯一',
  2: '满五',
  3: '满二',
  4: '学区房',
  5: '新上房源',
  6: '带车位',
  7: '随时可看',
  8: '钥匙房',
  9: '店长力荐',
  10: 'VR房',
  12: '全员联动',
  13: '近地铁',
  14: '视频房',
  15: '租售',
};

type Tag = string | number;

/** Names tag codes; a code without a name stays a number, a name stays itself. */
export const houseLabel = (tags?: readonly Tag[] | null): Tag[] =>
  (tags ?? []).map((tag) => TAGS[Number(tag)] ?? (Number.isNaN(Number(tag)) ? tag : Number(tag)));

const FIRST = ['视频房', 'VR房', '近地铁', '店长力荐'];
const LAST = '全员联动';

/** The tags of a house card in the order in which they stand there. */
export function houseLabelVr(tags?: readonly Tag[] | null): Tag[] {
  const labels = houseLabel(tags);
  return [
    ...FIRST.filter((label) => labels.includes(label)),
    ...labels.filter((label) => label !== LAST && !FIRST.includes(String(label))),
    ...(labels.includes(LAST) ? [LAST] : []),
  ];
}

const COLORS: Readonly<Record<string, readonly [background: string, text: string]>> = {
  视频房: ['#FF6010', '#ffffff'],
  店长力荐: ['#E64340', '#ffffff'],
  近地铁: ['#E64340', '#ffffff'],
  VR房: ['#337DE0', '#ffffff'],
  全员联动: ['#ffffff', '#FF6010'],
  租售: ['#3CB298', '#ffffff'],
};

export function houseLabelColor(label: Tag, isBackground = false) {
  const [background, text] = COLORS[label] ?? ['#E5EDF9', '#425987'];
  return isBackground ? background : text;
}
