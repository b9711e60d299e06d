import { type ReactElement, type ReactNode, type Ref, useImperativeHandle, useMemo, useRef } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { FAILURE_TEXT, ListFooter } from '@/component/PQComponent/PQBigList/ListFooter';
import { VirtualList } from '@/component/PQComponent/PQBigList/VirtualList';
import type { VirtualListHandle } from '@/component/PQComponent/PQBigList/virtualListProps';
import type { SkeletonType } from '@/component/PQComponent/skeleton/SkeletonScreen';
import { useEvent } from '@/core/events';
import { useIsShown } from '@/core/hooks/useIsShown';
import { useShowing } from '@/core/hooks/useReturn';
import { isLoading, RefreshState } from '@/core/paging/RefreshState';
import { NoticeBar } from '../details/NoticeBar';
import { EmptyStates } from './EmptyStates';
import type { PagedListSource } from './usePagedList';
import { useRowsTop } from './useRowsTop';

interface Props<Row> {
  list: PagedListSource<Row>;
  renderItem: (row: Row, index: number) => ReactElement | null;
  /** By default the row's `id`. */
  keyExtractor?: (row: Row, index: number) => string;
  /** Layout units; rows of declared height are placed without being measured. */
  rowHeight?: (row: Row) => number;
  /** The position of the last row in sight, whenever it changes. */
  onLastVisible?: (index: number) => void;
  /** How far the list has been scrolled, in layout units. */
  onScroll?: (offset: number) => void;
  /** The shape shown in place of the rows while the first page loads. */
  skeleton?: SkeletonType;
  /** Scrolls with the rows, above them. */
  header?: ReactNode;
  /** Stands between header and rows, and stays at the top while they scroll by. */
  sticky?: ReactElement;
  /** In place of the usual picture of a list without rows. */
  empty?: ReactNode;
  /** The same for one that could not be loaded. */
  failed?: ReactNode;
  failureText?: string;
  /** How close to the end the next page is asked for, as a fraction of the visible height. */
  onEndReachedThreshold?: number;
  showsVerticalScrollIndicator?: boolean;
  scrollEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Around header, rows and footer. */
  contentStyle?: StyleProp<ViewStyle>;
  ref?: Ref<VirtualListHandle>;
}

/** The line of what stays at the top. */
const STICKY = Symbol('sticky');
const FIRST_LINE = [0];

const idOf = (row: unknown, index: number) => String((row as { id?: unknown }).id ?? index);

/** A list that loads page after page: pull to refresh, placeholder, empty view, end line and a retry after failures. */
export function PagedList<Row>({
  list,
  renderItem,
  keyExtractor = idOf,
  rowHeight,
  skeleton,
  header,
  empty = <EmptyStates Type="emptyData" _Flex />,
  failureText = FAILURE_TEXT,
  failed = <EmptyStates Type="loadingFailed" StatesText={failureText} _Flex />,
  sticky,
  onEndReachedThreshold,
  showsVerticalScrollIndicator,
  onScroll,
  contentStyle,
  ref,
  ...rest
}: Props<Row>) {
  const { rows, refreshState, refresh, loadNext, catchUp, version } = list;
  const scroller = useRef<VirtualListHandle>(null);
  useImperativeHandle(ref, () => scroller.current as VirtualListHandle);
  const rowsTop = useRowsTop(scroller, version);
  useShowing(useIsShown(), () => catchUp?.());
  useEvent('NetworkReturned', () => {
    if (refreshState === RefreshState.Failure) loadNext();
  });
  const followScroll = (offset: number) => {
    rowsTop.scrolled(offset);
    onScroll?.(offset);
  };
  const hasRows = rows.length > 0;
  const heightOf = useMemo(() => rowHeight && ((index: number) => rowHeight(rows[index])), [rows, rowHeight]);
  const above = sticky ? 1 : 0;
  const lines = useMemo(() => (above ? [STICKY, ...rows] : rows), [rows, above]);
  const lastLoad = useRef<RefreshState>(undefined);
  if (isLoading(refreshState)) lastLoad.current = refreshState;
  /** The rows belong to an earlier filter, or are older than what the user has just asked for. */
  const isOutdated =
    hasRows && refreshState === RefreshState.Failure && lastLoad.current === RefreshState.HeaderRefreshing;
  const head = (
    <>
      {header}
      {isOutdated && (
        <Pressable onPress={refresh} accessibilityRole="button">
          <NoticeBar text={failureText} />
        </Pressable>
      )}
    </>
  );

  return (
    <VirtualList
      ref={scroller}
      rows={lines}
      keyOf={(line, index) => (line === STICKY ? 'sticky' : keyExtractor(line as Row, index - above))}
      renderRow={(line, index) => (line === STICKY ? (sticky ?? null) : renderItem(line as Row, index - above))}
      heightOf={sticky ? undefined : heightOf}
      sticky={sticky && FIRST_LINE}
      header={sticky ? <View onLayout={rowsTop.headerLaidOut}>{head}</View> : head}
      footer={
        <ListFooter
          refreshState={refreshState}
          hasRows={hasRows}
          skeleton={skeleton}
          empty={empty}
          failed={failed}
          failureText={failureText}
          onRetry={loadNext}
        />
      }
      refreshing={hasRows && refreshState === RefreshState.HeaderRefreshing}
      onRefresh={refresh}
      onEndReached={() => {
        if (hasRows && refreshState === RefreshState.Idle) loadNext();
      }}
      endReachedThreshold={onEndReachedThreshold}
      showsScrollIndicator={showsVerticalScrollIndicator}
      onScroll={sticky ? followScroll : onScroll}
      onLayout={sticky && rowsTop.listLaidOut}
      contentStyle={[contentStyle, rowsTop.minHeight > 0 && { minHeight: rowsTop.minHeight }]}
      {...rest}
    />
  );
}
