/*
 * Shows one community as a pressable card with its name, place and average price, and a star for
 * following it. Pressing the card opens the community's page by `estateId`, while the star has its
 * own press handler. The followed state isn't kept here: the star's look comes from `isFollowed`,
 * so the caller must pass the new value once `onFollow` has done its work.
 */
import Star from 'lucide-react-native/icons/star';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { useBusy } from '@/core/hooks/useBusy';
import { scaleSize, setSpText } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR } from '@/core/ThemeTokens';

interface Props {
  estateId: string;
  name?: string;
  county?: string;
  /**
   * Joined to the county with a dash; when one is missing the other stands alone, and with neither
   * the place is empty.
   */
  tradeName?: string;
  /**
   * Null, undefined and 0 all read as a dash without the unit.
   */
  price?: number | null;
  unit: string;
  isFollowed: boolean;
  /**
   * Handed to the runner of `useBusy` instead of being called directly, so it must return its
   * promise.
   */
  onFollow: () => Promise<unknown>;
}

/** The community that a list is narrowed to. */
export function EstateCard({ estateId, name, county, tradeName, price, unit, isFollowed, onFollow }: Props) {
  const [, run] = useBusy();
  return (
    <PressableCard
      style={styles.card}
      onPress={() => NavigationService.goPage({ estateId }, 'ExpertVillageDetail')}
      holdsButton
    >
      <View style={styles.line}>
        <Text style={styles.name} numberOfLines={1}>
          {name || '-'}
        </Text>
        <Pressable
          onPress={() => run(onFollow)}
          hitSlop={12}
          accessibilityRole="switch"
          aria-checked={isFollowed}
          accessibilityLabel="关注小区"
        >
          <Star
            size={scaleSize(44)}
            color={isFollowed ? TEXT_COLOR.TEXT_ORANGE_COLOR : TEXT_COLOR.T_999}
            fill={isFollowed ? TEXT_COLOR.TEXT_ORANGE_COLOR : 'none'}
            strokeWidth={1.5}
          />
        </Pressable>
      </View>
      <View style={styles.line}>
        <Text style={styles.place}>{[county, tradeName].filter(Boolean).join('-')}</Text>
        <Text style={styles.place}>
          均价 <Text style={styles.price}>{price || ''}</Text>
          {price ? unit : '-'}
        </Text>
      </View>
    </PressableCard>
  );
}

/**
 * Shared by the font size and the name's width: 12 × this size leaves room for about twelve
 * full-width characters before the name is cut.
 */
const TITLE = setSpText(34);

const styles = StyleSheet.create({
  card: {
    gap: scaleSize(16),
    margin: scaleSize(24),
    padding: scaleSize(28),
    borderRadius: scaleSize(16),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_BLUE_I_COLOR,
  },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: scaleSize(24) },
  name: { flexShrink: 1, maxWidth: 12 * TITLE, fontSize: TITLE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  place: { fontSize: setSpText(26), color: TEXT_COLOR.T_666 },
  price: { fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TEXT_PRICE_COLOR },
});
