import { FormCard } from '@/component/shared/forms/FormCard';
import { FormChooseRow } from '@/component/shared/forms/FormChooseRow';
import { type HousePlace, HousePlaceRows } from '@/component/shared/forms/HousePlaceRows';

export const KINDS = ['出售', '出租'];

interface Props extends HousePlace {
  /** 0 for a sale, 1 for a rent. */
  kind: number;
  /** Absent: the kind stays as it is. */
  onKind?: (kind: number) => void;
}

/** Where a house is: the first step of every form that enters one. */
export const PlaceCard = ({ kind, onKind, ...place }: Props) => (
  <FormCard>
    <FormChooseRow
      lable="委托类型"
      type={onKind ? 2 : 0}
      inputText={KINDS[kind]}
      chooseArr={KINDS}
      currentSeletedIndex={kind}
      chooseItemClickFunc={onKind}
    />
    <HousePlaceRows {...place} />
  </FormCard>
);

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
