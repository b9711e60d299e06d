/*
 * Lists the notes on a house page by page as a timeline and leads to the screen for writing one.
 * Rows appear in the order the service delivers them; nothing is sorted here. After a save,
 * `Genjin` emits an event that makes this list refresh.
 */
import { PagedList } from '@/component/shared/lists/PagedList';
import { TimelineRow } from '@/component/shared/lists/TimelineRow';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { AppStorage } from '@/core/AppStorage';
import { useEvent } from '@/core/events';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { isSameId } from '@/core/utils/isSameId';
import { houseApi } from '@/services/houseService';
import { followUpMarks } from '../parts/noteMarks';

interface Params {
  id: string;
  personDic?: { discovererId?: string; maintainerId?: string };
  /** "preOwned" for a house for sale. */
  type: string;
  /** 1: from the visitors of the user's web shop, where nothing is written. */
  whichPage?: number;
}

/** All notes on a house, the pinned ones first. */
export default function GenjinDetail({ params: { id, personDic, type, whichPage } }: ScreenProps<Params>) {
  const isForSale = type === 'preOwned';
  // Ten notes a page, loaded for the current house id.
  const list = usePagedList((page) => houseApi.getHouseFollowUps({ houseId: id, page, size: 10 }, isForSale), [id]);
  useEvent('refreshWeihuDetail', list.refresh);

  // Compares the house's maintainer with the stored user id; `Genjin` offers pinning on the
  // strength of it.
  const ismaintainer = isSameId(personDic?.maintainerId, AppStorage.get('Id'));
  const write = () => NavigationService.goPage({ id, type, ismaintainer }, 'Genjin');

  // The first row has no `previousTime`, as there is no row before it. `isLast` refers to the rows
  // loaded so far, so it moves down as pages are added.
  return (
    <Page title="跟进信息" mainButton={whichPage === 1 ? undefined : { text: '写跟进', onPress: write }}>
      <PagedList
        list={list}
        skeleton="companyList"
        renderItem={(row, index) => (
          <TimelineRow
            time={row.createTime}
            previousTime={list.rows[index - 1]?.createTime}
            isLast={index === list.rows.length - 1}
            name={row.author}
            marks={[row.isTop && '置顶', ...followUpMarks(row)]}
            text={row.content}
          />
        )}
      />
    </Page>
  );
}
