import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { PageHeader } from '@/component/shared/page/PageHeader';
import { TEXT_COLOR } from '@/core/ThemeTokens';

/** Code that comes at once needs no mark. */
const SHOWN_AFTER = 300;

/** In place of a screen whose code is still on its way, which one can leave already. */
export function WaitingScreen({ onBack }: { onBack?: () => void }) {
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setLong, SHOWN_AFTER, true);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={styles.screen}>
      {onBack && <PageHeader backClick={onBack} />}
      <View style={styles.middle}>{isLong && <ActivityIndicator color={TEXT_COLOR.THEME} />}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#FFFFFF' },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
