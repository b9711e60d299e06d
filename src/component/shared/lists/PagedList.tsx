import { type ReactElement, type Ref, useImperativeHandle, useMemo, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { VirtualList } from '@/component/PQComponent/PQBigList/VirtualList';
import type { VirtualListHandle } from '@/component/PQComponent/PQBigList/virtualListProps';
import { type PagedFace, usePagedFace } from './usePagedFace';
import type { PagedListSource } from './usePagedList';
import { useRowsTop } from './useRowsTop';

interface Props<Row> extends PagedFace {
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
  /** Stands between header and rows, and stays at the top while they scroll by. */
  sticky?: ReactElement;
  /** How close to the end the next page is asked for, as a fraction of the visible height. */
  onEndReachedThreshold?: number;
  showsVerticalScrollIndicator?: boolean;
  /** Of a page whose header lies over the list: how high that is, in layout units. */
  coveredTop?: number;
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
  empty,
  failed,
  failureText,
  sticky,
  onEndReachedThreshold,
  showsVerticalScrollIndicator,
  onScroll,
  contentStyle,
  ref,
  ...rest
}: Props<Row>) {
  const { rows, refresh, version } = list;
  const face = usePagedFace(list, { skeleton, header, empty, failed, failureText });
  const scroller = useRef<VirtualListHandle>(null);
  useImperativeHandle(ref, () => scroller.current as VirtualListHandle);
  const rowsTop = useRowsTop(scroller, version);
  const followScroll = (offset: number) => {
    rowsTop.scrolled(offset);
    onScroll?.(offset);
  };
  const heightOf = useMemo(() => rowHeight && ((index: number) => rowHeight(rows[index])), [rows, rowHeight]);
  const above = sticky ? 1 : 0;
  const lines = useMemo(() => (above ? [STICKY, ...rows] : rows), [rows, above]);

  return (
    <VirtualList
      ref={scroller}
      rows={lines}
      keyOf={(line, index) => (line === STICKY ? 'sticky' : keyExtractor(line as Row, index - above))}
      renderRow={(line, index) => (line === STICKY ? (sticky ?? null) : renderItem(line as Row, index - above))}
      heightOf={sticky ? undefined : heightOf}
      sticky={sticky && FIRST_LINE}
      header={sticky ? <View onLayout={rowsTop.headerLaidOut}>{face.head}</View> : face.head}
      footer={face.footer}
      refreshing={face.refreshing}
      onRefresh={refresh}
      onEndReached={face.onEndReached}
      endReachedThreshold={onEndReachedThreshold}
      showsScrollIndicator={showsVerticalScrollIndicator}
      onScroll={sticky ? followScroll : onScroll}
      onLayout={sticky && rowsTop.listLaidOut}
      contentStyle={[contentStyle, rowsTop.minHeight > 0 && { minHeight: rowsTop.minHeight }]}
      {...rest}
    />
  );
}
