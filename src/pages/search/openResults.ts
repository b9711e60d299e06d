import { NavigationService } from '@/core/NavigationService';
import type { HouseKindNumber } from './HomeSearchHouse/suggestions';

export interface ResultParams {
  /** The kind whose tab is shown first. */
  kind: HouseKindNumber;
  searchText: string;
  /** The community, or for new homes the project, that was chosen by name. */
  chosenId?: string;
}

export const openResults = (params: ResultParams) => NavigationService.pushPage(params, 'HomeSearchHouseResult');
