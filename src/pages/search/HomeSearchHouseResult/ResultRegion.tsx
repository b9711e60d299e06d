import { StyleSheet, View } from 'react-native';
import { PickColumn } from '@/component/shared/houseFilters/PickColumn';
import type { FieldChanges } from '@/core/houseFilters/chips';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import type { CityArea } from '@/store/slices/houseListReducer';

const ROW = 80;
const WHOLE = { id: '', name: '不限' };

interface Props {
  districts: CityArea[];
  fields: Record<string, unknown>;
  write: (changes: FieldChanges) => void;
  apply: (changes: FieldChanges) => void;
}

/** District on the left, its trade areas on the right; a trade area applies at once. */
export function ResultRegion({ districts, fields, write, apply }: Props) {
  const browsed = districts.find(({ id }) => id === fields.CityAreaId);
  const isApplied = fields.CityAreaId === (fields.CityAreaIdFilter ?? '');

  const choose = ({ id, name }: { id: string | number; name: string }) =>
    apply([
      ['CityAreaIdFilter', fields.CityAreaId],
      ['CityAreaName', browsed?.name ?? ''],
      ['TradeAreaId', id],
      ['TradeAreaIdFilter', id],
      ['TradeAreaName', name],
    ]);

  return (
    <View style={styles.columns}>
      <PickColumn
        style={styles.districts}
        rowHeight={ROW}
        items={districts}
        isPicked={({ id }) => id === fields.CityAreaId}
        onPick={({ id }) => write([['CityAreaId', id]])}
      />
      <PickColumn
        key={browsed?.id}
        style={styles.tradeAreas}
        rowHeight={ROW}
        hasTick
        items={[WHOLE, ...(browsed?.children ?? [])]}
        isPicked={({ id }) => isApplied && id === (fields.TradeAreaId ?? '')}
        onPick={choose}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  columns: { flex: 1, flexDirection: 'row' },
  districts: { flexGrow: 0, width: scaleSize(260), backgroundColor: BACKGROUND_COLOR.BACKGROUND_IV_COLOR },
  tradeAreas: { flex: 1 },
});
