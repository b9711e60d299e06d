/*
 * Lists the units of the chosen building, the second step. The unit's id and name are added to the
 * params, which the floor page needs for its query and its trail, and the earlier choices travel
 * on unchanged.
 */
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { estateApi } from '@/services/estateService';
import { AddressStep } from './AddressStep';
import type { UnitParams } from './addressSteps';

export default function AddressUnit({ params }: ScreenProps<UnitParams>) {
  const { selectloudongId, selectTitle } = params;
  return (
    <AddressStep
      title="选择单元"
      chosen={[selectTitle]}
      load={async () =>
        (await estateApi.searchEstateBlockDoor(selectloudongId))?.map(({ id, unit }) => ({ id, text: unit }))
      }
      onChoose={({ id, text }) =>
        NavigationService.goPage({ ...params, selectId: id, selectTitleunit: text }, 'AddressFloor')
      }
    />
  );
}
