import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { CheckBox } from '@/component/PQComponent/CheckBox';
import { PQModalBox } from '@/component/PQComponent/PQModalBox';
import type { FilterPanelProps } from '@/component/shared/filters/FilterBar';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { statusOptions } from '../parts/surveyTypes';

interface Choice {
  value: readonly number[];
  onConfirm: (statuses: readonly number[]) => void;
}

/** The states of an order, several at a time, on a sheet at the bottom. */
export const StatusSheet = ({ isOpen, onClose, value, onConfirm }: Choice & FilterPanelProps) => (
  <PQModalBox
    isOpen={isOpen}
    onClosed={onClose}
    coverScreen
    position="bottom"
    entry="bottom"
    animationDuration={200}
    swipeToClose={false}
    style={styles.sheet}
    contentView={
      <PendingStatuses
        value={value}
        onConfirm={(statuses) => {
          onConfirm(statuses);
          onClose();
        }}
      />
    }
  />
);

/** Lives as long as the sheet is open: what was not confirmed is forgotten with it. */
function PendingStatuses({ value, onConfirm }: Choice) {
  const [pending, setPending] = useState(value);
  return (
    <>
      <View style={styles.head}>
        <HeadButton text="重置" color={TEXT_COLOR.T_999} onPress={() => setPending([])} />
        <HeadButton text="完成" color={TEXT_COLOR.THEME} onPress={() => onConfirm(pending)} />
      </View>
      <CheckBox<{ label: string; value: number }, number>
        multiple
        type="list"
        listData={statusOptions()}
        value={pending}
        hasControlled
        handleChange={setPending}
        style={styles.options}
      />
    </>
  );
}

const HeadButton = ({ text, color, onPress }: { text: string; color: string; onPress: () => void }) => (
  <Pressable style={styles.button} onPress={onPress} accessibilityRole="button">
    <Text style={[styles.text, { color }]}>{text}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  sheet: { height: scaleSize(560) },
  head: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    height: scaleSize(88),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  button: { justifyContent: 'center', paddingHorizontal: scaleSize(32) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE },
  options: { flex: 1, paddingHorizontal: scaleSize(32) },
});
