/*
 * Asks for one status out of a list, in a dialog with cancel and confirm. The choice is held by
 * the owner: a press reports a place, and the mark moves when a new selectStatusIndex comes back.
 * Places count from 0 and codes from 1, so the owner has to add 1 between the two.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import { OverlayPortal } from '@/component/PQComponent/overlay/OverlayPortal';
import { QuestionBox } from '@/component/PQComponent/overlay/QuestionBox';
import { ChosenMark } from '@/component/shared/forms/ChosenMark';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { useBackKey } from '@/device/useBackKey';

interface Props {
  showHouseStatusDialog: boolean;
  /** In the order of their codes, which count from 1. */
  changeHouseStatus: readonly string[];
  /** The code chosen; 0 for none. */
  selectStatusIndex: number;
  /** Hands over the place, which counts from 0. */
  selectStatus: (place: number) => void;
  /**
   * Called by 取消, by a press outside and by the back key.
   */
  clickClose: () => void;
  clickRightBtn: () => void;
}

/** Asks for a house's new status. */
export const HouseStatusModal = ({ showHouseStatusDialog, ...choice }: Props) =>
  showHouseStatusDialog && (
    <OverlayPortal>
      <StatusBox {...choice} />
    </OverlayPortal>
  );

/**
 * A component of its own so that the back key is listened to only while the dialog is mounted;
 * HouseStatusModal itself uses no hook.
 */
function StatusBox(choice: Omit<Props, 'showHouseStatusDialog'>) {
  const { changeHouseStatus, selectStatusIndex, selectStatus, clickClose, clickRightBtn } = choice;
  // In React Native's terms true means the key was dealt with, so the page behind doesn't go back
  // as well.
  useBackKey(() => {
    clickClose();
    return true;
  });
  // Only the colour follows from the code; a press on 确定 calls clickRightBtn whatever the code is.
  const confirmColor = selectStatusIndex > 0 ? TEXT_COLOR.THEME : TEXT_COLOR.T_CCC;
  return (
    <QuestionBox
      fades
      veil="rgba(0,0,0,0.5)"
      onPressOutside={clickClose}
      style={styles.box}
      answerHeight={scaleSize(96)}
      answers={[
        { text: '取消', textStyle: styles.cancel, onPress: clickClose },
        { text: '确定', textStyle: [styles.confirm, { color: confirmColor }], onPress: clickRightBtn },
      ]}
    >
      <Text style={styles.title} numberOfLines={1}>
        房源状态
      </Text>
      {changeHouseStatus.map((name, place) => {
        // With code 2 the entry at place 1 is marked, as 1 + 1 = 2. Code 0 marks none, because the
        // smallest sum is 1.
        const isChosen = place + 1 === selectStatusIndex;
        return (
          <Pressable
            key={name}
            style={[styles.status, isChosen && styles.chosen]}
            onPress={() => selectStatus(place)}
            accessibilityRole="radio"
            aria-checked={isChosen}
          >
            <ChosenMark isChosen={isChosen} />
            <Text style={[styles.name, isChosen && styles.chosenName]}>{name}</Text>
          </Pressable>
        );
      })}
    </QuestionBox>
  );
}

/**
 * The confirm style names no colour, since that is added at each render. Every status has a border
 * from the start, so choosing one changes just its colour and moves nothing.
 */
const styles = StyleSheet.create({
  box: { width: scaleSize(580), borderRadius: scaleSize(16) },
  title: {
    paddingVertical: scaleSize(40),
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_18_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
  },
  status: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(20),
    minHeight: scaleSize(88),
    marginHorizontal: scaleSize(40),
    marginBottom: scaleSize(24),
    paddingHorizontal: scaleSize(24),
    borderWidth: pixelRatio(2),
    borderRadius: scaleSize(8),
    borderColor: '#DDDDDD',
  },
  chosen: { borderColor: '#337DE0' },
  name: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
  chosenName: { color: TEXT_COLOR.THEME },
  cancel: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: TEXT_COLOR.T_999 },
  confirm: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT },
});
