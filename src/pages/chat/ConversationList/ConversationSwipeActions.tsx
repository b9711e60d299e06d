/*
 * Draws two buttons side by side, one that pins or unpins and one that deletes, and leaves the
 * work to the callbacks it is given.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { CONVERSATION_HEIGHT } from './ConversationCell';

interface Props {
  isPinned: boolean;
  changeTopStatus: () => void;
  /**
   * Runs on the press itself; a question beforehand has to come from whoever passes it.
   */
  deleteConversation: () => void;
}

/** Lies behind a row, at its right end. */
export const ConversationSwipeActions = memo(function ConversationSwipeActions(props: Props) {
  const { isPinned, changeTopStatus, deleteConversation } = props;
  return (
    <View style={styles.actions}>
      <Pressable
        onPress={changeTopStatus}
        role="button"
        style={[styles.action, styles.pin, { width: scaleSize(isPinned ? 176 : 148) }]}
      >
        <Text style={styles.text}>{isPinned ? '取消置顶' : '置顶'}</Text>
      </Pressable>
      <Pressable onPress={deleteConversation} role="button" style={[styles.action, styles.delete]}>
        <Text style={styles.text}>删除</Text>
      </Pressable>
    </View>
  );
});

/**
 * The delete button has `flex: 1` and gets what the pin button leaves of 296: 148 beside the short
 * label, 120 beside the longer one of 176.
 */
const styles = StyleSheet.create({
  actions: { flexDirection: 'row', width: scaleSize(296), height: CONVERSATION_HEIGHT },
  action: { alignItems: 'center', justifyContent: 'center' },
  pin: { backgroundColor: TEXT_COLOR.TEXT_425987_COLOR },
  delete: { flex: 1, backgroundColor: TEXT_COLOR.TEXT_E64340_COLOR },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, fontWeight: 'bold', color: TEXT_COLOR.T_FFF },
});
