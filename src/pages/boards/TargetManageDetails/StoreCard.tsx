/*
 * Shows the region and the name of the store whose targets are on the page, one line for each.
 */
import { StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { StoreTargetRecord } from '@/services/targetManageService';

export const StoreCard = ({ record: { regionName, storeName } }: { record: StoreTargetRecord }) => (
  <View style={styles.card}>
    <Fact title="大区" text={regionName} />
    <Fact title="门店名称" text={storeName} />
  </View>
);

/**
 * An empty text gets the dash as well as an absent one, hence || and not ??.
 */
const Fact = ({ title, text }: { title: string; text?: string }) => (
  <View style={styles.fact}>
    <Text style={styles.title}>{title}</Text>
    <Text style={styles.text} numberOfLines={2}>
      {text || '-'}
    </Text>
  </View>
);

/**
 * Only the text may shrink, so a long store name wraps to its second line while the title beside
 * it keeps its full width.
 */
const styles = StyleSheet.create({
  card: { gap: scaleSize(20), padding: scaleSize(24), borderRadius: scaleSize(16), backgroundColor: '#FFFFFF' },
  fact: { flexDirection: 'row', justifyContent: 'space-between', gap: scaleSize(32) },
  title: { flexShrink: 0, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_999 },
  text: { flexShrink: 1, textAlign: 'right', fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
});
