import type { PictureSource } from '@/component/PQComponent/Picture';
import { DepartmentCell } from '@/component/shared/organization/DepartmentCell';
import type { AddressBookUnit } from '@/services/personalCenterService';

interface Props {
  unit: AddressBookUnit;
  icon: PictureSource;
  onPress: () => void;
}

/** A store or a group with the number of its people. */
export const UnitCell = ({ unit: { name = '', userCount = 0 }, icon, onPress }: Props) => (
  <DepartmentCell name={name} count={`  (${userCount}人)`} icon={icon} onPress={onPress} />
);
