/*
 * Lists staff page by page under filters for job state, account state and, for the role SA, store.
 * One query object holds the choices: the filters write to it, the request spreads it, and the
 * list depends on it. Other pages have the list renewed through an event after somebody left or an
 * account changed, and the search has a page of its own.
 */
import Search from 'lucide-react-native/icons/search';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ChoicePanel } from '@/component/shared/filters/ChoicePanel';
import { FilterBar } from '@/component/shared/filters/FilterBar';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { AppStorage } from '@/core/AppStorage';
import { useEvent } from '@/core/events';
import { NavigationService } from '@/core/NavigationService';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import { type RosterQuery, rosterApi } from '@/services/rosterService';
import { ROSTER_ROW, RosterMemberItem } from '../parts/RosterMemberItem';
import { useStoreFilter } from './useStoreFilter';

const jobStates = [
  { label: '在职', value: 1 },
  { label: '离职', value: 2 },
];
/**
 * Here false is a real choice and differs from undefined, which stands for no filter.
 */
const accountStates = [
  { label: '解封', value: false },
  { label: '封号', value: true },
];

/**
 * The strict comparison finds '解封' for false; an undefined choice matches no option and gives
 * undefined.
 */
const nameOf = <Value,>(options: { label: string; value: Value }[], chosen: Value | undefined) =>
  options.find(({ value }) => value === chosen)?.label;

/** The staff of the user's store, those who have left too; the administrator has everybody. */
export default function RosterList() {
  // Starts empty, which means unfiltered. Every change makes a new object with the other choices
  // copied over, so filters add up and the list, which depends on the object, sees the change.
  const [query, setQuery] = useState<RosterQuery>({});
  // The page number comes after the spread query, so nothing in the query can replace it.
  const list = usePagedList((page) => rosterApi.postMemberList({ ...query, page, size: 10 }), [query]);
  // Emitted by the leave confirmation and by the member page when it changes an account.
  useEvent('refreshMemberListListen', list.renew);
  // Called for every role, as hooks must run on each render; whether the filter is offered is
  // decided further down.
  const storeFilter = useStoreFilter(query.storeId, (storeId) => setQuery({ ...query, storeId }));

  return (
    <Page
      title="花名册"
      rightIcon={Search}
      rightIconLabel="搜索"
      rightClick={() => NavigationService.goPage({}, 'RosterSearch')}
      hideUnderLine
      style={styles.page}
    >
      <FilterBar
        filters={[
          {
            label: '在职状态',
            text: nameOf(jobStates, query.status),
            // The props the bar passes in are spread first, so the title, options and handlers
            // given here take precedence.
            panel: (panel) => (
              <ChoicePanel
                {...panel}
                title="在职状态"
                options={jobStates}
                value={query.status}
                onConfirm={(status) => setQuery({ ...query, status })}
              />
            ),
          },
          {
            label: '账号状态',
            text: nameOf(accountStates, query.disabled),
            // Confirming writes disabled alone and leaves job state and store as they were.
            panel: (panel) => (
              <ChoicePanel
                {...panel}
                title="账号状态"
                options={accountStates}
                value={query.disabled}
                onConfirm={(disabled) => setQuery({ ...query, disabled })}
              />
            ),
          },
          ...(AppStorage.get('Role') === 'SA' ? [storeFilter] : []),
        ]}
      >
        <PagedList
          list={list}
          skeleton="singleImgeLine"
          rowHeight={() => ROSTER_ROW}
          onEndReachedThreshold={0.1}
          failureText="加载失败, 点击重新加载"
          renderItem={(member) => <RosterMemberItem item={member} />}
        />
      </FilterBar>
    </Page>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR } });
