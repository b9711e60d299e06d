import type { DoorAsker } from '@/component/shared/forms/HousePlaceRows';
import { events } from '@/core/events';
import { NavigationService } from '@/core/NavigationService';
import type { DoorAddress } from '@/services/estateService';

export interface BuildingParams {
  estateId: string;
  /** The building that the form holds already, if any. */
  selectTitle?: string;
  buildingNumberId?: string;
  type?: DoorAsker;
}

export interface UnitParams extends BuildingParams {
  /** The building that was chosen, with `selectTitle`. */
  selectloudongId: string;
  selectTitle: string;
}

export interface FloorParams extends UnitParams {
  /** The unit. */
  selectId: string;
  selectTitleunit: string;
}

export interface DoorParams extends FloorParams {
  selectTitlefloor: string;
}

/** Hands the door to the form that asked for it, which closes the steps above it. */
export function returnDoor(door: DoorAddress, type?: DoorAsker) {
  if (!type) {
    events.emit('detailInformation', door);
    NavigationService.goPage({}, 'AddNewHouse');
  } else if (type === 'prerecordDetailInformation') {
    events.emit('prerecordDetailInformation', door);
    NavigationService.goPage({}, 'AddPrerecordHouse');
  } else if (type === 'ApprovalNoDictionaryDetailInformation') {
    events.emit('ApprovalNoDictionaryDetailInformation', door);
    NavigationService.goPage({}, 'ApprovalNoDictionaryDetail');
  }
}
