/*
 * Draws a band of up to three tiles that lead to the rankings and to the search for agents and
 * talents. Two groups of permissions decide which tiles exist, and with that how the band is
 * divided and which tiles are large. A tile shows either the skin's picture or a drawn gradient
 * with title and icon. When the ranking tile stands alone, its drawn icon rocks to and fro in an
 * endless loop that is stopped on unmount.
 */
import { LinearGradient } from 'expo-linear-gradient';
import Award from 'lucide-react-native/icons/award';
import Trophy from 'lucide-react-native/icons/trophy';
import UserSearch from 'lucide-react-native/icons/user-search';
import { memo, useEffect, useRef } from 'react';
import { Animated, Platform, Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Picture, type PictureSource } from '@/component/PQComponent/Picture';
import { RemoteImageBackground } from '@/component/shared/photos/RemoteImageBackground';
import type { Authenticate } from '@/core/api/Authenticate';
import { BURIED_API } from '@/core/BURIED_API';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { FONT_WEIGHT, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { SkinResource } from '@/store/slices/appReducer';

interface Props {
  Authenticate: Authenticate;
  skinResource: SkinResource;
  style?: StyleProp<ViewStyle>;
}

/** The ways to the honour rankings and to agents and talents. */
export const HonorView = memo(function HonorView({ Authenticate, skinResource, style }: Props) {
  // Either ranking permission is enough, since there is one tile for both.
  const hasRanking = Authenticate.honorModulesStoreRankingList || Authenticate.honorModulesAgentRankingList;
  const hasAgents = Authenticate.homeModulesfunctionButtonListFindAgent;
  // Returning null takes the band's height and margin away too, so no empty strip is left between
  // its neighbours. No hooks are used in this component, so leaving early is allowed.
  if (!hasRanking && !hasAgents) return null;
  const { homeRankingBackgroundImage } = skinResource;
  // Anything but text counts as no picture, and the tiles then draw themselves.
  const ofSkin = typeof homeRankingBackgroundImage === 'string' ? homeRankingBackgroundImage : undefined;
  // With both groups, the ranking takes the left half and the other two are stacked in the right
  // one, each (168 - 16) / 2 = 76 high, hence their small icons and titles. Without the ranking,
  // those two stand side by side at the full 168 and become large. The tabIndex they pass, 1 or 2,
  // is all that sets their targets apart.
  return (
    <View style={[styles.band, style]}>
      {hasRanking && (
        <Tile
          ofSkin={ofSkin}
          title="荣誉榜"
          hint="本月前十名"
          icon={Trophy}
          colors={['#FFF3DC', '#FFE3B3']}
          ink="#9A5B00"
          isLarge
          swings={!hasAgents}
          onPress={() => NavigationService.goPage({}, 'AgentRank', BURIED_API.HOME_AGENT)}
        />
      )}
      {hasAgents && (
        <View style={[styles.agents, hasRanking && styles.stacked]}>
          <Tile
            ofSkin={ofSkin}
            title="找经纪人"
            icon={UserSearch}
            colors={['#EAF2FD', '#D6E6FC']}
            ink="#1B5FBC"
            isLarge={!hasRanking}
            onPress={() => NavigationService.goPage({ tabIndex: 1 }, 'FindAgent')}
          />
          <Tile
            ofSkin={ofSkin}
            title="找达人"
            icon={Award}
            colors={['#E6F5F0', '#CDEBE1']}
            ink="#1D7A60"
            isLarge={!hasRanking}
            onPress={() => NavigationService.goPage({ tabIndex: 2 }, 'FindAgent')}
          />
        </View>
      )}
    </View>
  );
});

interface TileProps {
  /** A picture that says everything itself. */
  ofSkin?: string;
  title: string;
  hint?: string;
  icon: PictureSource;
  /**
   * The upper and lower colour of the drawn ground; ink has to be readable on both.
   */
  colors: [string, string];
  ink: string;
  isLarge?: boolean;
  /**
   * Has an effect on a drawn tile only, as a skin picture leaves no icon to move.
   */
  swings?: boolean;
  onPress: () => void;
}

/**
 * With a skin picture, words and icon are dropped, but the title remains as the accessibility
 * label, so the tile can still be announced.
 */
function Tile({ ofSkin, title, hint, icon, colors, ink, isLarge, swings, onPress }: TileProps) {
  const sign = <Picture source={icon} color={ink} style={isLarge ? styles.largeIcon : styles.icon} />;
  return (
    <Pressable style={styles.tile} onPress={onPress} accessibilityRole="button" accessibilityLabel={title}>
      <RemoteImageBackground
        url={ofSkin}
        imageStyle={styles.picture}
        drawn={<LinearGradient colors={colors} style={StyleSheet.absoluteFill} />}
      >
        {!ofSkin && (
          <View style={styles.content}>
            <View style={styles.words}>
              <Text style={[styles.title, isLarge && styles.largeTitle, { color: ink }]}>{title}</Text>
              {hint && <Text style={[styles.hint, { color: ink }]}>{hint}</Text>}
            </View>
            {swings ? <Swinging>{sign}</Swinging> : sign}
          </View>
        )}
      </RemoteImageBackground>
    </Pressable>
  );
}

/**
 * Moves one value from 0 to 1 and back, 900 ms each way, and maps it to an angle. The tilt begins
 * at -8 degrees, passes upright at 0.5 and reaches 8 degrees at 1, so a full swing takes 1.8
 * seconds.
 */
function Swinging({ children }: { children: React.ReactNode }) {
  // The ref keeps the first value through all renders; with a fresh one on each render, the view
  // would lose its tie to the running loop.
  const turn = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    // The native driver does not exist on the web, so there the animation runs in JavaScript;
    // elsewhere it runs natively and stays smooth while JavaScript is busy.
    const to = (toValue: number) =>
      Animated.timing(turn, { toValue, duration: 900, useNativeDriver: Platform.OS !== 'web' });
    const swing = Animated.loop(Animated.sequence([to(1), to(0)]));
    swing.start();
    // The loop has no end of its own and would go on after the tile is gone.
    return () => swing.stop();
  }, [turn]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['-8deg', '8deg'] });
  return <Animated.View style={{ transform: [{ rotate }] }}>{children}</Animated.View>;
}

/**
 * Shared by the band and the inner group, so that the spaces between all the tiles are equal
 * whether they stand side by side or stacked.
 */
const GAP = scaleSize(16);

/**
 * The tiles have no height of their own: they divide the band's fixed 168 through flex, so a
 * larger hint or title has to fit into that.
 */
const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    gap: GAP,
    height: scaleSize(168),
    marginTop: scaleSize(24),
    marginHorizontal: scaleSize(24),
  },
  agents: { flex: 1, flexDirection: 'row', gap: GAP },
  stacked: { flexDirection: 'column' },
  tile: { flex: 1 },
  picture: { flex: 1, borderRadius: scaleSize(16) },
  content: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: scaleSize(24),
  },
  words: { flexShrink: 1, gap: scaleSize(8) },
  title: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, fontWeight: FONT_WEIGHT },
  largeTitle: { fontSize: TEXT_FONTSIZE.TEXT_18_SIZE },
  hint: { fontSize: TEXT_FONTSIZE.TEXT_11_SIZE, opacity: 0.8 },
  icon: { width: scaleSize(40), height: scaleSize(40) },
  largeIcon: { width: scaleSize(64), height: scaleSize(64) },
});
