import { type ReactNode, useEffect, useRef } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { OpenRow } from './useOpenRow';

interface SwipeAction {
  text: string;
  /** Of its ground; by default blue. */
  color?: string;
  /** Design units. */
  width?: number;
  onPress: () => void;
}

interface Props {
  /** From `useOpenRow`, the same for all rows of a list. */
  openRow: OpenRow;
  /** Behind the row's right end, from left to right; without any the row does not open. */
  actions: SwipeAction[];
  /** A tap on the row; while a row is open, a tap only closes that. Content with buttons of its own does without. */
  onPress?: () => void;
  /** Opens for a moment when it appears, to show that there is something behind it. */
  peeks?: boolean;
  children: ReactNode;
}

export const DELETE_COLOR = TEXT_COLOR.TEXT_E64340_COLOR;

/** A row of a list that a swipe to the left opens: buttons lie behind it. */
export function SwipeRow({ openRow, actions, onPress, peeks = false, children }: Props) {
  const swipeable = useRef<SwipeableMethods>(null);
  useEffect(() => {
    const row = swipeable.current;
    return () => openRow.closes(row);
  }, [openRow]);

  useEffect(() => {
    if (!peeks) return;
    const timers = [
      setTimeout(() => swipeable.current?.openRight(), 500),
      setTimeout(() => swipeable.current?.close(), 1300),
    ];
    return () => timers.forEach(clearTimeout);
  }, [peeks]);

  const act = (action: SwipeAction) => {
    if (openRow.isMoveEnding()) return;
    openRow.close();
    action.onPress();
  };

  return (
    <GestureHandlerRootView>
      <Swipeable
        ref={swipeable}
        enabled={actions.length > 0}
        overshootRight={false}
        onSwipeableWillOpen={() => openRow.opens(swipeable.current)}
        onSwipeableWillClose={() => openRow.closes(swipeable.current)}
        renderRightActions={() => (
          <View style={styles.actions}>
            {actions.map((action) => (
              <Pressable
                key={action.text}
                onPress={() => act(action)}
                role="button"
                style={[
                  styles.action,
                  {
                    width: scaleSize(action.width ?? 148),
                    backgroundColor: action.color ?? TEXT_COLOR.TEXT_425987_COLOR,
                  },
                ]}
              >
                <Text style={styles.text}>{action.text}</Text>
              </Pressable>
            ))}
          </View>
        )}
      >
        {onPress ? (
          <Pressable onPress={() => openRow.takesTap() || onPress()} role="button">
            {children}
          </Pressable>
        ) : (
          children
        )}
      </Swipeable>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row' },
  action: { alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, fontWeight: 'bold', color: TEXT_COLOR.T_FFF },
});
