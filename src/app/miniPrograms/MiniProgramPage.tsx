import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { PageHeader } from '@/component/shared/page/PageHeader';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, PublicStyles, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { useBackKey } from '@/device/BackPressListener';
import type { MiniProgramOptions } from '@/device/miniProgramRuntime';
import type { MiniProgramPackage } from './standInRuntime';

interface Props {
  program: MiniProgramPackage;
  options: MiniProgramOptions;
  onClose: () => void;
}

/** Shows which mini-program was opened, on which page and with what. */
export function MiniProgramPage({ program, options, onClose }: Props) {
  useBackKey(() => {
    onClose();
    return true;
  });

  const extras = JSON.parse(options.extraPros) as Record<string, unknown>;
  return (
    <View style={styles.page}>
      <PageHeader title={program.name} backClick={onClose} />
      <ScrollView contentContainerStyle={styles.body}>
        <Card rows={{ 版本: program.version, 页面: options.path ?? '首页' }} />
        <Card rows={extras} />
      </ScrollView>
    </View>
  );
}

const Card = ({ rows }: { rows: Record<string, unknown> }) => (
  <View style={styles.card}>
    {Object.entries(rows).map(([label, value], index) => (
      <View key={label}>
        {index > 0 && <View style={PublicStyles.rowSeparator} />}
        <View style={styles.row}>
          <Text style={styles.label}>{label}</Text>
          <Text style={styles.value}>{typeof value === 'string' ? value : JSON.stringify(value)}</Text>
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  body: { padding: scaleSize(24), gap: scaleSize(24) },
  card: { borderRadius: scaleSize(16), paddingHorizontal: scaleSize(28), backgroundColor: '#FFFFFF' },
  row: { flexDirection: 'row', gap: scaleSize(24), paddingVertical: scaleSize(26) },
  label: { width: scaleSize(180), fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_999 },
  value: {
    flex: 1,
    minWidth: 0,
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: scaleSize(40),
    color: TEXT_COLOR.T_333,
  },
});
