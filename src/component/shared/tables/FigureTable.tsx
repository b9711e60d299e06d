/*
 * Draws a table whose titles stand above a paged list. The width is measured first; from it and
 * the loaded rows come the column widths, and from those the distance the table can move sideways.
 * Titles and rows are given the same widths and the same offset, which keeps them in line while a
 * finger moves them. Sorting is left to the caller: a tap on a title only reports the wanted
 * order, and `sort` only sets the mark.
 */
import ArrowDown from 'lucide-react-native/icons/arrow-down';
import ArrowUp from 'lucide-react-native/icons/arrow-up';
import ChevronsUpDown from 'lucide-react-native/icons/chevrons-up-down';
import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { PagedList } from '@/component/shared/lists/PagedList';
import type { PagedListSource } from '@/component/shared/lists/usePagedList';
import { measured } from '@/core/measured';
import { scaleSize } from '@/core/metrics';
import { RefreshState } from '@/core/paging/RefreshState';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { TableRow } from './TableRow';
import { useSideways } from './useSideways';

export interface TableColumn<Row> {
  /**
   * Also the React key and the name by which `TableSort` finds the column, so it must be unique
   * within a table.
   */
  title: string;
  /** A text or figure, or what is drawn in the cell. */
  cell: (row: Row) => ReactNode;
  /** Design units; columns without one share the room that is left. */
  width?: number;
  /** Of the ground behind the title. */
  tint?: string;
  canSort?: boolean;
  /** Title and figures end in one line, so that digits stand below each other. */
  isAligned?: boolean;
}

export interface TableSort {
  /** Its title. */
  column: string;
  isRising: boolean;
}

interface Props<Row> {
  list: PagedListSource<Row>;
  /** The first one stays while the others move sideways. */
  columns: TableColumn<Row>[];
  sort?: TableSort;
  /** A tap on another column asks for its greatest figures first, one more turns the order round. */
  onSort?: (sort: TableSort) => void;
  /** A tap on the first cell. */
  onOpen?: (row: Row) => void;
  /** Design units. */
  rowHeight?: number | ((row: Row) => number);
  keyExtractor?: (row: Row, index: number) => string;
  /** In place of the usual pictures, which need an upright screen. */
  empty?: ReactNode;
  failed?: ReactNode;
}

/** Figures in rows and columns, page after page; titles and names stay in sight. */
export function FigureTable<Row>({
  list,
  columns,
  sort,
  onSort,
  onOpen,
  rowHeight = 72,
  keyExtractor,
  empty,
  failed,
}: Props<Row>) {
  // Zero until the first layout; neither titles nor rows are drawn before, as their widths could
  // not be reckoned.
  const [width, setWidth] = useState(0);
  // Reckoned from all loaded rows, so a further page with a longer figure can widen its column.
  const widths = widthsOf(columns, list.rows, width);
  // Columns of 900 in a width of 750 can move by 150; those that fit give 0. Rounding drops the
  // tiny remainder that divided widths may leave.
  const { offset, panHandlers } = useSideways(Math.max(Math.round(sum(widths) - width), 0));
  // Titles go away with an empty or failed list, but stay during a refresh that has no rows yet.
  const hasTitles = list.rows.length > 0 || list.refreshState === RefreshState.HeaderRefreshing;
  // Serves both the list's reckoning and the drawn row, which have to agree.
  const heightOf = (row: Row) => scaleSize(typeof rowHeight === 'number' ? rowHeight : rowHeight(row));

  return (
    <View style={styles.table} onLayout={measured((place) => setWidth(place.width))} {...panHandlers}>
      {width > 0 && hasTitles && (
        <TableRow
          style={styles.titles}
          widths={widths}
          offset={offset}
          cells={columns.map((column) => <Title key={column.title} {...column} sort={sort} onSort={onSort} />)}
        />
      )}
      {width > 0 && (
        <PagedList
          list={list}
          keyExtractor={keyExtractor}
          rowHeight={heightOf}
          empty={empty}
          failed={failed}
          renderItem={(row, index) => (
            <TableRow
              style={[{ height: heightOf(row) }, index % 2 === 1 && styles.tinted]}
              widths={widths}
              offset={offset}
              cells={columns.map(({ title, cell, isAligned }, place) => (
                <Cell
                  key={title}
                  content={cell(row)}
                  isAligned={isAligned}
                  isFirst={place === 0}
                  onPress={place === 0 && onOpen ? () => onOpen(row) : undefined}
                />
              ))}
            />
          )}
        />
      )}
    </View>
  );
}

const sum = (widths: number[]) => widths.reduce((all, width) => all + width, 0);

/** Columns without a width share the room that is left, so that each has enough for its longest figure. */
function widthsOf<Row>(columns: TableColumn<Row>[], rows: Row[], room: number) {
  const needed = columns.map((column) => scaleSize(column.width ?? neededBy(column, rows)));
  // The largest need comes first, which the loop below relies on. The filter runs before the sort,
  // while places still match those in `columns`.
  const sharing = needed.filter((_need, place) => !columns[place].width).sort((one, other) => other - one);
  // The room without the columns of fixed width.
  let free = room - sum(needed) + sum(sharing);
  // A column that needs more than an equal share keeps its need and leaves the sharing. With 400
  // free and needs of 200, 100 and 80, the share is 133, so 200 drops out; the other 200 gives two
  // shares of 100, and the loop ends. Once the largest fits, the rest do too.
  while (sharing.length && sharing[0] > free / sharing.length) free -= sharing.shift() ?? 0;
  // When no column is left to share, each keeps its need and the table becomes wider than the
  // room.
  const share = sharing.length ? free / sharing.length : 0;
  return needed.map((need, place) => (columns[place].width ? need : Math.max(need, share)));
}

/** Design units. */
function neededBy<Row>({ title, cell, isAligned }: TableColumn<Row>, rows: Row[]) {
  // Such a cell may be a drawn element, whose length as text says nothing about its width.
  if (!isAligned) return 100;
  // Cells of an aligned column should be texts or figures: an element would count as the 15
  // characters of "[object Object]". Without rows the title decides.
  const digits = rows.reduce((most, row) => Math.max(most, String(cell(row)).length), 0);
  // A title of 4 characters needs 142 and a figure of 7 characters 132, so the column gets 142.
  return Math.max(100, title.length * 24 + 46, digits * 16 + 20);
}

/**
 * None of the picked fields mentions the row, so `never` can take its place.
 */
type TitleProps = Pick<TableColumn<never>, 'title' | 'tint' | 'canSort' | 'isAligned'> &
  Pick<Props<never>, 'sort' | 'onSort'>;

function Title({ title, tint, canSort = false, isAligned, sort, onSort }: TitleProps) {
  // False for any other column, which makes `isRising` false in the tap below; on the sorted one
  // it flips.
  const isSorted = sort?.column === title;
  const Mark = !isSorted ? ChevronsUpDown : sort.isRising ? ArrowUp : ArrowDown;
  return (
    <Pressable
      style={[styles.title, isAligned && styles.alignedTitle, { backgroundColor: tint }]}
      disabled={!canSort}
      onPress={() => onSort?.({ column: title, isRising: isSorted && !sort.isRising })}
      accessibilityRole={canSort ? 'button' : undefined}
    >
      <Text style={styles.titleText} numberOfLines={2}>
        {title}
      </Text>
      {canSort && <Mark size={scaleSize(22)} color={isSorted ? TEXT_COLOR.THEME : TEXT_COLOR.T_CCC} />}
    </Pressable>
  );
}

interface CellProps {
  content: ReactNode;
  isFirst: boolean;
  isAligned?: boolean;
  onPress?: () => void;
}

function Cell({ content, isFirst, isAligned, onPress }: CellProps) {
  // `typeof null` is 'object' too, so null is passed on as it is and draws nothing. Elements get
  // none of the table's text styles and must align themselves.
  const isText = typeof content !== 'object';
  const drawn = isText ? (
    <Text
      style={[styles.figure, isAligned && styles.aligned, isFirst && styles.name, onPress && styles.link]}
      numberOfLines={2}
    >
      {content}
    </Text>
  ) : (
    content
  );
  // Only the first cell is ever given `onPress`, and only if the table has `onOpen`.
  if (!onPress) return drawn;
  return (
    <Pressable style={styles.open} onPress={onPress} accessibilityRole="button">
      {drawn}
    </Pressable>
  );
}

/**
 * `tabular-nums` makes digits equally wide, so they line up from row to row. `aligned` and
 * `alignedTitle` need the same right padding, or titles and figures would end in different places.
 */
const styles = StyleSheet.create({
  table: { flex: 1, backgroundColor: '#FFFFFF' },
  titles: { height: scaleSize(80), backgroundColor: BACKGROUND_COLOR.BACKGROUND_GRAY_COLOR },
  tinted: { backgroundColor: '#FAFAFA' },
  title: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSize(4),
    paddingHorizontal: scaleSize(8),
  },
  alignedTitle: { justifyContent: 'flex-end', paddingLeft: 0, paddingRight: scaleSize(20) },
  titleText: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_333, textAlign: 'center' },
  open: { flex: 1, justifyContent: 'center' },
  figure: {
    paddingHorizontal: scaleSize(8),
    fontSize: TEXT_FONTSIZE.TEXT_13_SIZE,
    color: TEXT_COLOR.T_333,
    fontVariant: ['tabular-nums'],
    textAlign: 'center',
  },
  aligned: { paddingRight: scaleSize(20), textAlign: 'right' },
  name: { fontWeight: FONT_WEIGHT },
  link: { color: TEXT_COLOR.TEXT_BLUE_VII_COLOR },
});
