/*
 * Shows a number either as plain text with a pencil or as a field with a cancel button. The parent
 * owns both the number and the mode, so typing, editing and cancelling are only reported upwards.
 * The one thing remembered here is whether the pencil was pressed.
 */
import SquarePen from 'lucide-react-native/icons/square-pen';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Field } from '@/component/PQComponent/Field';
import { IconButton } from '@/component/PQComponent/IconButton';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props {
  /**
   * In the field this is the text being typed; the parent must put the former number back on
   * cancel, or the plain row would show the unfinished text.
   */
  dyAccount: string;
  isEdit: boolean;
  onChange: (number: string) => void;
  onEdit: () => void;
  onCancel: () => void;
}

/**
 * Limits what can be typed into the field; a number handed in by the parent is not cut.
 */
const LONGEST = 32;

/** The user's Douyin number, and the way to change it. */
export function NumberRow({ dyAccount, isEdit, onChange, onEdit, onCancel }: Props) {
  /** Who opens the page without a number finds the field, but no keyboard. */
  const [isAskedFor, setAskedFor] = useState(false);
  // The flag is set in the same press that asks for the field, so the field appears with autoFocus
  // already on. It is not reset, and later openings by the pencil focus as well.
  const edit = () => {
    setAskedFor(true);
    onEdit();
  };
  return (
    <View style={styles.row}>
      {isEdit ? (
        <>
          <Field
            title="抖音号"
            required
            placeholder="请输入您的抖音号"
            maxLength={LONGEST}
            value={dyAccount}
            onChangeText={onChange}
            autoFocus={isAskedFor}
            border={false}
            style={styles.field}
          />
          <Pressable style={styles.cancel} onPress={onCancel} accessibilityRole="button">
            <Text style={styles.cancelText}>取消</Text>
          </Pressable>
        </>
      ) : (
        <>
          <Text style={styles.name}>抖音号:</Text>
          <Text style={styles.number} numberOfLines={1}>
            {dyAccount}
          </Text>
          <IconButton icon={SquarePen} label="修改抖音号" size={36} onPress={edit} />
        </>
      )}
    </View>
  );
}

/**
 * The row has a least height, so it does not shrink when the field gives way to plain text. The
 * number may shrink, which keeps the pencil in view beside a long one.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(12),
    minHeight: scaleSize(100),
    paddingHorizontal: scaleSize(32),
    backgroundColor: '#FFFFFF',
  },
  field: { flex: 1 },
  cancel: { paddingVertical: scaleSize(12), paddingLeft: scaleSize(12) },
  cancelText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_666 },
  name: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_666 },
  number: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
});
