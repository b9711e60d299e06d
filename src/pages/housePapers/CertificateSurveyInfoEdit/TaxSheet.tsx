import X from 'lucide-react-native/icons/x';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/component/PQComponent/Button';
import { PQModalBox } from '@/component/PQComponent/PQModalBox';
import { ChosenMark } from '@/component/shared/forms/ChosenMark';
import { surveyTaxes } from '@/component/shared/papers/surveyPickerEnum';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props {
  isOpen: boolean;
  /** The ids of the chosen ones, in the order of choosing. */
  value: readonly string[];
  onConfirm: (ids: string[]) => void;
  onClose: () => void;
}

/** Which taxes the sale of the house brings. */
export const TaxSheet = ({ isOpen, value, onConfirm, onClose }: Props) => (
  <PQModalBox
    isOpen={isOpen}
    onClosed={onClose}
    position="bottom"
    entry="bottom"
    coverScreen
    contentView={<Taxes key={String(isOpen)} value={value} onConfirm={onConfirm} onClose={onClose} />}
  />
);

function Taxes({ value, onConfirm, onClose }: Omit<Props, 'isOpen'>) {
  const [chosen, choose] = useState([...value]);
  const { bottom } = useSafeAreaInsets();
  const toggle = (id: string) => choose(chosen.includes(id) ? chosen.filter((one) => one !== id) : [...chosen, id]);

  return (
    <View style={[styles.sheet, { paddingBottom: bottom + scaleSize(24) }]}>
      <View style={styles.top}>
        <Text style={styles.title}>税费种类</Text>
        <Pressable onPress={onClose} hitSlop={12} accessibilityRole="button" accessibilityLabel="关闭">
          <X size={scaleSize(40)} color={TEXT_COLOR.T_999} />
        </Pressable>
      </View>
      {surveyTaxes.map((name, index) => {
        const id = String(index + 1);
        return (
          <Pressable
            key={id}
            style={styles.row}
            onPress={() => toggle(id)}
            accessibilityRole="checkbox"
            aria-checked={chosen.includes(id)}
          >
            <Text style={styles.name}>{name}</Text>
            <ChosenMark isChosen={chosen.includes(id)} />
          </Pressable>
        );
      })}
      <Button type="primary" text="确定" onPress={() => onConfirm(chosen)} style={styles.confirm} />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: {
    paddingHorizontal: scaleSize(32),
    borderTopLeftRadius: scaleSize(24),
    borderTopRightRadius: scaleSize(24),
    backgroundColor: '#FFFFFF',
  },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: scaleSize(104) },
  title: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: scaleSize(92) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
  confirm: { width: 'auto', marginTop: scaleSize(24), borderRadius: scaleSize(16) },
});
