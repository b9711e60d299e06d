/*
 * Shows a sheet in which several taxes can be ticked, and reports them together on confirmation.
 * Taxes keeps a draft of its own, so ticks reach the caller through onConfirm alone and closing
 * the sheet drops them. The key made from isOpen mounts Taxes anew at each opening, which starts
 * the draft from value again.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { OptionRow } from '@/component/shared/forms/OptionRow';
import { TitledSheet } from '@/component/shared/overlays/TitledSheet';
import { surveyTaxes } from '@/component/shared/papers/surveyPickerEnum';
import { scaleSize } from '@/core/metrics';
import { toggled } from '@/core/utils/toggled';

interface Props {
  isOpen: boolean;
  /** The ids of the chosen ones, in the order of choosing. */
  value: readonly string[];
  onConfirm: (ids: string[]) => void;
  onClose: () => void;
}

/** Which taxes the sale of the house brings. */
export const TaxSheet = ({ isOpen, value, onConfirm, onClose }: Props) => (
  <TitledSheet isOpen={isOpen} title="税费种类" onClose={onClose}>
    <Taxes key={String(isOpen)} value={value} onConfirm={onConfirm} />
  </TitledSheet>
);

function Taxes({ value, onConfirm }: Pick<Props, 'value' | 'onConfirm'>) {
  const [chosen, choose] = useState([...value]);
  return (
    <>
      {surveyTaxes.map((name, index) => {
        // Ids count from 1 by position in surveyTaxes: the first tax is '1'. Reordering that list
        // would change what stored ids mean.
        const id = String(index + 1);
        return (
          <OptionRow key={id} text={name} isChosen={chosen.includes(id)} onPress={() => choose(toggled(chosen, id))} />
        );
      })}
      <Button type="primary" text="确定" onPress={() => onConfirm(chosen)} style={styles.confirm} />
    </>
  );
}

const styles = StyleSheet.create({
  confirm: { width: 'auto', marginTop: scaleSize(24), marginHorizontal: scaleSize(32) },
});
