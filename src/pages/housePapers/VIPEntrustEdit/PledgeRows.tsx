/*
 * Draws one block for each payer of the deposit, with the payer and the amount. The rows belong to
 * the parent: each edit builds a new array and hands it to onChange, and without onChange the
 * links, the picker and typing are all off. A payer that one row has taken is no longer offered to
 * the others.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ChoiceRow, NUMBERS, NumberRow } from '@/component/shared/forms/entryRows';
import { FormCard } from '@/component/shared/forms/FormCard';
import { usePickers } from '@/component/shared/pickers/usePickers';
import { nameOf, pledgeTypeEnum } from '@/core/entrustDictionaries';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { Pledge } from '@/services/entrustRecords';

/**
 * A function and not a constant, so each added row is an object of its own.
 */
export const emptyPledge = (): Pledge => ({ pledgeFee: '', pledgeType: undefined });

interface Props {
  pledges: Pledge[];
  /** Absent: the rows are only shown. */
  onChange?: (pledges: Pledge[]) => void;
}

/** Who pays the deposit, and how much of it. */
export function PledgeRows({ pledges, onChange }: Props) {
  const { pick } = usePickers();
  // Copies the row at that place with the new entries laid over it; the other rows are passed on
  // as the same objects.
  const change = (place: number, entries: Partial<Pledge>) =>
    onChange?.(pledges.map((pledge, index) => (index === place ? { ...pledge, ...entries } : pledge)));

  // A row without a payer blocks nothing. A row's own payer isn't offered to it again either: with
  // types A, B and C and rows holding A and B, both rows are offered C.
  const free = pledgeTypeEnum.filter(({ key }) => pledges.every(({ pledgeType }) => pledgeType !== key));
  const choosePayer = async (place: number) => {
    // With each type taken there is nothing to pick, so the picker isn't opened.
    if (!free.length) return;
    const choice = await pick({ title: '选择保证金出款人', data: free.map(({ name }) => name) });
    if (choice) change(place, { pledgeType: free[choice.indexes[0]].key });
  };

  // The last remaining row can't be deleted, and no row can be added once there are as many rows
  // as payer types.
  return (
    <FormCard title="保证金出款">
      {pledges.map(({ pledgeType, pledgeFee }, index) => (
        <View key={index}>
          {onChange && pledges.length > 1 && (
            <Link text="删除" isRed onPress={() => onChange(pledges.filter((_, place) => place !== index))} />
          )}
          <ChoiceRow
            title="出款人"
            placeholder="请选择打款对象"
            value={nameOf(pledgeTypeEnum, pledgeType)}
            onPress={onChange && (() => choosePayer(index))}
          />
          <NumberRow
            title="出款金额"
            placeholder="请输入出款金额"
            pattern={NUMBERS.signedAmount}
            maxLength={50}
            rightText="元"
            editable={Boolean(onChange)}
            value={String(pledgeFee ?? '')}
            onChangeText={(fee) => change(index, { pledgeFee: fee })}
          />
        </View>
      ))}
      {onChange && pledges.length < pledgeTypeEnum.length && (
        <Link text="添加出款人" onPress={() => onChange([...pledges, emptyPledge()])} />
      )}
    </FormCard>
  );
}

const Link = ({ text, isRed, onPress }: { text: string; isRed?: boolean; onPress: () => void }) => (
  <Pressable onPress={onPress} style={styles.link} accessibilityRole="button">
    <Text style={[styles.text, isRed && styles.red]}>{text}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-end', paddingVertical: scaleSize(20), paddingLeft: scaleSize(40) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.THEME },
  red: { color: TEXT_COLOR.TEXT_RED_VI_COLOR },
});
