import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useRoomBelow } from '@/component/shared/page/PageFooter';
import { scaleSize } from '@/core/metrics';

interface Props {
  /** The page has a bar below. */
  hasFooter?: boolean;
  /** The cards stand free instead of reaching from edge to edge. */
  isInset?: boolean;
  children: ReactNode;
}

/** Cards one below the other; the last one can be read beside the customer service's button. */
export function CardScroll({ hasFooter = false, isInset = false, children }: Props) {
  const paddingBottom = useRoomBelow({ footer: hasFooter }, true);
  return (
    <ScrollView
      contentContainerStyle={[styles.cards, isInset && styles.inset, { paddingBottom }]}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  cards: { gap: scaleSize(20), paddingTop: scaleSize(20) },
  inset: { paddingHorizontal: scaleSize(24) },
});
