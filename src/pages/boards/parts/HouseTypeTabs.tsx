/*
 * Offers the house types as tabs and translates between a tab's position and its houseType.
 */
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import type { HouseTopType } from '@/services/personalCenterService';

/**
 * Position and value differ: the tab at index 1 is houseType 3, so an index must not be passed on
 * as a type.
 */
const types: { text: string; houseType: HouseTopType }[] = [
  { text: '二手', houseType: 1 },
  { text: '租赁', houseType: 3 },
  { text: '新房', houseType: 2 },
];

interface Props {
  houseType: HouseTopType;
  onChange: (houseType: HouseTopType) => void;
}

export const HouseTypeTabs = ({ houseType, onChange }: Props) => (
  <CaptionTabs
    captions={types.map(({ text }) => text)}
    index={types.findIndex((type) => type.houseType === houseType)}
    onChange={(index) => onChange(types[index].houseType)}
  />
);
