/*
 * Draws equally wide tabs with icon, label and badge, above the room that the device keeps free at
 * its bottom edge. The bar doesn't remember a choice: it compares each tab's name with `chosen`,
 * and a press hands the whole tab to the parent, which decides what to show.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Picture, type PictureSource } from '@/component/PQComponent/Picture';
import { UnreadBadge } from '@/component/shared/details/UnreadBadge';
import { _deviceWidth, pixelRatio, scaleSize } from '@/core/metrics';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface ShownTab {
  /**
   * Compared with `chosen` and used as the React key, so it must be unique within the bar.
   */
  name: string;
  label: string;
  icon: PictureSource;
  /** Addresses of the server's pictures for the chosen and the other state. */
  pictures?: { chosen?: string; other?: string };
  /**
   * Zero and undefined both show no badge; the conversion to a boolean keeps a 0 from being
   * rendered as bare text.
   */
  badge?: number;
}

/**
 * Generic so that `onPress` gives the caller back its own tab type with any further fields.
 */
interface Props<Tab extends ShownTab> {
  tabs: readonly Tab[];
  /** By name. */
  chosen: string;
  /**
   * Called for the tab already chosen, too.
   */
  onPress: (tab: Tab) => void;
}

/** At the bottom of a page whose tabs are screens. */
export function TabBar<Tab extends ShownTab>({ tabs, chosen, onPress }: Props<Tab>) {
  // Added as padding below, so the tabs keep their height and the bar grows by the inset.
  const { bottom } = useSafeAreaInsets();
  const tabCount = tabs.length;
  // Half a tab's width, given that the bar spans the device: with 360 and three tabs a tab is 120
  // wide and its middle at 60. The badge starts 8 layout units right of that, over the right half
  // of the 48 wide icon.
  const middle = _deviceWidth() / tabCount / 2;
  return (
    <View style={[styles.bar, { paddingBottom: bottom }]} accessibilityRole="tablist">
      {tabs.map((tab) => {
        const isChosen = tab.name === chosen;
        const color = isChosen ? TEXT_COLOR.THEME : INACTIVE;
        // Looked up for the present state alone, so a tab with just one of the two addresses falls
        // back to its `icon` in the other state. The colour tints the label and that fallback; a
        // server picture is shown as it comes.
        const picture = isChosen ? tab.pictures?.chosen : tab.pictures?.other;
        return (
          <Pressable
            key={tab.name}
            style={styles.tab}
            onPress={() => onPress(tab)}
            accessibilityRole="tab"
            accessibilityLabel={tab.label}
            aria-selected={isChosen}
          >
            {picture ? (
              <Image source={{ uri: picture }} style={styles.icon} />
            ) : (
              <Picture source={tab.icon} style={styles.icon} color={color} />
            )}
            <Text style={[styles.label, { color }]} numberOfLines={1}>
              {tab.label}
            </Text>
            {Boolean(tab.badge) && (
              <UnreadBadge value={tab.badge} containerStyle={[styles.badge, { left: middle + scaleSize(8) }]} />
            )}
          </Pressable>
        );
      })}
    </View>
  );
}

const INACTIVE = '#8A919F';

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderTopWidth: pixelRatio(2),
    borderColor: LINE_COLOR.LINE_GRAY_I_COLOR,
    backgroundColor: '#FFFFFF',
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', height: scaleSize(104), gap: scaleSize(8) },
  icon: { width: scaleSize(48), height: scaleSize(48) },
  label: { fontSize: TEXT_FONTSIZE.TEXT_10_SIZE },
  badge: { position: 'absolute', top: scaleSize(2) },
});
