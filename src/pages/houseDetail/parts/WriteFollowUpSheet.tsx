/*
 * Shows a bottom sheet in which a follow-up note is typed or started from a template. The
 * templates are loaded for the kind of house, those without fields are dropped, and choosing one
 * fills the text with its field names. The text lives in the inner component and leaves it through
 * onSave; closing is left to the caller.
 */
import Send from 'lucide-react-native/icons/send';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Button, Line, TextArea } from '@/component/PQComponent';
import { BottomSheet } from '@/component/shared/overlays/BottomSheet';
import { useBusy } from '@/core/hooks/useBusy';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize, windowSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { houseApi } from '@/services/houseService';
import { TemplateChips } from './TemplateChips';
import { fieldsOf } from './templateFields';

interface SheetProps {
  /** 1 for a house for sale, 2 for one for rent. */
  kindNumber: 1 | 2;
  /** Says itself what is wrong with the text. */
  onSave: (text: string) => Promise<unknown>;
  /**
   * Called by the cancel button and also handed to the sheet as its onClosed, so it should bear
   * being called more than once.
   */
  onClose: () => void;
}

/** A note written in passing; it closes by its own buttons alone. */
export const WriteFollowUpSheet = ({ isOpen, ...sheet }: SheetProps & { isOpen: boolean }) => (
  <BottomSheet
    isOpen={isOpen}
    onClosed={sheet.onClose}
    backdropPressToClose={false}
    onRequestClose={() => undefined}
    animationDuration={0}
    style={{ minHeight: windowSize().height / 2 }}
  >
    <Note {...sheet} />
  </BottomSheet>
);

function Note({ kindNumber, onSave, onClose }: SheetProps) {
  const { data: templates = [] } = useLoad(() => houseApi.getFollowUp(kindNumber), []);
  const [text, setText] = useState('');
  // The save runs through run, and busy disables the submit button. A rejection ends in an empty
  // catch, because onSave reports the trouble itself; nothing here closes the sheet after a save.
  const [busy, run] = useBusy();
  // The chips and outline share this filtered list, since the place a chip reports is an index
  // into it.
  const withFields = templates.filter((template) => fieldsOf(template).length > 0);

  // Replaces whatever was typed before. Fields named 客户 with the text 满意 and 价格 without one become
  // the two lines 客户：满意 and 价格：.
  const outline = (place: number) =>
    setText(
      fieldsOf(withFields[place])
        .map(({ name = '', text: preset = '' }) => `${name}：${preset}`)
        .join('\n'),
    );

  return (
    <View style={styles.note}>
      <Text style={styles.title} accessibilityRole="header">
        写跟进
      </Text>
      <Line />
      <TemplateChips templates={withFields} onChoose={outline} />
      <TextArea
        value={text}
        onChangeText={setText}
        maxLength={200}
        placeholder="请输入跟进内容"
        border={false}
        textAreaViewStyle={styles.text}
      />
      <View style={styles.bar}>
        <Button text="取消" onPress={onClose} style={styles.button} />
        <Button
          text="提交"
          type="primary"
          icon={Send}
          disabled={busy}
          onPress={() => void run(() => onSave(text)).catch(() => undefined)}
          style={styles.button}
        />
      </View>
    </View>
  );
}

/**
 * The note fills the sheet, which lets the automatic top margin push the buttons down to its lower
 * edge.
 */
const styles = StyleSheet.create({
  note: { flex: 1, paddingHorizontal: scaleSize(32), paddingBottom: scaleSize(32), gap: scaleSize(12) },
  title: {
    lineHeight: scaleSize(96),
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
  },
  text: { minHeight: scaleSize(264) },
  bar: { flexDirection: 'row', gap: scaleSize(20), marginTop: 'auto' },
  button: { flex: 1 },
});
