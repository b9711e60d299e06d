/*
 * Offers portals as tiles, collects the codes of those chosen and sends them with the house in one
 * request. The list arrives as a load from the owner, while the choice lives here. Tiles draw
 * themselves and report presses; choose decides whether a press counts, and submit sends, clears,
 * closes and tells the user, in that order.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { Toast } from '@/component/PQComponent/Toast';
import { LoadedPart } from '@/component/shared/details/LoadedCard';
import { TitledSheet } from '@/component/shared/overlays/TitledSheet';
import { useBusy } from '@/core/hooks/useBusy';
import type { Load } from '@/core/hooks/useLoad';
import { deviceWidth, pixelRatio, scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { toggled } from '@/core/utils/toggled';
import { watermark } from '@/core/watermark';
import { NetworkPicture } from '@/device/NetworkPicture';
import type { ThirdPlatform } from '@/services/baseService';
import { houseKindCodes } from '@/services/houseKindCodes';
import { houseApi } from '@/services/houseService';

interface Props {
  isOpen: boolean;
  /**
   * An empty list that was loaded is not an error: it gets a picture and a text in place of the
   * tiles.
   */
  portals: Load<ThirdPlatform[]>;
  houseId: string;
  /** The house is for sale. */
  houseType: boolean;
  onClose: () => void;
}

/** Chooses the portals that a house is sent to; what was chosen stays until it was sent. */
export function HouseSynchModal({ isOpen, portals, houseId, houseType, onClose }: Props) {
  // Portal codes in the order they were chosen. An empty list disables the confirm button, so
  // submit runs with at least one code.
  const [chosen, setChosen] = useState<number[]>([]);
  const [, run] = useBusy();

  // A portal that isn't open answers with a toast and never enters the list. The update works on
  // the codes React hands in rather than those of this render, so two quick presses both count.
  const choose = ({ code, open }: ThirdPlatform) => {
    if (!open) return void Toast.show('未开启同步授权');
    setChosen((codes) => toggled(codes, code));
  };
  // The steps after the request run only if it succeeds. When it fails, the sheet stays open with
  // its choice and can be sent again; the catch at the button ends the rejection.
  const submit = async () => {
    // The request wants a code for the kind of house, not the boolean this component is given.
    const { businessType } = houseKindCodes(houseType);
    await houseApi.postSnychThird({ houseId, businessType, thirdTypeList: chosen });
    // Cleared before closing, so that the sheet opens next time with nothing chosen.
    setChosen([]);
    onClose();
    Toast.show('提交成功');
  };

  return (
    <TitledSheet isOpen={isOpen} title="同步房源" onClose={onClose}>
      <LoadedPart load={portals}>
        {(offered) =>
          offered.length > 0 ? (
            <ScrollView style={styles.rows} contentContainerStyle={styles.tiles}>
              {offered.map((portal) => (
                <PortalTile
                  key={portal.code}
                  portal={portal}
                  isChosen={chosen.includes(portal.code)}
                  onPress={() => choose(portal)}
                />
              ))}
            </ScrollView>
          ) : (
            <View style={styles.empty}>
              <Image source={require('@/images/common/EmptyStates/empty_data.png')} style={styles.emptyPicture} />
              <Text style={styles.emptyText}>空空如也，暂无数据</Text>
            </View>
          )
        }
      </LoadedPart>
      <View style={styles.footer}>
        <Button
          type="primary"
          text="确定"
          disabled={!chosen.length}
          style={styles.confirm}
          onPress={() => void run(submit).catch(() => undefined)}
        />
      </View>
    </TitledSheet>
  );
}

interface TileProps {
  portal: ThirdPlatform;
  isChosen: boolean;
  onPress: () => void;
}

/**
 * A closed portal's tile is greyed but not disabled, since its press has to reach choose for the
 * toast to appear. The style for chosen comes last and so overrides the tile's border width and
 * colour. The watermark suffix is simply appended to the logo's address.
 */
const PortalTile = ({ portal: { name, logo, open }, isChosen, onPress }: TileProps) => (
  <Pressable
    style={[styles.tile, !open && styles.closed, isChosen && styles.chosen]}
    onPress={onPress}
    accessibilityRole="checkbox"
    accessibilityLabel={name}
    aria-checked={isChosen}
  >
    <NetworkPicture uri={logo + watermark.default.s} style={[styles.logo, !open && styles.faded]} />
    <Text style={[styles.name, !open && styles.closedName]} numberOfLines={2}>
      {name}
    </Text>
    {!open && <Text style={styles.badge}>未授权</Text>}
    {isChosen && (
      <View style={styles.tick}>
        <CircleCheck size={scaleSize(36)} color={TEXT_COLOR.THEME} strokeWidth={2} />
      </View>
    )}
  </Pressable>
);

const EDGE = scaleSize(26);
const GAP = scaleSize(20);
/**
 * Fixed, so that the height of the list can be computed from a number of rows.
 */
const TILE_HEIGHT = scaleSize(268);
/**
 * Rows that fit before the list scrolls; the offer itself is not limited by it.
 */
const SHOWN_ROWS = 2;

/**
 * In unscaled numbers the list may be 2 * (268 + 20) + 20 = 596 high. Two rows with their gap and
 * the bottom padding need 576, so 20 of a third row show and hint at scrolling. Three tiles share
 * a line: at a width of 750, (750 - 52 - 40) / 3 is 219.33, cut to 219. Without the rounding down,
 * a fraction too much could push the third tile onto the next line.
 */
const styles = StyleSheet.create({
  rows: { flexGrow: 0, maxHeight: SHOWN_ROWS * (TILE_HEIGHT + GAP) + GAP },
  tiles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: GAP,
    paddingHorizontal: EDGE,
    paddingBottom: GAP,
  },
  tile: {
    width: Math.floor((deviceWidth - 2 * EDGE - 2 * GAP) / 3),
    height: TILE_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSize(20),
    borderWidth: pixelRatio(1),
    borderColor: TEXT_COLOR.T_CCC,
    borderRadius: scaleSize(16),
    overflow: 'hidden',
  },
  closed: { backgroundColor: 'rgba(245,245,245,0.4)' },
  chosen: { borderWidth: pixelRatio(4), borderColor: TEXT_COLOR.THEME },
  logo: { width: scaleSize(96), height: scaleSize(96), borderRadius: scaleSize(20) },
  faded: { opacity: 0.4 },
  name: {
    paddingHorizontal: scaleSize(12),
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: '#333333',
  },
  closedName: { color: TEXT_COLOR.T_CCC },
  badge: {
    position: 'absolute',
    top: 0,
    left: 0,
    paddingHorizontal: scaleSize(12),
    borderBottomRightRadius: scaleSize(16),
    fontSize: TEXT_FONTSIZE.TEXT_11_SIZE,
    lineHeight: scaleSize(36),
    color: '#FFFFFF',
    backgroundColor: TEXT_COLOR.T_CCC,
  },
  tick: { position: 'absolute', top: scaleSize(12), right: scaleSize(12) },
  empty: { height: scaleSize(360), alignItems: 'center', justifyContent: 'center', gap: scaleSize(16) },
  emptyPicture: { width: scaleSize(350), height: scaleSize(259) },
  emptyText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_999 },
  footer: { paddingHorizontal: scaleSize(24), paddingTop: scaleSize(16), borderTopWidth: 1, borderColor: '#EEF0F2' },
  confirm: { width: '100%' },
});
