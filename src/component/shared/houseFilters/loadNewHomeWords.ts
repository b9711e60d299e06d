import { newHouseApi } from '@/services/houseService';
import { houseListActions } from '@/store/actions/houseListActions';
import type { AppDispatch } from '@/store/appStore';

/** The tags and grades that the filter panels of new homes offer. */
export async function loadNewHomeWords(dispatch: AppDispatch) {
  const { getFilterContent } = houseListActions;
  const tags = (await newHouseApi.getTagLists()) ?? [];
  const value = tags.map((tag) => ({ ...tag }));
  dispatch(getFilterContent('SourceLabelData', { name: 'tagType', nameCN: '标签', value }, 2));
  const levels = (await newHouseApi.getEstateLevelList({ page: 1, size: 100 })).data ?? [];
  const options = levels.map((level) => ({ ...level }));
  dispatch(getFilterContent('EstateLevel', { name: 'estateLevel', nameCN: '楼盘等级', value: options }, 2));
}
