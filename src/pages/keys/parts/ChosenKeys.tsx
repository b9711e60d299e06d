import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { PQModalBox } from '@/component/PQComponent/PQModalBox';
import { UnreadBadge } from '@/component/shared/details/UnreadBadge';
import { ChosenMark } from '@/component/shared/forms/ChosenMark';
import { pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import type { KeyRecord } from '@/services/keyService';
import { isAmong, useKeyChoice } from './useKeyChoice';

interface Props {
  chosen: KeyRecord[];
  onChange: (chosen: KeyRecord[]) => void;
}

const countText = (count: number) => `已选择${count}把钥匙`;

/** How many keys are chosen, at the left of the bottom bar; a tap shows which, to take some out again. */
export function ChosenKeys({ chosen, onChange }: Props) {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <>
      <Pressable style={styles.count} onPress={() => setOpen(chosen.length > 0)} accessibilityRole="button">
        <Text style={styles.text}>{countText(chosen.length)}</Text>
        {chosen.length > 0 && <UnreadBadge value={chosen.length} />}
      </Pressable>
      <PQModalBox
        isOpen={isOpen}
        onClosed={close}
        coverScreen
        position="bottom"
        entry="bottom"
        animationDuration={200}
        style={{ height: HEAD + ROW * chosen.length }}
        contentView={
          <WorkingCopy
            keys={chosen}
            onCancel={close}
            onConfirm={(picked) => {
              onChange(picked);
              close();
            }}
          />
        }
      />
    </>
  );
}

interface WorkingCopyProps {
  keys: KeyRecord[];
  onCancel: () => void;
  onConfirm: (picked: KeyRecord[]) => void;
}

/** Lives as long as the sheet is open, and leaves the choice alone until it is confirmed. */
function WorkingCopy({ keys: given, onCancel, onConfirm }: WorkingCopyProps) {
  const [keys] = useState(given);
  const { selectArray: selectModalArray, selectItemFun: selectModalItem } = useKeyChoice(given);
  return (
    <>
      <View style={styles.head}>
        <HeadButton text="取消" onPress={onCancel} />
        <Text style={styles.title}>{countText(selectModalArray.length)}</Text>
        <HeadButton text="确定" onPress={() => onConfirm(selectModalArray)} />
      </View>
      {keys.map((key) => (
        <Pressable
          key={key.id}
          style={styles.row}
          onPress={() => selectModalItem(key)}
          role="checkbox"
          aria-checked={isAmong(selectModalArray, key)}
        >
          <Text style={styles.name} numberOfLines={1}>
            {key.estateName}
          </Text>
          <ChosenMark isChosen={isAmong(selectModalArray, key)} />
        </Pressable>
      ))}
    </>
  );
}

const HeadButton = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable style={styles.headButton} onPress={onPress} accessibilityRole="button">
    <Text style={styles.headText}>{text}</Text>
  </Pressable>
);

const HEAD = scaleSize(80);
const ROW = scaleSize(90);

const styles = StyleSheet.create({
  count: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: scaleSize(8), height: scaleSize(88) },
  text: { fontSize: setSpText(28), color: TEXT_COLOR.TITLE },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: HEAD,
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  title: { fontSize: setSpText(30), fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  headButton: { height: '100%', justifyContent: 'center', paddingHorizontal: scaleSize(32) },
  headText: { fontSize: setSpText(28), color: TEXT_COLOR.THEME },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: ROW,
    paddingHorizontal: scaleSize(32),
  },
  name: { flex: 1, fontSize: setSpText(28), color: TEXT_COLOR.TITLE },
});
