import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Toast } from '@/component/PQComponent/Toast';
import { NavigationService } from '@/core/NavigationService';
import type { DoorAddress, EstateSummary } from '@/services/estateService';
import { FormChooseRow } from './FormChooseRow';

/** The event by which the chosen door comes; a new house does not say so. */
export type DoorAsker = 'prerecordDetailInformation' | 'ApprovalNoDictionaryDetailInformation';

export interface HousePlace {
  estate?: Pick<EstateSummary, 'id' | 'name'>;
  /** A new community has another door: the form forgets the old one. */
  onEstate: (estate: EstateSummary) => void;
  door?: DoorAddress;
  asker?: DoorAsker;
}

/** "3幢-2单元-11-1102"; what is missing reads as `gap`, and no door at all is empty. */
export const addressText = (door: DoorAddress | undefined, gap = '') =>
  door ? [door.selectTitle, door.buildingCell, door.floor, door.doorplate].map((part) => part || gap).join('-') : '';

/** Community and door of a house, each chosen on screens of its own. */
export function HousePlaceRows({ estate, onEstate, door, asker }: HousePlace) {
  const chooseDoor = () => {
    if (!estate) return Toast.show('请选择楼盘');
    const { selectTitle = '', buildingNumberId = '' } = door ?? {};
    const place = { estateId: estate.id, selectTitle, buildingNumberId };
    NavigationService.goPage({ ...place, ...(asker && { type: asker }) }, 'AddressBuilding');
  };
  return (
    <>
      <FormChooseRow
        lable="楼盘名称"
        type={1}
        placeholder="请选择"
        inputText={estate?.name}
        iconResource={ChevronRight}
        itemClickFunc={() => NavigationService.goPage({ buildingNameCallBack: onEstate }, 'SearchHouse')}
      />
      <FormChooseRow
        lable="具体地址"
        type={1}
        placeholder="请选择"
        inputText={addressText(door)}
        iconResource={ChevronRight}
        itemClickFunc={chooseDoor}
      />
    </>
  );
}
