import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { PQModalBox } from '@/component/PQComponent/PQModalBox';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { ChosenMark } from '@/component/shared/forms/ChosenMark';
import { usePending } from '@/core/hooks/usePending';
import { scaleSize, windowSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { TakeLookBonusItem } from '@/services/takeLookBonusService';
import { NO_VALUE } from '../parts/moneyFormat';
import { isAmong, selectItemFun } from './selection';

interface Props {
  isOpen: boolean;
  chosen: readonly TakeLookBonusItem[];
  onConfirm: (chosen: readonly TakeLookBonusItem[]) => void;
  onClose: () => void;
}

/** The chosen take-looks by name, also those that the list does not show now; what is freed here counts from "确定" on. */
export function ChosenTakeLooks({ isOpen, chosen, onConfirm, onClose }: Props) {
  const [selectModalArray, setSelectModalArray] = usePending(isOpen, chosen);
  const confirm = () => {
    onConfirm(selectModalArray);
    onClose();
  };

  return (
    <PQModalBox
      isOpen={isOpen}
      onClosed={onClose}
      position="bottom"
      entry="bottom"
      coverScreen
      animationDuration={200}
      style={[styles.sheet, { height: windowSize().height / 2 }]}
      contentView={
        <>
          <View style={styles.bar}>
            <BarButton text="取消" onPress={onClose} />
            <Text style={styles.title}>带看明细</Text>
            <BarButton text="确定" onPress={confirm} isMain />
          </View>
          <ScrollView>
            {chosen.map((row) => (
              <ChosenRow
                key={row.takeLookId}
                row={row}
                isChosen={isAmong(selectModalArray, row)}
                onPress={() => setSelectModalArray(selectItemFun(selectModalArray, row))}
              />
            ))}
          </ScrollView>
        </>
      }
    />
  );
}

const BarButton = ({ text, onPress, isMain = false }: { text: string; onPress: () => void; isMain?: boolean }) => (
  <Pressable style={styles.barButton} onPress={onPress} accessibilityRole="button">
    <Text style={[styles.barText, isMain && styles.mainText]}>{text}</Text>
  </Pressable>
);

const ChosenRow = ({ row, isChosen, onPress }: { row: TakeLookBonusItem; isChosen: boolean; onPress: () => void }) => (
  <Pressable onPress={onPress} role="checkbox" aria-checked={isChosen}>
    <DividerLine type={1} />
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={1}>
          {row.newHouseName}
        </Text>
        <Text style={styles.number}>{row.reportNum || NO_VALUE}</Text>
      </View>
      <ChosenMark isChosen={isChosen} />
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: scaleSize(20), borderTopRightRadius: scaleSize(20), overflow: 'hidden' },
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  barButton: { padding: scaleSize(32) },
  barText: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.T_666 },
  mainText: { color: TEXT_COLOR.THEME },
  title: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: scaleSize(32), paddingVertical: scaleSize(20) },
  texts: { flex: 1, gap: scaleSize(8) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
  number: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_999 },
});
