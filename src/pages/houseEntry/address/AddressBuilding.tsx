/*
 * Lists the buildings of an estate, the first step on the way to a door. The chosen building joins
 * the params for the unit page, and the one the form already holds is marked until another is
 * taken.
 */
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { estateApi } from '@/services/estateService';
import { AddressStep } from './AddressStep';
import type { BuildingParams } from './addressSteps';

export default function AddressBuilding({ params }: ScreenProps<BuildingParams>) {
  return (
    <AddressStep
      title="选择楼栋"
      chosen={[]}
      current={params.buildingNumberId}
      load={async () => {
        const buildings = await estateApi.getEstateBlock(params.estateId);
        return buildings?.map(({ id, index }) => ({ id, text: index }));
      }}
      onChoose={({ id, text }) =>
        NavigationService.goPage({ ...params, selectloudongId: id, selectTitle: text }, 'AddressUnit')
      }
    />
  );
}
