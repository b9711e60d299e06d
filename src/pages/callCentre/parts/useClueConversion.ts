import { AppStorage } from '@/core/AppStorage';
import { events, useEvent } from '@/core/events';
import { useBusy } from '@/core/hooks/useBusy';
import { NavigationService } from '@/core/NavigationService';
import type { ClueType } from '@/services/callCenterRecords';
import { clueKinds } from '@/services/clueKinds';

export const mayAddHouses = () => houseTab() !== undefined;

/** Houses for sale come first, for who may add both kinds. */
function houseTab() {
  const { houseModulespreownedHouseAdd, houseModulesrentHouseAdd } = AppStorage.get('Authenticate') ?? {};
  if (houseModulespreownedHouseAdd) return 0;
  return houseModulesrentHouseAdd ? 1 : undefined;
}

const asking = {
  house: {
    house: 'getHouseClueToFormalHouseInfosListener',
    customer: 'getHouseClueToFormalCustomerInfosListener',
  },
  customer: {
    house: 'getCustomerClueToFormalHouseInfosListener',
    customer: 'getCustomerClueToFormalCustomerInfosListener',
  },
} as const;

/** For the page of a clue: the list below it opens the form. */
export const askForConversion = (type: ClueType, into: ClueType, id: string) => events.emit(asking[type][into], id);

/** Opens the form that makes a house or a customer of a clue. */
export function useClueConversion() {
  const [, run] = useBusy();

  const convert = (type: ClueType, into: ClueType, id: string) =>
    run(async () => {
      try {
        if (into === 'house') {
          const callCenter = await clueKinds[type].toHouse(id);
          NavigationService.goPage({ tabIndex: houseTab(), callCenter }, 'AddNewHouse');
        } else {
          const callCenter = await clueKinds[type].toCustomer(id);
          NavigationService.goPage({ callCenter }, 'EditCustomBaseInfor');
        }
      } catch {
        // the user has read why
      }
    });

  useEvent(asking.house.house, (id) => convert('house', 'house', id));
  useEvent(asking.house.customer, (id) => convert('house', 'customer', id));
  useEvent(asking.customer.house, (id) => convert('customer', 'house', id));
  useEvent(asking.customer.customer, (id) => convert('customer', 'customer', id));
  return convert;
}
