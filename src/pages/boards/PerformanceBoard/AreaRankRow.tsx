/*
 * Draws one area of a ranking as a coloured bar with its mark, name and amount. The place alone
 * picks the colours: the first three have their own, the others share one look. The row does no
 * sorting or counting, so the caller must pass the right place.
 */
import { StyleSheet, Text, View } from 'react-native';
import { RankMark } from '@/component/shared/figures/RankMark';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { AreaRank } from '@/services/performanceBoardService';
import { TenThousands } from '../parts/TenThousands';

/**
 * In order of place, the first at index 0.
 */
const looks = [
  { backgroundColor: '#FFF1D8', color: '#C47A00' },
  { backgroundColor: '#E9EBEB', color: '#003A8D' },
  { backgroundColor: '#E0EEFE', color: '#0056CF' },
];
const usual = { backgroundColor: BACKGROUND_COLOR.BACKGROUND_IV_COLOR, color: TEXT_COLOR.TITLE };

/**
 * An empty commissionStr leaves the amount out, and the name then takes that room. Name and amount
 * share the text colour of the place.
 */
export function AreaRankRow({ area: { name, commissionStr }, place }: { area: AreaRank; place: number }) {
  // Places count from 1: place 1 reads looks[0], while place 4 reads looks[3], which is undefined
  // and falls back to usual.
  const { backgroundColor, color } = looks[place - 1] ?? usual;
  return (
    <View style={[styles.row, { backgroundColor }]}>
      <RankMark place={place} />
      <Text style={[styles.name, { color }]} numberOfLines={1}>
        {name}
      </Text>
      {Boolean(commissionStr) && <TenThousands amount={commissionStr} style={{ color }} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(16),
    height: scaleSize(76),
    paddingHorizontal: scaleSize(20),
    borderRadius: scaleSize(12),
  },
  name: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE },
});
