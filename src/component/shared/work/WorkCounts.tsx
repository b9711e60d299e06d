/*
 * Turns the stored rights and the counts passed in into one list of figures, with the credit score
 * last, and lays it out in one or two rows. Nothing is loaded here: the rights are read from
 * `AppStorage` on each render, the numbers come as props.
 */
import { StyleSheet, View } from 'react-native';
import { type Figure, FigureRow } from '@/component/shared/figures/FigureRow';
import { AppStorage } from '@/core/AppStorage';
import type { Permission } from '@/core/api/Authenticate';
import { numberFormat } from '@/core/utils/money';
import type { MyCounts } from '@/services/personalCenterService';

/**
 * The order here is the order on the screen.
 */
const kinds: [right: Permission, field: keyof MyCounts, name: string][] = [
  ['touristSource', 'customerQty', '客源量'],
  ['houseNumber', 'houseQty', '房源量'],
  ['turnover', 'bargainQty', '成交量'],
  ['actualExplorationQuantity', 'surveyVrQty', '实勘量'],
  ['newHouseReport', 'newHouseReportQty', '新房报备'],
  ['takeLookNewHouse', 'newHouseTakeLookQty', '新房带看'],
  ['newHouseSubscription', 'newHouseSubscribeQty', '新房认购'],
];

interface Props {
  /** Of the signed-in user; missing until they are known. */
  counts?: MyCounts;
  creditScore?: number;
  creditName?: string;
  isLarge?: boolean;
}

/** More than this stand in two rows. */
const MOST_IN_ROW = 5;

/** What the signed-in user has and has done, as far as his rights go. */
export function WorkCounts({ counts, creditScore, creditName = '信用分', isLarge }: Props) {
  const rights = AppStorage.get('Authenticate') ?? {};
  // Without `counts` each permitted figure stays, with its name and no value. Once they are there,
  // a field that is undefined drops its figure, while a count of 0 stays.
  const figures: Figure[] = kinds
    .filter(([right, field]) => rights[right] && (!counts || counts[field] !== undefined))
    .map(([, field, name]) => ({ name, value: counts && numberFormat(counts[field]) }));
  figures.push({ name: creditName, value: creditScore });

  // Seven figures give rows of 4 and 3. The second row then gets flex 3 beside an empty view of
  // flex 1, so its figures keep the column width of the first.
  const inRow = figures.length > MOST_IN_ROW ? Math.ceil(figures.length / 2) : figures.length;
  const second = figures.slice(inRow);
  return (
    <View>
      <FigureRow figures={figures.slice(0, inRow)} isLarge={isLarge} />
      {second.length > 0 && (
        <View style={styles.second}>
          <FigureRow figures={second} isLarge={isLarge} style={{ flex: second.length }} />
          <View style={{ flex: inRow - second.length }} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ second: { flexDirection: 'row' } });
