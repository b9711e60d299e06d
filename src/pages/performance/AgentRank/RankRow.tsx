/*
 * Draws one line of a ranking: the mark of its place, a picture, a name with its amount, and an
 * area below. The kind decides between two looks, an agent with an avatar and a store with an
 * icon. The place also goes to the mark as text of at least two digits, so 3 reads "03" and 10
 * stays "10".
 */
import Store from 'lucide-react-native/icons/store';
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/component/PQComponent/Picture';
import { Avatar } from '@/component/shared/contact/Avatar';
import { RankMark } from '@/component/shared/figures/RankMark';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { RankingRow } from '@/services/rankingService';
import type { RankKey } from './rankTabs';

interface Props {
  row: RankingRow;
  /** Counts from 1. */
  place: number;
  kind: RankKey;
}

export function RankRow({ row: { userName, storeName, cityAreaName, totalAcDesc, onePhotoId }, place, kind }: Props) {
  const isAgent = kind === 'agent';
  // An agent's empty cityAreaName stays empty, since ?? replaces just null and undefined; for a
  // store || replaces an empty one as well.
  const area = isAgent ? (cityAreaName ?? NO_AREA) : cityAreaName || NO_AREA;
  return (
    <View style={styles.row}>
      <RankMark place={place} text={String(place).padStart(2, '0')} />
      {isAgent ? (
        <Avatar onePhotoId={onePhotoId} style={styles.photo} />
      ) : (
        <View style={[styles.photo, styles.store]}>
          <Picture source={Store} style={styles.storeIcon} color={TEXT_COLOR.THEME} />
        </View>
      )}
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text style={styles.name} numberOfLines={1}>
            {isAgent ? userName : storeName}
          </Text>
          <Text style={styles.amount} numberOfLines={1}>
            {totalAcDesc}
          </Text>
        </View>
        <Text style={styles.area} numberOfLines={2}>
          {isAgent && storeName ? `${area} - ${storeName}` : area}
        </Text>
      </View>
    </View>
  );
}

/**
 * Declared below the component that uses it, which works because it is read on rendering, after
 * the whole module has run.
 */
const NO_AREA = '暂无大区';

/** Design units, the line below included. */
const RANK_ROW = 128;
/**
 * Already scaled, unlike RANK_ROW; half of it as the radius makes the photo and the store's ground
 * a circle.
 */
const PHOTO = scaleSize(80);

/**
 * The row has a minimum height, so an area of two lines can make it taller. In the line above the
 * area the name may shrink and the amount may not: a long name is cut off before the amount loses
 * width.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(20),
    minHeight: scaleSize(RANK_ROW),
    paddingVertical: scaleSize(16),
    marginHorizontal: scaleSize(24),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  photo: { width: PHOTO, height: PHOTO, borderRadius: PHOTO / 2 },
  store: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#EAF2FD' },
  storeIcon: { width: scaleSize(44), height: scaleSize(44) },
  texts: { flex: 1, gap: scaleSize(8) },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: scaleSize(16) },
  name: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  amount: {
    flexShrink: 0,
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: FONT_WEIGHT,
    fontVariant: ['tabular-nums'],
    color: TEXT_COLOR.TEXT_FF6010_COLOR,
  },
  area: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
});
