/*
 * Builds the list for the "more" modal of a banked house: note, address, floor and price history.
 * It holds no state; each entry only ties a label and an icon to an action that the caller or a
 * shared helper supplies.
 */
import ChartColumn from 'lucide-react-native/icons/chart-column';
import Layers from 'lucide-react-native/icons/layers';
import MapPin from 'lucide-react-native/icons/map-pin';
import SquarePen from 'lucide-react-native/icons/square-pen';
import { goGenJinPage, goPriceRecords } from '../HouseDetail/houseLinks';
import { showFloor } from '../HouseDetail/showFloor';
import type { House } from '../HouseDetail/useHouse';
import type { useQuestion } from '../HouseDetail/useQuestion';
import type { MoreEntry } from '../parts/HouseMoreModal';

/** What else can be done with a house that is off the market. */
export function diskEntries(
  house: House,
  showAddress: () => Promise<unknown>,
  ask: ReturnType<typeof useQuestion>['ask'],
): MoreEntry[] {
  // The list is also built before the record is there; the empty object then leaves both floors
  // undefined and the floor entry disabled. Either one is enough to enable it.
  const { floor, locationTotalFloor } = house.record ?? {};
  return [
    { name: '填写跟进', icon: SquarePen, tone: 'blue', onPress: () => goGenJinPage(house, 0) },
    { name: '物业地址', icon: MapPin, tone: 'orange', onPress: showAddress, opensModal: true },
    {
      name: '查看楼层',
      icon: Layers,
      tone: 'violet',
      isDisabled: !floor && !locationTotalFloor,
      onPress: () => showFloor(house, ask),
      opensModal: true,
    },
    { name: '调价记录', icon: ChartColumn, tone: 'amber', onPress: () => goPriceRecords(house, true) },
  ];
}
