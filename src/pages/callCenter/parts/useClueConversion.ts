import { AppStorage } from '@/core/AppStorage';
import { events, useEvent } from '@/core/events';
import { useBusy } from '@/core/hooks/useBusy';
import { useIsOpen } from '@/core/hooks/useIsOpen';
import { useScreen } from '@/core/hooks/useScreen';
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
  const isOpen = useIsOpen();
  const { isOnTop } = useScreen();

  const convert = (type: ClueType, into: ClueType, id: string) =>
    run(async () => {
      // A clue's page that has asked lies above the list; whoever has left it meanwhile wants no form.
      const wasOnTop = isOnTop();
      const isWanted = () => isOpen() && isOnTop() === wasOnTop;
      try {
        if (into === 'house') {
          const callCenter = await clueKinds[type].toHouse(id);
          if (isWanted()) NavigationService.goPage({ tabIndex: houseTab(), callCenter }, 'AddNewHouse');
        } else {
          const callCenter = await clueKinds[type].toCustomer(id);
          if (isWanted()) NavigationService.goPage({ callCenter }, 'EditCustomBaseInfor');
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
