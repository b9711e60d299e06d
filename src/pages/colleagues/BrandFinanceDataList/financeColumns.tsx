/*
 * Defines the columns of the brand fee table and the height of its rows. A row is one brand of one
 * contract, and most cells are split by `Lines` into one line for each store, so that a store's
 * values stand level across the columns. `ofStores` and `ofBrand` build such columns from a
 * getter. Row height and line height both rest on `LINE` and have to change together.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import type { TableColumn } from '@/component/shared/tables/FigureTable';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { BrandFinanceStore } from '@/services/brandFinanceService';
import type { BrandRow } from './brandRows';

/** Design units. */
const COLUMN = 205;
/**
 * Wider than the others, to give contract numbers more room.
 */
const NUMBER_COLUMN = 246;
/**
 * Left unscaled here: `rowHeightOf` counts in it, and the style of a line scales it.
 */
const LINE = 80;

/**
 * The larger of the stated and the listed number of stores counts, and at least one line is kept.
 * With `storeNum` 2 and three details the height is 3 * 81 = 243; with neither it is 81.
 */
export const rowHeightOf = ({ storeNum, details }: BrandRow) =>
  Math.max(storeNum || 1, details?.length ?? 0) * (LINE + 1);

/**
 * Null and undefined are drawn as a dash, while 0 stays visible as a figure.
 */
type Value = string | number | null | undefined;

const ofStores = (title: string, of: (store: BrandFinanceStore) => Value): TableColumn<BrandRow> => ({
  title,
  width: COLUMN,
  // No `alone` is given, so a brand without stores shows a single dash.
  cell: ({ details }) => <Lines values={details?.map(of)} />,
});

/** The brand's own value, on the line of each of its stores. */
const ofBrand = (title: string, of: (row: BrandRow) => Value): TableColumn<BrandRow> => ({
  title,
  width: COLUMN,
  // A brand with three stores shows the same fee three times; one without stores shows it once,
  // through `alone`.
  cell: (row) => <Lines values={row.details?.map(() => of(row))} alone={of(row)} />,
});

export const columnsOf = (openRoles: (contractId: string, storeId: string) => void): TableColumn<BrandRow>[] => [
  { title: '品牌名称', width: COLUMN, cell: ({ brandName }) => brandName || '-' },
  { title: '合同编号', width: NUMBER_COLUMN, cell: ({ contractNo }) => contractNo || '-' },
  ofStores('门店名称', ({ storeName }) => storeName),
  ofStores('门店公司', ({ companyName }) => companyName),
  {
    title: '门店代理费(元)',
    width: COLUMN,
    // The values are mapped one for one from `details`, so the index of the pressed line also
    // finds the store. Filtering or sorting the values here would open the roles of another store.
    cell: ({ contractId, details }) => (
      <Lines
        values={details?.map(({ storeAgencyFee }) => storeAgencyFee)}
        onPress={(index) => details && openRoles(contractId, details[index].storeId)}
      />
    ),
  },
  ofBrand('品牌费返佣(元)', ({ partnerBrandFee }) => partnerBrandFee),
  ofBrand('平台费返佣(元)', ({ partnerPlatformFee }) => partnerPlatformFee),
  ofBrand('实勘费(元)', ({ partnerSurveyFee }) => partnerSurveyFee),
  ofBrand('权证费(元)', ({ partnerWarrantFee }) => partnerWarrantFee),
  ofStores('激励返佣(元)', ({ encourageRebate }) => encourageRebate),
];

interface Props {
  values?: Value[];
  /** Of a brand without stores. */
  alone?: Value;
  /**
   * Makes the lines look and act like links, but only where there are values; the lone line of a
   * brand without stores stays disabled.
   */
  onPress?: (index: number) => void;
}

/** The lines of one cell, one for each store. */
const Lines = ({ values = [], alone, onPress }: Props) =>
  (values.length ? values : [alone]).map((value, index) => (
    <Pressable
      key={index}
      style={[styles.line, index > 0 && styles.parted]}
      disabled={!onPress || !values.length}
      onPress={() => onPress?.(index)}
      accessibilityRole={onPress && values.length ? 'button' : undefined}
    >
      <Text style={[styles.text, onPress && values.length > 0 && styles.link]} numberOfLines={2}>
        {value ?? '-'}
      </Text>
    </Pressable>
  ));

/**
 * The height is fixed, so text of one or two rows keeps the lines of neighbouring columns level.
 */
const styles = StyleSheet.create({
  line: { justifyContent: 'center', height: scaleSize(LINE), paddingHorizontal: scaleSize(8) },
  parted: { borderTopWidth: pixelRatio(1), borderColor: LINE_COLOR.LINE_EEEEEE },
  text: { textAlign: 'center', fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_333 },
  link: { color: TEXT_COLOR.THEME },
});
