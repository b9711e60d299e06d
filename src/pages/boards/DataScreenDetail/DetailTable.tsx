/*
 * Turns one kind of data and one tab into the columns of a FigureTable: what the row stands for,
 * then its city, then figures that can be sorted. The figures come from columnsOf, their text from
 * figureText and the base width from columnWidthOf, so title and tabIndex together settle the
 * layout. Rows and sort order belong to the caller, and a press on a heading goes back through
 * onSort.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { PagedListSource } from '@/component/shared/lists/usePagedList';
import { FigureTable, type TableSort } from '@/component/shared/tables/FigureTable';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { DataType, DetailRow } from '@/services/dataScreenService';
import { BY_STORE, city, columnsOf, columnWidthOf, dimensions, figureText } from './detailColumns';

export interface DetailTableProps {
  list: PagedListSource<DetailRow>;
  title: DataType;
  /**
   * Zero-based place in dimensions; it gives the first heading and decides whether codes are
   * shown.
   */
  tabIndex: number;
  sort?: TableSort;
  onSort: (sort: TableSort) => void;
}

interface Props extends DetailTableProps {
  /** Along the phone's long side, where names have more room. */
  isWide?: boolean;
}

/** Design units. */
const WIDE_NAME = 424;
/** So many columns and the name fill the long side; fewer share it. */
const FILLING = 5;

/**
 * With tabIndex as its key, the table is mounted anew on a change of tab, so no inner state passes
 * from one tab to the next.
 */
export function DetailTable({ list, title, tabIndex, sort, onSort, isWide = false }: Props) {
  const figures = columnsOf(title, tabIndex);
  const upright = columnWidthOf(title);
  const itemTitleWidth = isWide ? WIDE_NAME : upright;
  // An undefined width lets columns share the room. Staff figures by store make 3 + 1 = 4, below
  // 5, so they share; stock figures make 4 + 1 = 5 and keep the fixed width.
  const itemWidth = isWide && figures.length + 1 < FILLING ? undefined : upright;
  return (
    <FigureTable
      key={tabIndex}
      list={list}
      sort={sort}
      onSort={onSort}
      rowHeight={124}
      keyExtractor={(_row, index) => String(index)}
      columns={[
        {
          title: dimensions[tabIndex],
          width: itemTitleWidth,
          // Other tabs drop the code even if the row has one, which leaves the name two lines.
          cell: ({ name, code }) => <Name name={name} code={tabIndex === BY_STORE ? code : undefined} />,
        },
        { title: city.name, width: itemWidth, cell: (row) => row[city.orderName] },
        ...figures.map(({ name, orderName }) => ({
          title: name,
          width: itemWidth,
          canSort: true,
          cell: (row: DetailRow) => figureText(title, row[orderName]),
        })),
      ]}
    />
  );
}

/** Of a store with its code below. */
const Name = ({ name, code }: Pick<DetailRow, 'name' | 'code'>) => (
  <View style={styles.cell}>
    <Text style={styles.name} numberOfLines={code ? 1 : 2}>
      {name}
    </Text>
    {code && (
      <Text style={styles.code} numberOfLines={1}>
        {code}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  cell: { alignItems: 'center', gap: scaleSize(6), paddingHorizontal: scaleSize(8) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE, textAlign: 'center' },
  code: { fontSize: TEXT_FONTSIZE.TEXT_11_SIZE, color: TEXT_COLOR.T_999 },
});
