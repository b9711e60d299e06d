import type { Authenticate } from '@/core/api/Authenticate';
import { isSameId } from '@/core/utils/isSameId';
import type { HouseDetailRecord } from '@/services/houseRecords';

/** What the user may do by what he is to the house; the platform decides the same. */
export function relationTo(
  record: HouseDetailRecord | undefined,
  userId: string,
  role: string,
  { homeModulesfunctionButtonListinformationDisk: mayTake }: Authenticate,
) {
  const { maintainerId } = record ?? {};
  const isMaintainer = isSameId(maintainerId, userId);
  return {
    isMaintainer,
    houseDetailButton: !isMaintainer,
    uselessHouseButton: !isMaintainer && role !== 'SA',
    baseInformaButton: !isMaintainer && (Boolean(maintainerId) || !mayTake),
    changePriceButton: !isMaintainer,
    becomeMaintainerButton: isMaintainer || !mayTake,
  };
}
