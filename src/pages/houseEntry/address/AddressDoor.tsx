/*
 * Lists the doors on the chosen floor of the chosen unit, the last step. The door is put together
 * with what the earlier steps left in the params and handed to returnDoor, where type decides
 * which form receives it.
 */
import type { ScreenProps } from '@/core/routes';
import { estateApi } from '@/services/estateService';
import { AddressStep } from './AddressStep';
import { type DoorParams, returnDoor } from './addressSteps';

export default function AddressDoor({ params }: ScreenProps<DoorParams>) {
  const { selectTitle, selectTitleunit, selectTitlefloor, selectId, selectloudongId, type } = params;
  return (
    <AddressStep
      title="具体地址"
      chosen={[selectTitle, selectTitleunit, `${selectTitlefloor}层`]}
      load={async () => {
        // Needs the bare floor, such as '3'; the '层' is added only for the trail.
        const doors = await estateApi.searchEstateBlockDoorFloor(selectId, selectTitlefloor);
        return doors?.map(({ id, number }) => ({ id, text: number }));
      }}
      onChoose={({ id, text }) =>
        returnDoor(
          {
            locationId: id,
            unitId: selectId,
            selectTitle,
            buildingNumberId: selectloudongId,
            buildingCell: selectTitleunit,
            floor: String(selectTitlefloor),
            doorplate: text,
          },
          type,
        )
      }
    />
  );
}
