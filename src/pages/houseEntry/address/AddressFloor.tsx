/*
 * Lists the floors of the chosen unit. A floor has no id of its own, so its value serves as one:
 * floor 3 becomes id '3' with text '3层', and only the id goes on to the door page.
 */
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { estateApi } from '@/services/estateService';
import { AddressStep } from './AddressStep';
import type { FloorParams } from './addressSteps';

export default function AddressFloor({ params }: ScreenProps<FloorParams>) {
  const { selectTitle, selectTitleunit, selectId } = params;
  return (
    <AddressStep
      title="选择楼层"
      chosen={[selectTitle, selectTitleunit]}
      load={async () =>
        ((await estateApi.getUnitFloors(selectId)) ?? []).map((floor) => ({ id: String(floor), text: `${floor}层` }))
      }
      onChoose={({ id }) => NavigationService.goPage({ ...params, selectTitlefloor: id }, 'AddressDoor')}
    />
  );
}
