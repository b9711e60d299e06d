/*
 * Draws the trail as one strip that scrolls sideways, with an arrow between levels. Whenever the
 * content changes its width the strip jumps to its end, so the level opened last is in view. A tap
 * hands the level's index to `onPress` or, without that, closes screens through
 * `NavigationService`.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { useRef } from 'react';
import { type ScrollView, StyleSheet, Text, View } from 'react-native';
import { SideScroller } from '@/component/shared/lists/SideScroller';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

export interface Level {
  /** What it is called. */
  route: string;
}

interface Props {
  trail: Level[];
  /** In place of closing the screens that were opened since. */
  onPress?: (index: number) => void;
}

/** The levels of the organisation opened so far, each on a screen of its own; a tap returns to one. */
export function Breadcrumb({ trail, onPress }: Props) {
  const strip = useRef<ScrollView>(null);
  const last = trail.length - 1;
  // Counts on one open screen for each level: with four levels `last` is 3, and a tap on index 1
  // closes 3 - 1 = 2 screens.
  const open = onPress ?? ((index: number) => NavigationService.closeScreens(last - index));
  return (
    <SideScroller
      ref={strip}
      onContentSizeChange={() => strip.current?.scrollToEnd({ animated: false })}
      style={styles.strip}
      contentContainerStyle={styles.content}
    >
      {trail.map(({ route }, index) => {
        // The last level is where the user already is, so it is plain text. A trail of one level
        // is the exception: `last` is 0, the level stays a link, and its tap calls `open(0)`.
        const isText = index === last && last > 0;
        return (
          <View key={index} style={styles.level}>
            <Text
              style={[styles.name, !isText && styles.link]}
              onPress={isText ? undefined : () => open(index)}
              accessibilityRole={isText ? undefined : 'link'}
            >
              {route}
            </Text>
            {Boolean(trail[index + 1]?.route) && <ChevronRight size={scaleSize(28)} color={TEXT_COLOR.T_CCC} />}
          </View>
        );
      })}
    </SideScroller>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0 },
  content: { alignItems: 'center', height: scaleSize(72), paddingHorizontal: scaleSize(32) },
  level: { flexDirection: 'row', alignItems: 'center' },
  name: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_999 },
  link: { color: TEXT_COLOR.THEME },
});
