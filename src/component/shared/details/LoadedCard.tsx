import { type ReactNode, useEffect, useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';
import type { Load } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { TitledCard, type TitledCardProps } from './TitledCard';

interface Props<T> extends Omit<TitledCardProps, 'children'> {
  load: Load<T>;
  children: (data: NonNullable<T>) => ReactNode;
}

/** A card that loads by itself: when that fails, only this card offers to load again; without data it alone is empty. */
export const LoadedCard = <T,>({ load, children, ...card }: Props<T>) => (
  <TitledCard {...card}>
    <LoadedPart load={load}>{children}</LoadedPart>
  </TitledCard>
);

/** The same without a card of its own. */
export function LoadedPart<T>({ load: { data, status, reload }, children }: Pick<Props<T>, 'load' | 'children'>) {
  const isLate = useIsLate(status === 'loading');
  if (data !== undefined && data !== null) {
    return (
      <>
        {children(data)}
        {isLate && (
          <View style={styles.veil}>
            <ActivityIndicator color={TEXT_COLOR.THEME} />
          </View>
        )}
      </>
    );
  }
  if (status === 'ready') {
    return (
      <View style={styles.place}>
        <Text style={styles.text}>暂无数据</Text>
      </View>
    );
  }
  return status === 'failed' ? (
    <Pressable style={styles.place} onPress={() => void reload()} accessibilityRole="button">
      <Text style={styles.text}>加载失败，点击重新加载</Text>
    </Pressable>
  ) : (
    <View style={styles.place}>
      <ActivityIndicator color={TEXT_COLOR.THEME} />
    </View>
  );
}

/** A quick answer changes the figures without a sign of it. */
const LATE = 500;

/** What is shown may belong to an earlier choice, which must not be read as the new one. */
function useIsLate(isLoading: boolean) {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    if (!isLoading) return;
    const timer = setTimeout(() => setLate(true), LATE);
    return () => {
      clearTimeout(timer);
      setLate(false);
    };
  }, [isLoading]);
  return isLate;
}

const styles = StyleSheet.create({
  place: { height: scaleSize(200), alignItems: 'center', justifyContent: 'center' },
  veil: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
    pointerEvents: 'none',
  },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_999 },
});
