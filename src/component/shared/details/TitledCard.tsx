/*
 * Stacks a heading row and whatever content it is given, with the same gap between them all. The
 * row can hold a node of the caller's, a MoreLink or both after the title.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/component/PQComponent/Text';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { MoreLink } from './MoreLink';

/**
 * LoadedCard takes these as well, all but `children`, which there is a function of the loaded
 * data.
 */
export interface TitledCardProps {
  title: string;
  /** Right of the title. */
  beside?: ReactNode;
  /** Puts "查看更多" there. */
  onMore?: () => void;
  /**
   * Comes after the card's own style, so it can override padding, gap or ground.
   */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A white card with its title, as details pages and boards are made of. */
export const TitledCard = ({ title, beside, onMore, style, children }: TitledCardProps) => (
  <View style={[styles.card, style]}>
    <View style={styles.top}>
      <Text style={styles.title} accessibilityRole="header">
        {title}
      </Text>
      {beside}
      {onMore && <MoreLink onPress={onMore} />}
    </View>
    {children}
  </View>
);

/**
 * The least height of the heading keeps cards alike whether or not something stands beside a
 * one-line title.
 */
const styles = StyleSheet.create({
  card: {
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(28),
    gap: scaleSize(20),
    backgroundColor: '#FFFFFF',
  },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: scaleSize(44) },
  title: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
});
