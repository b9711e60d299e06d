/*
 * Draws one store as a card with its address, its manager and its counts, and opens the store's
 * page when pressed. The height is fixed and exported together with the gap, because the list is
 * told the row's height and does not take it from the contents. The card is told when it holds a
 * call button of its own, which is the case once the manager has a phone number.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, Text } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { FactList } from '@/component/shared/details/FactRow';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { OperationStoreRow } from '@/services/operationsRecords';
import { fullNameOf } from '../parts/AgentStoreHeader';
import { CallPhoneButton } from '../parts/CallPhoneButton';
import { CountGrid } from '../parts/CountGrid';
import { LabelValueRow } from '../parts/LabelValueRow';

/** Where a store is, who leads it and what it has brought; it opens its agents. */
export const StoreRow = ({ store }: { store: OperationStoreRow }) => (
  <PressableCard
    holdsButton={Boolean(store.managerPhone)}
    style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    onPress={() => NavigationService.goPage({ item: store }, 'SingleStoreDetails')}
  >
    <LinearGradient colors={[BACKGROUND_COLOR.BACKGROUND_BLUE_I_COLOR, '#FFFFFF']} style={styles.ground} />
    <Text style={styles.name} numberOfLines={1}>
      {fullNameOf(store)}
    </Text>
    <FactList>
      <LabelValueRow title="区域商圈" content={store.storeDistrictName} />
      <LabelValueRow title="门店地址" content={store.storeAddress} />
      <LabelValueRow
        title="负责人"
        content={store.managerName}
        rightView={store.managerPhone && <CallPhoneButton cellPhone={store.managerPhone} />}
        contain={styles.last}
      />
    </FactList>
    <CountGrid counts={store} />
  </PressableCard>
);

/**
 * Goes into both the exported row height and the card's margin, so the two agree.
 */
const GAP = scaleSize(20);

/** With the gap above it. */
export const STORE_ROW = scaleSize(458) + GAP;

/**
 * The card takes the row height less the gap, which is `scaleSize(458)`. Whatever outgrows that is
 * cut off by `overflow`, so another line of text needs a larger `STORE_ROW`. The gradient is
 * positioned absolutely and takes up no room.
 */
const styles = StyleSheet.create({
  card: {
    height: STORE_ROW - GAP,
    marginTop: GAP,
    marginHorizontal: scaleSize(24),
    paddingTop: scaleSize(24),
    paddingHorizontal: scaleSize(28),
    borderRadius: scaleSize(20),
    overflow: 'hidden',
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  pressed: { opacity: 0.8 },
  ground: { position: 'absolute', top: 0, left: 0, right: 0, height: scaleSize(150) },
  name: {
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    lineHeight: scaleSize(44),
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
  },
  last: { marginBottom: scaleSize(20) },
});
