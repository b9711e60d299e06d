/*
 * Lists the areas of the scope that the screen was opened with, page by page, under a row of
 * titles. The list is told one fixed height for its rows, AREA_ROW, so AreaRow has to keep to it.
 */
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import type { ScreenProps } from '@/core/routes';
import { performanceBoardApi, type ScopeQuery } from '@/services/performanceBoardService';
import { AREA_ROW, AreaRow, AreaTitles } from '../parts/AreaRow';

/** How stores and staff have changed in every area. */
export default function ScaleDevelopDetail({ params: { paramsPara } }: ScreenProps<{ paramsPara: ScopeQuery }>) {
  // The page is written after the spread, so it overrides any page that the given scope may carry.
  const list = usePagedList((page) => performanceBoardApi.getAreas({ ...paramsPara, page }), [paramsPara]);
  return (
    <Page title="规模发展详情">
      <AreaTitles />
      <PagedList
        list={list}
        skeleton="singleLine"
        keyExtractor={({ businessDistrictId }, index) => `${businessDistrictId}${index}`}
        rowHeight={() => AREA_ROW}
        onEndReachedThreshold={0.2}
        renderItem={(area, index) => <AreaRow area={area} index={index} />}
      />
    </Page>
  );
}
