import BusFront from 'lucide-react-native/icons/bus-front';
import GraduationCap from 'lucide-react-native/icons/graduation-cap';
import Images from 'lucide-react-native/icons/images';
import Megaphone from 'lucide-react-native/icons/megaphone';
import ScrollText from 'lucide-react-native/icons/scroll-text';
import Shapes from 'lucide-react-native/icons/shapes';
import ShoppingBag from 'lucide-react-native/icons/shopping-bag';
import Stethoscope from 'lucide-react-native/icons/stethoscope';
import TreePine from 'lucide-react-native/icons/tree-pine';
import type { PictureSource } from '@/component/PQComponent/Picture';
import type { AlbumGroup } from '@/component/shared/photos/albumGroups';
import type { SellingPointRecord } from '@/services/newHomeRecords';

/** One kind of what speaks for a project: a text, or reference pictures. */
export interface SellingPointItem {
  string: string;
  icon: PictureSource;
  content?: string;
  array?: AlbumGroup[];
}

type Text = Exclude<keyof SellingPointRecord, 'sellingPointImgs'>;

const kinds: [string: string, field: Text, icon: PictureSource][] = [
  ['一句话推荐', 'pushPlate', Megaphone],
  ['详细描述', 'detailedDescription', ScrollText],
  ['交通情况', 'trafficConditions', BusFront],
  ['教育资源', 'educationResources', GraduationCap],
  ['医疗配套', 'medical', Stethoscope],
  ['生活娱乐', 'liveEntertainment', ShoppingBag],
  ['绿地公园', 'greenPark', TreePine],
  ['其他', 'otherInfo', Shapes],
];

export function sellingPointItems(record: SellingPointRecord): SellingPointItem[] {
  const texts = kinds
    .filter(([, field]) => record[field])
    .map(([string, field, icon]) => ({ string, icon, content: record[field] }));
  const pictures = record.sellingPointImgs ?? [];
  if (!pictures.length) return texts;
  const imageList = pictures.map(({ newHouseImgUrl = '' }) => newHouseImgUrl);
  return [...texts, { string: '参考图片', icon: Images, array: [{ name: '参考图片', imageList }] }];
}
