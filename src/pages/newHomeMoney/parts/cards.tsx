/*
 * Provides the cards, titles and sum rows that the statement list and the detail page are built
 * from, so that both look alike. `cardStyles` is exported for screens that lay out their own card,
 * while `styles` stays private to the components here.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { InfoRow } from '@/component/shared/details/InfoRow';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { NO_VALUE } from './moneyFormat';

/** How something stands, above the cards that tell what it is. */
export const StatusCard = ({ children }: { children: ReactNode }) => (
  <View style={[cardStyles.card, styles.status]}>
    <Text style={styles.statusLabel}>状态</Text>
    <View style={styles.statusValue}>{children}</View>
  </View>
);

/**
 * Without `numberOfLines` a long title wraps instead of being cut.
 */
export const CardTitle = ({ text, numberOfLines }: { text: string; numberOfLines?: number }) => (
  <Text style={cardStyles.title} numberOfLines={numberOfLines} accessibilityRole="header">
    {text}
  </Text>
);

/** The amount that a card is about. */
export const SumRow = ({ title, text }: { title: string; text: string }) => (
  <InfoRow title={[title]} content={[text]} contentsStyle={text !== NO_VALUE && styles.sum} />
);

/** White cards; `InfoRow` keeps its own distance from their edges. */
export const cardStyles = StyleSheet.create({
  card: {
    marginTop: scaleSize(20),
    marginHorizontal: scaleSize(24),
    paddingVertical: scaleSize(24),
    borderRadius: scaleSize(20),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  pressed: { opacity: 0.8 },
  title: {
    marginHorizontal: scaleSize(24),
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    lineHeight: scaleSize(44),
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
  },
  belowTitle: { marginTop: scaleSize(20) },
});

/**
 * `status` adds side padding because its children, unlike `InfoRow`, bring no distance of their
 * own. `statusValue` fills the rest of the row, which the connectors of `SettlementSteps` need to
 * stretch. `sum` is left off when the text equals `NO_VALUE`, so a missing amount isn't coloured
 * like a price.
 */
const styles = StyleSheet.create({
  status: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: scaleSize(24) },
  statusLabel: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_666 },
  statusValue: { flex: 1, marginLeft: scaleSize(16) },
  sum: { fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TEXT_PRICE_COLOR },
});
