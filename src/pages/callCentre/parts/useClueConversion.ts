import { AppStorage } from '@/core/AppStorage';
import { useEvent } from '@/core/events';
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

/** Opens the form that makes a house or a customer of a clue; the page of a clue asks for it by an event. */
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

  useEvent('getHouseClueToFormalHouseInfosListener', (id) => convert('house', 'house', id));
  useEvent('getHouseClueToFormalCustomerInfosListener', (id) => convert('house', 'customer', id));
  useEvent('getCustomerClueToFormalHouseInfosListener', (id) => convert('customer', 'house', id));
  useEvent('getCustomerClueToFormalCustomerInfosListener', (id) => convert('customer', 'customer', id));
  return convert;
}
