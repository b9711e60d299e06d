import type { FilterGroup } from '@/core/houseFilters/sections';
import { newHouseApi } from '@/services/newHomeService';
import { houseListActions } from '@/store/actions/houseListActions';
import type { AppDispatch } from '@/store/appStore';

/** The tags and grades that the filter panels of new homes offer. */
export const newHomeWords = {
  async tags(): Promise<FilterGroup> {
    const tags = (await newHouseApi.getTagLists()) ?? [];
    return { name: 'tagType', nameCN: '标签', value: tags.map((tag) => ({ ...tag })) };
  },
  async levels(): Promise<FilterGroup> {
    const levels = (await newHouseApi.getEstateLevelList({ page: 1, size: 100 }))?.data ?? [];
    return { name: 'estateLevel', nameCN: '楼盘等级', value: levels.map((level) => ({ ...level })) };
  },
};

/** Loads them for the house tab and the map. */
export async function loadNewHomeWords(dispatch: AppDispatch) {
  const { getFilterContent } = houseListActions;
  dispatch(getFilterContent('SourceLabelData', await newHomeWords.tags(), 2));
  dispatch(getFilterContent('EstateLevel', await newHomeWords.levels(), 2));
}
