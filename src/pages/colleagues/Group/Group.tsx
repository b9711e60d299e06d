import type { ScreenProps } from '@/core/routes';
import type { AddressBookUnit } from '@/services/personalCenterService';
import { Members } from '../parts/Members';
import { UnitPage } from '../parts/UnitPage';

interface Params {
  item: AddressBookUnit;
  /** The levels above, for who has come through them. */
  levelArr?: string[];
}

/** The people of a group. */
export default function Group({ params: { item, levelArr } }: ScreenProps<Params>) {
  const { id, name = '' } = item;
  return (
    <UnitPage title={name} path={levelArr && [...levelArr, name]}>
      <Members id={id} />
    </UnitPage>
  );
}
