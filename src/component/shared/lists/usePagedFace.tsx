import { type ReactNode, useRef } from 'react';
import { Pressable } from 'react-native';
import { FAILURE_TEXT, ListFooter } from '@/component/PQComponent/PQBigList/ListFooter';
import type { SkeletonType } from '@/component/PQComponent/skeleton/SkeletonScreen';
import { useEvent } from '@/core/events';
import { useIsShown } from '@/core/hooks/useIsShown';
import { useShowing } from '@/core/hooks/useReturn';
import { isLoading, RefreshState } from '@/core/paging/RefreshState';
import { NoticeBar } from '../details/NoticeBar';
import { EmptyStates } from './EmptyStates';
import type { PagedListSource } from './usePagedList';

export interface PagedFace {
  /** The shape shown in place of the rows while the first page loads. */
  skeleton?: SkeletonType;
  /** Scrolls with the rows, above them. */
  header?: ReactNode;
  /** In place of the usual picture of a list without rows. */
  empty?: ReactNode;
  /** The same for one that could not be loaded. */
  failed?: ReactNode;
  failureText?: string;
}

/** What stands around the rows of a list that pages, and when it loads; whoever draws the rows scrolls them. */
export function usePagedFace<Row>(
  { rows, refreshState, refresh, loadNext, catchUp, askAnew }: PagedListSource<Row>,
  {
    skeleton,
    header,
    empty = <EmptyStates Type="emptyData" _Flex />,
    failureText = FAILURE_TEXT,
    failed = <EmptyStates Type="loadingFailed" StatesText={failureText} _Flex />,
  }: PagedFace,
) {
  const isShown = useIsShown();
  const wasShown = useRef(false);
  useShowing(isShown, () => {
    catchUp?.(wasShown.current);
    wasShown.current = true;
  });
  useEvent('WriteRefused', () => {
    if (isShown) catchUp?.(false);
  });
  useEvent('FilterSubmitted', () => {
    if (isShown) askAnew?.();
  });
  useEvent('NetworkReturned', () => {
    if (refreshState === RefreshState.Failure) loadNext();
  });
  const hasRows = rows.length > 0;
  const lastLoad = useRef<RefreshState>(undefined);
  if (isLoading(refreshState)) lastLoad.current = refreshState;
  /** The rows belong to an earlier filter, or are older than what the user has just asked for. */
  const isOutdated =
    hasRows && refreshState === RefreshState.Failure && lastLoad.current === RefreshState.HeaderRefreshing;

  return {
    head: (
      <>
        {header}
        {isOutdated && (
          <Pressable onPress={refresh} accessibilityRole="button">
            <NoticeBar text={failureText} />
          </Pressable>
        )}
      </>
    ),
    footer: (
      <ListFooter
        refreshState={refreshState}
        hasRows={hasRows}
        skeleton={skeleton}
        empty={empty}
        failed={failed}
        failureText={failureText}
        onRetry={loadNext}
      />
    ),
    refreshing: hasRows && refreshState === RefreshState.HeaderRefreshing,
    onEndReached() {
      if (hasRows && refreshState === RefreshState.Idle) loadNext();
    },
  };
}
