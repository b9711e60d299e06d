import type { Authenticate } from '@/core/api/Authenticate';
import { isSameId } from '@/core/utils/isSameId';
import type { HouseDetailRecord, HouseStatusCode } from '@/services/houseRecords';

const ON_MARKET: HouseStatusCode = 0;

/** What the user may do by what he is to the house; the platform decides the same. */
export function relationTo(
  record: HouseDetailRecord | undefined,
  status: HouseStatusCode | undefined,
  userId: string,
  role: string,
  { homeModulesfunctionButtonListinformationDisk: mayTake }: Authenticate,
) {
  const { maintainerId, protectPermissionTag } = record ?? {};
  const isMaintainer = isSameId(maintainerId, userId);
  const isOnMarket = (status ?? ON_MARKET) === ON_MARKET;
  const isFree = isOnMarket && !maintainerId && Boolean(mayTake) && protectPermissionTag !== false;
  return {
    isMaintainer,
    /** Nobody looks after it: whoever may take it over works on it, too. */
    isFree,
    houseDetailButton: !isMaintainer,
    uselessHouseButton: !isMaintainer && role !== 'SA',
    baseInformaButton: !isMaintainer && !isFree,
    changePriceButton: !isMaintainer,
    becomeMaintainerButton: isMaintainer || !mayTake,
  };
}
