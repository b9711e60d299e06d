/*
 * Lays out the publishing targets as tiles, three to a row, and passes each tap to the parent. A
 * tile is either a checkbox that can be ticked or, with showBind set, a button that leads to
 * binding an account. The ticks belong to the parent: this code only compares keys to draw them.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ChosenMark } from '@/component/shared/forms/ChosenMark';
import { PlatformIcon } from '@/component/shared/media/PlatformIcon';
import { platforms } from '@/component/shared/media/videoPlatforms';
import { useBusy } from '@/core/hooks/useBusy';
import { deviceWidth, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { PlatformTile } from './tiles';

interface Props {
  tiles: PlatformTile[];
  /** Their keys. */
  ticked: readonly string[];
  /**
   * It may return a promise or nothing. The call is wrapped in an async function, so run gets a
   * promise either way, and gets a thrown error as a rejection.
   */
  onPress: (tile: PlatformTile) => unknown;
}

/** Where the video goes: platforms are ticked, and one without an account leads to binding it. */
export function PlatformTiles({ tiles, ticked, onPress }: Props) {
  const [, run] = useBusy();
  return (
    <>
      <Text style={styles.heading}>发布平台</Text>
      <View style={styles.tiles}>
        {tiles.map((tile) => (
          <Tile
            key={tile.openId}
            tile={tile}
            isTicked={ticked.includes(tile.openId)}
            onPress={() => run(async () => onPress(tile))}
          />
        ))}
      </View>
    </>
  );
}

/**
 * Role, label and corner all follow showBind. A tile to bind has a badge and no checked state; any
 * other has the mark that shows its tick.
 */
function Tile({ tile, isTicked, onPress }: { tile: PlatformTile; isTicked: boolean; onPress: () => void }) {
  // The account's name appears only for platform 2, because tilesOf gives a tile to each account
  // there and they need telling apart; platform 1 has one tile at most.
  const { platform, name, showBind } = tile;
  // The label joins what is left after false and empty parts are dropped: platform and name for a
  // bound account of platform 2, the platform alone for a bound one of platform 1.
  return (
    <Pressable
      style={({ pressed }) => [styles.tile, isTicked && styles.ticked, pressed && styles.pressed]}
      onPress={onPress}
      role={showBind ? 'button' : 'checkbox'}
      aria-checked={showBind ? undefined : isTicked}
      aria-label={[platforms[platform].name, showBind ? '去授权' : platform === 2 && name].filter(Boolean).join('，')}
    >
      <PlatformIcon platform={platforms[platform]} size={64} />
      <Text style={styles.platform}>{platforms[platform].name}</Text>
      {platform === 2 && name && (
        <Text style={styles.name} numberOfLines={1}>
          {name}
        </Text>
      )}
      {showBind ? (
        <View style={styles.badge}>
          <Text style={styles.badgeText}>去授权</Text>
        </View>
      ) : (
        <View style={styles.mark}>
          <ChosenMark isChosen={isTicked} />
        </View>
      )}
    </Pressable>
  );
}

/**
 * It is taken off twice for the two gaps in a row of three. The 96 below is 24 on both sides of
 * the tiles plus 24 on both sides of the sheet around them. Rounding down matters: a sum even
 * slightly too wide would wrap the third tile.
 */
const GAP = scaleSize(18);
/** Three stand side by side. */
const TILE = Math.floor((deviceWidth - scaleSize(96) - 2 * GAP) / 3);
/**
 * Shared by the tile and the badge's inner corner; the badge's outer corner is cut round by the
 * tile's hidden overflow.
 */
const CORNER = scaleSize(16);

/**
 * The transparent border reserves its width, so ticking a tile doesn't shift its content.
 */
const styles = StyleSheet.create({
  heading: {
    paddingTop: scaleSize(28),
    paddingHorizontal: scaleSize(24),
    fontSize: TEXT_FONTSIZE.TEXT_15_SIZE,
    color: TEXT_COLOR.TITLE,
  },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP, padding: scaleSize(24) },
  tile: {
    width: TILE,
    height: scaleSize(196),
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSize(8),
    paddingHorizontal: scaleSize(12),
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: CORNER,
    overflow: 'hidden',
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  ticked: { borderColor: TEXT_COLOR.THEME, backgroundColor: BACKGROUND_COLOR.BACKGROUND_BLUE_I_COLOR },
  pressed: { opacity: 0.7 },
  platform: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.TITLE },
  name: { fontSize: TEXT_FONTSIZE.TEXT_10_SIZE, color: TEXT_COLOR.T_999 },
  mark: { position: 'absolute', top: scaleSize(10), right: scaleSize(10) },
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingVertical: scaleSize(4),
    paddingHorizontal: scaleSize(12),
    borderBottomLeftRadius: CORNER,
    backgroundColor: TEXT_COLOR.TEXT_E64340_COLOR,
  },
  badgeText: { fontSize: TEXT_FONTSIZE.TEXT_10_SIZE, color: '#FFFFFF' },
});
