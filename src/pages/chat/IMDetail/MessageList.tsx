/*
 * Shows the messages of a chat in an inverted list, with a control for earlier ones at its far end
 * and a button that leads back to the newest. The list reports when the reader has moved away, and
 * that alone decides whether the button is shown. The button and the parent's handle use the same
 * scroll function.
 */
import ArrowDown from 'lucide-react-native/icons/arrow-down';
import { type ReactElement, type Ref, useCallback, useImperativeHandle, useRef, useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { ChatItem } from '@/im/chatItem';
import { InvertedList } from './InvertedList';
import type { InvertedListHandle } from './invertedListProps';
import type { EarlierMessages } from './useEarlierMessages';

export interface MessageListHandle {
  scrollToNewest: () => void;
}

interface Props {
  ref?: Ref<MessageListHandle>;
  /** The newest first. */
  messages: readonly ChatItem[];
  /**
   * `older` is the message just before this one in time, and undefined for the earliest one
   * loaded.
   */
  renderMessage: (message: ChatItem, older?: ChatItem) => ReactElement;
  earlier: EarlierMessages;
  /** The messages in sight, whenever they change. */
  onSeen: (messages: ChatItem[]) => void;
}

/**
 * Stands outside the component to keep one identity across renders. Ids have to be unique among
 * the messages, since they serve as row keys.
 */
const idOf = ({ _id }: ChatItem) => _id;

/** The newest message stands at the bottom, earlier ones load while the reader scrolls up to them. */
export function MessageList({ ref, messages, renderMessage, earlier, onSeen }: Props) {
  const list = useRef<InvertedListHandle>(null);
  // Set from the list's scroll reports; a report that repeats the current value changes nothing.
  const [isAway, setIsAway] = useState(false);
  const scrollToNewest = () => list.current?.scrollToStart();
  useImperativeHandle(ref, () => ({ scrollToNewest }));

  // With the newest first, the older neighbour is at index + 1: of three messages, row 0 gets
  // message 1 and row 2 gets undefined. It depends on `messages` because earlier ones arriving
  // give the last row a neighbour it did not have.
  const renderRow = useCallback(
    (message: ChatItem, index: number) => renderMessage(message, messages[index + 1]),
    [renderMessage, messages],
  );

  return (
    <View style={styles.list}>
      <InvertedList
        ref={list}
        rows={messages}
        keyOf={idOf}
        renderRow={renderRow}
        end={<EarlierControl {...earlier} />}
        onEndNear={earlier.load}
        onSeen={onSeen}
        onAway={setIsAway}
      />
      {isAway && (
        <Pressable
          onPress={scrollToNewest}
          style={({ pressed }) => [styles.newest, pressed && styles.pressed]}
          accessibilityRole="button"
          accessibilityLabel="回到最新消息"
        >
          <ArrowDown size={scaleSize(36)} color={TEXT_COLOR.THEME} />
        </Pressable>
      )}
    </View>
  );
}

/** Loading starts by itself; after a failure the reader can ask again. */
function EarlierControl({ isLoading, load }: EarlierMessages) {
  // Neither loading nor a `load` to call means there is nothing to ask for, and a small gap is
  // left. While loading, the button is disabled, so a press cannot start a second request.
  if (!isLoading && !load) return <View style={styles.top} />;
  return (
    <Pressable style={styles.earlier} onPress={load} disabled={isLoading} accessibilityRole="button">
      {isLoading ? (
        <ActivityIndicator size="small" color={TEXT_COLOR.T_999} />
      ) : (
        <Text style={styles.earlierText}>查看更早的消息</Text>
      )}
    </Pressable>
  );
}

/**
 * The button to the newest message is a circle, its radius of 40 being half its side of 80. It
 * lies over the list and takes no height from it.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  top: { height: scaleSize(12) },
  earlier: { height: scaleSize(80), alignItems: 'center', justifyContent: 'center' },
  earlierText: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  newest: {
    position: 'absolute',
    right: scaleSize(24),
    bottom: scaleSize(24),
    width: scaleSize(80),
    height: scaleSize(80),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSize(40),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.12)',
  },
  pressed: { opacity: 0.7 },
});
