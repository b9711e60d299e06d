/*
 * Holds the bill categories for two readers: the records screen makes one page of each entry, in
 * this order, and a bill row without a picture looks up icon and tone by code.
 */
import Clapperboard from 'lucide-react-native/icons/clapperboard';
import Handshake from 'lucide-react-native/icons/handshake';
import MapPinned from 'lucide-react-native/icons/map-pinned';
import type { PictureSource } from '@/component/PQComponent/Picture';
import type { Tone } from '@/component/shared/details/SoftIcon';

interface BillCategory {
  name: string;
  /** Empty for all of them. */
  code: number | '';
  /** Of a bill that has no picture. */
  icon?: PictureSource;
  tone?: Tone;
}

/**
 * Names serve as page keys, so they must differ from each other.
 */
export const billCategories: BillCategory[] = [
  { name: '全部账单', code: '' },
  { name: '新媒体', code: 106, icon: Clapperboard, tone: 'violet' },
  { name: '带看奖', code: 999, icon: MapPinned, tone: 'amber' },
  { name: '全员联动', code: 101, icon: Handshake, tone: 'blue' },
];
