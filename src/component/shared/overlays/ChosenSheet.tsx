import { Fragment, type ReactElement, type ReactNode, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { toggled } from '@/core/utils/toggled';
import { BottomSheet } from './BottomSheet';

interface Choice<T> {
  /** What was chosen from a list. */
  chosen: readonly T[];
  title: (count: number) => string;
  confirmText?: string;
  renderRow: (row: T, isChosen: boolean, toggle: () => void) => ReactElement;
  onConfirm: (chosen: T[]) => void;
  onClose: () => void;
  /** Stands above the rows. */
  children?: ReactNode;
}

interface Props<T> extends Choice<T> {
  isOpen: boolean;
  /** As high as its rows when absent. */
  height?: number;
}

/** Shows together what was chosen from a list, to take some of it off again; that counts once it is confirmed. */
export const ChosenSheet = <T,>({ isOpen, height, ...choice }: Props<T>) => (
  <BottomSheet isOpen={isOpen} onClosed={choice.onClose} style={{ height }}>
    <WorkingCopy {...choice} />
  </BottomSheet>
);

/** Lives as long as the sheet is open: what was not confirmed is forgotten with it. */
function WorkingCopy<T>({ chosen, title, confirmText = '确定', renderRow, onConfirm, onClose, children }: Choice<T>) {
  const { bottom } = useSafeAreaInsets();
  const [rows] = useState(chosen);
  const [selectModalArray, setSelectModalArray] = useState([...chosen]);
  const selectModalItem = (row: T) => setSelectModalArray((kept) => toggled(kept, row));
  const confirm = () => {
    onConfirm(selectModalArray);
    onClose();
  };

  return (
    <>
      <View style={styles.head}>
        <Pressable style={styles.answer} onPress={onClose} accessibilityRole="button">
          <Text style={styles.cancel}>取消</Text>
        </Pressable>
        <Text style={styles.title}>{title(selectModalArray.length)}</Text>
        <Pressable style={styles.answer} onPress={confirm} accessibilityRole="button">
          <Text style={styles.confirm}>{confirmText}</Text>
        </Pressable>
      </View>
      <ScrollView contentContainerStyle={{ paddingBottom: bottom }}>
        {children}
        {rows.map((row, position) => (
          <Fragment key={position}>
            {renderRow(row, selectModalArray.includes(row), () => selectModalItem(row))}
          </Fragment>
        ))}
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: scaleSize(80),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  title: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  answer: { height: '100%', justifyContent: 'center', paddingHorizontal: scaleSize(32) },
  cancel: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.T_999 },
  confirm: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.THEME },
});
