/*
 * Frames its children in a white card that scrolls over a blue gradient, below a bar with a back
 * button and a title. The gradient lies behind everything and takes no room in the layout, so the
 * spacer, the bar and the card are placed as if it were not there.
 */
import { LinearGradient } from 'expo-linear-gradient';
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import type { ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { StatusBarSpacer } from '@/component/shared/page/StatusBarSpacer';
import { useScreen } from '@/core/hooks/useScreen';
import { useWholeScreen } from '@/core/hooks/useWholeScreen';
import { scaleSize, setSpText } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT } from '@/core/ThemeTokens';

interface Props {
  title: string;
  /** Closes this screen unless it does something else. */
  backClick?: () => void;
  children: ReactNode;
}

/** A white card on blue, held out to somebody: a code that he scans, or what came of it. */
export function CodePage({ title, backClick, children }: Props) {
  // Used only when there is no `backClick`. A `backClick` replaces it altogether, so it has to
  // close the screen itself if that is wanted.
  const { closeScreen } = useScreen();
  useWholeScreen();
  return (
    <View style={styles.page}>
      <LinearGradient colors={['#31AFFF', '#1677FF']} style={styles.head} />
      <StatusBarSpacer />
      <View style={styles.bar}>
        <Pressable
          style={styles.back}
          onPress={backClick ?? closeScreen}
          accessibilityRole="button"
          accessibilityLabel="返回"
        >
          <ChevronLeft size={scaleSize(48)} color="#FFFFFF" />
        </Pressable>
        <Text style={styles.title} accessibilityRole="header">
          {title}
        </Text>
        <View style={styles.back} />
      </View>
      <ScrollView contentContainerStyle={styles.room}>
        <View style={styles.card}>{children}</View>
      </ScrollView>
    </View>
  );
}

/**
 * `head` is positioned absolutely and must stay the first child, since later siblings are drawn
 * over it. Its height follows from the width: 375 wide gives 345 high. `back` serves twice, for
 * the button and for an empty `View` on the other side; both are equally wide, which keeps the
 * title in the middle of the screen.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  head: { position: 'absolute', width: '100%', aspectRatio: 750 / 690 },
  bar: { flexDirection: 'row', alignItems: 'center', height: scaleSize(88) },
  back: { width: scaleSize(96), height: '100%', justifyContent: 'center', paddingLeft: scaleSize(24) },
  title: { flex: 1, textAlign: 'center', fontSize: setSpText(36), fontWeight: FONT_WEIGHT, color: '#FFFFFF' },
  room: { paddingHorizontal: scaleSize(48), paddingTop: scaleSize(72), paddingBottom: scaleSize(72) },
  card: {
    alignItems: 'center',
    gap: scaleSize(32),
    paddingVertical: scaleSize(48),
    borderRadius: scaleSize(24),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
});
