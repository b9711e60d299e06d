/*
 * Holds the icon and tone of each known message kind, and filters and sorts the categories by that
 * same table.
 */
import Bell from 'lucide-react-native/icons/bell';
import Building2 from 'lucide-react-native/icons/building-2';
import FileSignature from 'lucide-react-native/icons/file-signature';
import House from 'lucide-react-native/icons/house';
import Users from 'lucide-react-native/icons/users';
import type { PictureSource } from '@/component/PQComponent/Picture';
import type { Tone } from '@/component/shared/details/SoftIcon';
import type { MessageCategoryItem } from '@/services/messageService';

/**
 * The order of the entries matters: it is the order of the rows on the screen.
 */
const icons: Record<string, { icon: PictureSource; tone: Tone } | undefined> = {
  系统消息: { icon: Bell, tone: 'blue' },
  房源: { icon: House, tone: 'green' },
  客源: { icon: Users, tone: 'orange' },
  楼盘字典: { icon: Building2, tone: 'violet' },
  签约: { icon: FileSignature, tone: 'amber' },
};

/**
 * 系统消息 has index 0 and 签约 4, while an unknown kind gets -1 from indexOf and so sorts before them
 * all.
 */
const order = Object.keys(icons);

/**
 * Undefined for a kind without an entry; callers have to check.
 */
export const iconOf = (type: string) => icons[type];

/** In the order of the icons; kinds that this version does not know come first, exported reports not at all. */
export const arrangeCategories = (categories: MessageCategoryItem[]) =>
  categories
    .filter(({ type }) => type !== '报表导出')
    .sort((one, other) => order.indexOf(one.type) - order.indexOf(other.type));
