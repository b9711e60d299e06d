import { useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { ChosenMark } from '@/component/shared/forms/ChosenMark';
import { TitledSheet } from '@/component/shared/overlays/TitledSheet';
import { surveyTaxes } from '@/component/shared/papers/surveyPickerEnum';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props {
  isOpen: boolean;
  /** The ids of the chosen ones, in the order of choosing. */
  value: readonly string[];
  onConfirm: (ids: string[]) => void;
  onClose: () => void;
}

/** Which taxes the sale of the house brings. */
export const TaxSheet = ({ isOpen, value, onConfirm, onClose }: Props) => (
  <TitledSheet isOpen={isOpen} title="税费种类" onClose={onClose} style={styles.sheet}>
    <Taxes key={String(isOpen)} value={value} onConfirm={onConfirm} />
  </TitledSheet>
);

function Taxes({ value, onConfirm }: Pick<Props, 'value' | 'onConfirm'>) {
  const [chosen, choose] = useState([...value]);
  const toggle = (id: string) => choose(chosen.includes(id) ? chosen.filter((one) => one !== id) : [...chosen, id]);

  return (
    <>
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
    </>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: scaleSize(32) },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: scaleSize(92) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
  confirm: { width: 'auto', marginTop: scaleSize(24), borderRadius: scaleSize(16) },
});
