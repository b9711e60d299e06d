/*
 * Draws one community as a row of fixed height with picture, texts and claim control. A press on
 * the row opens the detail page and hands the item along; a press on the control calls onClaim and
 * leaves the work to the parent. The flag isMine overrules the item's own status: the control then
 * shows state 1, the figures appear even without whether, and the veil stays away.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/component/PQComponent/Picture';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { Facts } from '@/component/shared/houseCards/cardParts';
import { HousePicture } from '@/component/shared/houseCards/HousePicture';
import { pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import type { ExpertCommunityItem } from '@/services/communityRecords';
import { claimStateOf } from './preemptStateEnum';

interface Props {
  item: ExpertCommunityItem;
  /** Among the communities that the user has claimed, which always show their figures. */
  isMine?: boolean;
  /** Of the control at the right, which claims the community or gives it up. */
  onClaim: () => void;
}

/**
 * Also the height in the row's own style, so a list that reckons with this value agrees with what
 * is drawn.
 */
export const COMMUNITY_ROW = scaleSize(274);

/** A community in the lists of its experts. */
export function CommunityRow({ item, isMine = false, onClaim }: Props) {
  // Missing places become empty strings, so the text never reads "undefined"; the hyphen between
  // them stays even when both are missing.
  const { id, name, firstImg, county = '', tradeName = '', whether, status } = item;
  const open = () => NavigationService.goPage({ estateId: id, type: 1, estateDetail: item }, 'ExpertVillageDetail');
  // The veil pales a full community, status 3 as number or string, but not one of the user's own.
  return (
    <PressableCard style={styles.row} onPress={open} holdsButton>
      <HousePicture uri={firstImg ?? ''} style={styles.picture} />
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={1}>
          {name}
        </Text>
        <Text style={styles.place} numberOfLines={1}>{`${county}-${tradeName}`}</Text>
        {(isMine || whether) && <Figures item={item} isMine={isMine} />}
      </View>
      <ClaimControl status={isMine ? 1 : status} onPress={onClaim} />
      {!isMine && Number(status) === 3 && <View style={styles.veil} />}
    </PressableCard>
  );
}

/**
 * A price of 0 reads 0 in the general list, but 暂无数据 among the user's own; a missing price reads
 * 暂无数据 in both.
 */
function Figures({ item: { theSale, rentSale, houseAvgPrice }, isMine }: Pick<Props, 'item' | 'isMine'>) {
  // Zero is treated in two ways: for the user's own communities 0 becomes a dash, elsewhere it
  // stays 0. A missing count is a dash in both.
  const countOf = (count?: number) => (isMine ? count || '-' : (count ?? '-'));
  return (
    <>
      <Facts facts={[`在售${countOf(theSale)}套`, `在租${countOf(rentSale)}套`]} />
      {houseAvgPrice ? (
        <Text style={styles.price}>
          {houseAvgPrice}
          <Text style={styles.unit}>元/m²</Text>
        </Text>
      ) : (
        <Text style={styles.noPrice}>{houseAvgPrice === 0 && !isMine ? '0' : '暂无数据'}</Text>
      )}
    </>
  );
}

function ClaimControl({ status, onPress }: { status: ExpertCommunityItem['status']; onPress: () => void }) {
  // A status other than 1, 2 or 3 finds no state. The control is then blank but keeps its width
  // and can still be pressed.
  const state = claimStateOf(status);
  return (
    <Pressable
      style={({ pressed }) => [styles.claim, pressed && styles.pressed]}
      hitSlop={8}
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={state?.isOccupy}
    >
      {state && (
        <>
          <Picture source={state.communityImg} color={state.rowColor} style={styles.mark} />
          <Text style={[styles.claimText, { color: state.rowColor }]}>{state.isOccupy}</Text>
        </>
      )}
    </Pressable>
  );
}

const PICTURE = scaleSize(210);
/**
 * Used for the control's width and, together with INSET, for the veil's right edge: 108 + 24
 * layout units stay uncovered. Changing the width here moves both.
 */
const CLAIM = scaleSize(108);
const INSET = scaleSize(24);

/**
 * The veil lies over the row's content, so pointerEvents none is needed for presses to reach the
 * row beneath.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(24),
    height: COMMUNITY_ROW,
    paddingHorizontal: INSET,
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: '#FFFFFF',
  },
  picture: { width: PICTURE, height: PICTURE },
  texts: { flex: 1, gap: scaleSize(12) },
  name: { fontSize: setSpText(32), fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  place: { fontSize: setSpText(26), color: TEXT_COLOR.T_999 },
  price: { fontSize: setSpText(36), fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TEXT_PRICE_COLOR },
  unit: { fontSize: setSpText(24), fontWeight: 'normal' },
  noPrice: { fontSize: setSpText(24), color: TEXT_COLOR.T_999 },
  claim: { width: CLAIM, alignItems: 'center', gap: scaleSize(10) },
  pressed: { opacity: 0.6 },
  mark: { width: scaleSize(48), height: scaleSize(48) },
  claimText: { fontSize: setSpText(24) },
  veil: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    right: CLAIM + INSET,
    backgroundColor: 'rgba(255,255,255,0.6)',
    pointerEvents: 'none',
  },
});
