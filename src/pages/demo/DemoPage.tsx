/*
 * Gives demo pages a common frame, a header over a scrolling body, and a caption to put above a
 * sample.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { PageHeader } from '@/component/shared/page/PageHeader';
import { useScreen } from '@/core/hooks/useScreen';
import { Device, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

/**
 * The header stands outside the ScrollView, so it stays put while the children scroll.
 */
export function DemoPage({ title, children }: { title: string; children: ReactNode }) {
  const { closeScreen } = useScreen();
  return (
    <View style={styles.page}>
      <PageHeader title={title} backClick={closeScreen} />
      <ScrollView bounces showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
    </View>
  );
}

/**
 * A line's text is also its React key, so the lines of one caption must differ from each other.
 */
export function Caption({ title, lines }: { title: string; lines: readonly string[] }) {
  return (
    <View style={styles.caption}>
      <Text style={styles.title}>{title}</Text>
      {lines.map((line) => (
        <Text key={line} style={styles.line}>
          {line}
        </Text>
      ))}
    </View>
  );
}

/**
 * The bottom padding grows from 20 to 86 where Device.isiOSX_pro is set, so the last sample can be
 * scrolled further up.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  content: { paddingBottom: scaleSize(Device.isiOSX_pro ? 86 : 20) },
  caption: {
    paddingTop: scaleSize(30),
    paddingBottom: scaleSize(10),
    paddingHorizontal: scaleSize(24),
    gap: scaleSize(8),
  },
  title: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: TEXT_COLOR.TEXT_100_I_COLOR, fontWeight: '600' },
  line: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVV_COLOR, fontWeight: '400' },
});
