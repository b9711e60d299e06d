import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

/** Facts side by side, two in a line. */
export const Facts = ({ children }: { children: ReactNode }) => <View style={styles.grid}>{children}</View>;

interface FactProps {
  label: string;
  value?: string | number | null;
  /** Takes a line of its own. */
  isWide?: boolean;
  /** Takes a line of its own, and as many more as it needs, beside a long label. */
  isLong?: boolean;
  onPress?: () => void;
}

/** With an action of its own its value is a link. */
export function Fact({ label, value, isWide = false, isLong = false, onPress }: FactProps) {
  return (
    <Pressable
      style={[styles.fact, (isWide || isLong) && styles.wide]}
      disabled={!onPress}
      onPress={onPress}
      accessibilityRole={onPress ? 'button' : undefined}
      accessibilityLabel={onPress && `${label}${value}`}
    >
      <Text style={[styles.label, isLong && styles.longLabel]}>{label}</Text>
      <Text style={[styles.value, onPress && styles.link]} numberOfLines={isLong ? undefined : 1}>
        {value || '暂无数据'}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: scaleSize(18) },
  fact: { flexDirection: 'row', width: '50%', paddingRight: scaleSize(12) },
  wide: { width: '100%' },
  label: {
    minWidth: scaleSize(130),
    paddingRight: scaleSize(12),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: TEXT_COLOR.T_999,
  },
  longLabel: { width: scaleSize(224) },
  value: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  link: { color: TEXT_COLOR.THEME },
});
