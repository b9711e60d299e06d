import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Toast } from '@/component/PQComponent/Toast';
import { FormCard } from '@/component/shared/forms/FormCard';
import { FormChooseRow } from '@/component/shared/forms/FormChooseRow';
import { NavigationService } from '@/core/NavigationService';
import type { DoorAddress, EstateSummary } from '@/services/estateService';
import { addressText, type BuildingParams } from '../address/addressSteps';

export const KINDS = ['出售', '出租'];

interface Props {
  /** 0 for a sale, 1 for a rent. */
  kind: number;
  /** Absent: the kind stays as it is. */
  onKind?: (kind: number) => void;
  estate?: Pick<EstateSummary, 'id' | 'name'>;
  /** A new community has another door: the form forgets the old one. */
  onEstate: (estate: EstateSummary) => void;
  door?: DoorAddress;
  /** Who gets the door that is chosen. */
  asker?: BuildingParams['type'];
}

/** Where a house is: the first step of every form that enters one. */
export function PlaceCard({ kind, onKind, estate, onEstate, door, asker }: Props) {
  const chooseDoor = () => {
    if (!estate) return Toast.show('请选择楼盘');
    const { selectTitle = '', buildingNumberId = '' } = door ?? {};
    const place = { estateId: estate.id, selectTitle, buildingNumberId };
    NavigationService.goPage({ ...place, ...(asker && { type: asker }) }, 'AddressBuilding');
  };
  return (
    <FormCard>
      <FormChooseRow
        lable="委托类型"
        type={onKind ? 2 : 0}
        inputText={KINDS[kind]}
        chooseArr={KINDS}
        currentSeletedIndex={kind}
        chooseItemClickFunc={onKind}
      />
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
    </FormCard>
  );
}

interface ChosenProps {
  kind: string;
  estate: string;
  address: string;
}

/** The same once it is settled. */
export const ChosenPlace = ({ kind, estate, address }: ChosenProps) => (
  <FormCard>
    <FormChooseRow lable="委托类型" isShowMandatory={false} inputText={kind} />
    <FormChooseRow lable="楼盘名称" isShowMandatory={false} inputText={estate} />
    <FormChooseRow lable="具体地址" isShowMandatory={false} inputText={address} />
  </FormCard>
);
