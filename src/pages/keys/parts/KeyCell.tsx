/*
 * Draws one key as a card: the house on top, then the loan line or a narrow gap, then the holder
 * of the key with his phone. The card has a fixed height from keyCellHeight, which KeyList also
 * gives its list as the row height, so layout and function must change together. Whether isChosen
 * is given sets the mode: without it the card offers its actions, with it a tap picks the key and
 * the actions are gone.
 */
import HouseIcon from 'lucide-react-native/icons/house';
import KeyRound from 'lucide-react-native/icons/key-round';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { CopyButton } from '@/component/shared/contact/CopyButton';
import { PersonLine } from '@/component/shared/contact/PersonLine';
import { ChosenMark } from '@/component/shared/forms/ChosenMark';
import { Chip, Facts, PriceLine } from '@/component/shared/houseCards/cardParts';
import { HousePicture } from '@/component/shared/houseCards/HousePicture';
import { config } from '@/core/config';
import { KEY_STATUS } from '@/core/keyStatus';
import { pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, LINE_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import type { KeyRecord } from '@/services/keyService';

interface Props {
  record: KeyRecord;
  unit: string;
  /** Several keys are being chosen: whether this one is among them. */
  isChosen?: boolean;
  /**
   * Matters only while keys are being chosen; otherwise the card is disabled and the mark isn't
   * drawn.
   */
  onChoose: () => void;
  /** Since when it has been out, and from which store. */
  showsLoan?: boolean;
  /** What can be done with this key alone. */
  children?: ReactNode;
}

export function KeyCell({ record, unit, isChosen, onChoose, showsLoan = false, children }: Props) {
  // Without a borrowTime the loan line keeps its height and holds just the actions, so the row
  // height still fits.
  const { estateName, houseCode, status, borrowTime } = record;
  // False means a key that isn't chosen yet, so the test is for undefined; a plain truth test
  // would take the mark away from unchosen keys.
  const isChoosing = isChosen !== undefined;
  // Placed in one of two spots: at the end of the loan line, or in the gap that replaces it. There
  // besidePrice lifts it out of the flow, 22 above the bottom of a gap only 24 high, so the
  // buttons reach up beside the price. While choosing, the view stays but is empty.
  const actions = <View style={[styles.actions, !showsLoan && styles.besidePrice]}>{!isChoosing && children}</View>;
  // GAP is taken off because the cell's top margin adds it again. In design units that is 440 + 20
  // = 460 with the loan line and 376 + 20 = 396 without it, just what keyCellHeight promises the
  // list.
  return (
    <View style={[styles.cell, { height: keyCellHeight(showsLoan) - GAP }]}>
      <PressableCard holdsButton style={styles.house} disabled={!isChoosing} onPress={onChoose}>
        {isChoosing && (
          <Pressable role="checkbox" aria-checked={isChosen} aria-label={`选择${houseCode}`} onPress={onChoose}>
            <ChosenMark isChosen={isChosen} />
          </Pressable>
        )}
        <HousePicture uri={record.imgUrl && record.imgUrl + config.IMAGE_SMALL} style={styles.picture} />
        <View style={styles.texts}>
          <Text style={styles.name} numberOfLines={1}>
            {estateName}
          </Text>
          <View style={styles.line}>
            <HouseIcon size={ICON} color={TEXT_COLOR.T_999} strokeWidth={1.75} />
            <Text style={styles.code}>{houseCode}</Text>
            <CopyButton text={houseCode} />
          </View>
          <Facts
            style={status === KEY_STATUS.returned && styles.returned}
            facts={[
              `${record.houseTypeRooms}室${record.houseTypeParlor}厅${record.houseTypeBathroom}卫${record.houseTypeKitchen}厨`,
              `${record.area}m²`,
            ]}
          />
          <View style={styles.line}>
            <PriceLine amount={record.salePrice} unit={unit} />
            {status === KEY_STATUS.waiting && (
              <Chip
                text="已归还待确认"
                color={TEXT_COLOR.TEXT_ORANGE_COLOR}
                background={BACKGROUND_COLOR.BACKGROUND_ORANGE_V_COLOR}
              />
            )}
          </View>
        </View>
      </PressableCard>
      {showsLoan ? (
        <View style={[styles.line, styles.loan]}>
          {Boolean(borrowTime) && (
            <>
              <KeyRound size={ICON} color={TEXT_COLOR.T_999} strokeWidth={1.75} />
              <Text style={styles.loanText} numberOfLines={1}>
                {borrowTime} 从【{record.storeName}】领用
              </Text>
            </>
          )}
          {actions}
        </View>
      ) : (
        <View style={styles.gap}>{actions}</View>
      )}
      <PersonLine
        style={styles.owner}
        photo={record.keyOwnerUrl}
        name={`钥匙人：${record.keyOwner}`}
        detail={[record.keyOwnerStore, record.storeGroupName].filter(Boolean).join('-')}
        phone={record.keyOwnerPhone}
        question={{ confirmText: '确认', needsDialler: true }}
      />
    </View>
  );
}

/** Without the line of the loan the button stands beside the price. */
export const keyCellHeight = (showsLoan: boolean) => scaleSize(showsLoan ? 460 : 396);

const ICON = scaleSize(28);
/**
 * The styles below read GAP while the module loads, so it has to be declared before them; KeyCell
 * reads it only on rendering and can stand above.
 */
const GAP = scaleSize(20);

/**
 * The owner line takes what the fixed heights leave. With the loan line that is 440 - 24 padding -
 * 210 house - 92 loan = 114, without it 376 - 24 - 210 - 24 gap = 118. Raising a height here
 * squeezes the owner line unless keyCellHeight grows as well.
 */
const styles = StyleSheet.create({
  cell: {
    marginTop: GAP,
    paddingHorizontal: scaleSize(24),
    paddingTop: scaleSize(24),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  house: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(20) },
  picture: { width: scaleSize(210), height: scaleSize(210) },
  texts: { flex: 1, height: scaleSize(210), justifyContent: 'space-between' },
  name: { fontSize: setSpText(32), lineHeight: scaleSize(44), fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(10) },
  code: { fontSize: setSpText(26), color: TEXT_COLOR.T_666 },
  returned: { color: '#cccccc' },
  loan: { height: scaleSize(92) },
  gap: { height: scaleSize(24) },
  loanText: { flexShrink: 1, fontSize: setSpText(22), color: TEXT_COLOR.T_999 },
  actions: { flexGrow: 1, flexDirection: 'row', justifyContent: 'flex-end', gap: scaleSize(16) },
  besidePrice: { position: 'absolute', right: 0, bottom: scaleSize(22) },
  owner: { flex: 1, borderTopWidth: pixelRatio(1), borderColor: LINE_COLOR.LINE_EEEEEE },
});
