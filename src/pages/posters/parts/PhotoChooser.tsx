/*
 * Lets the user pick photos for a poster from room tabs and keeps the picks in order. The
 * selection belongs to the parent: PhotoChooser gets it as selectArray and reports a new array
 * through onChange, while its own state is only the tab in view. A tap in PhotoStrip goes up to
 * choose, which either passes the changed list on or refuses it with a toast. The marks change
 * only once the parent hands the new selection back down.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Toast } from '@/component/PQComponent/Toast';
import { PlaceTypeChips } from '@/component/shared/houseCards/PlaceTypeChips';
import { SideScroller } from '@/component/shared/lists/SideScroller';
import { type AlbumGroup, allPictures } from '@/component/shared/photos/albumGroups';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { toggled } from '@/core/utils/toggled';
import { watermark } from '@/core/watermark';
import { NetworkPicture } from '@/device/NetworkPicture';

/**
 * The most photos a poster takes. The toast in choose spells the number out, so the two have to
 * change together.
 */
const MOST = 4;

/** The size in which thumbnail and poster ask for a photo, so that a chosen one is there at once. */
export const photoAt = (address: string) => address + watermark.default.m;

interface Props {
  groups: readonly AlbumGroup[];
  /** Addresses in the order of choice. */
  selectArray: readonly string[];
  onChange: (selectArray: string[]) => void;
}

/** Photos of a house by room, of which some go onto its poster. */
export function PhotoChooser({ groups, selectArray, onChange }: Props) {
  // A place in swipimageTypeBtn, not in groups: 0 is the tab for all photos, so groups[0] sits at
  // 1.
  const [posterKind, setPosterKind] = useState(0);
  // The Set drops repeats, since a photo may stand under several rooms and PhotoStrip uses the
  // address as its React key. The first occurrence keeps its place.
  const swipimageTypeBtn = [{ name: '全部', imageList: [...new Set(allPictures(groups))] }, ...groups];
  // Falls back to the tab for all photos when groups has become shorter than the remembered place.
  const { imageList: posterArray } = swipimageTypeBtn[posterKind] ?? swipimageTypeBtn[0];

  const choose = (photo: string) => {
    // The limit is checked on the result of the tap, not on the present count. With four chosen, a
    // fifth gives length 5 and is refused, while taking one away gives 3 and passes.
    const chosen = toggled(selectArray, photo);
    if (chosen.length > MOST) return Toast.show('最多选择4张图片');
    onChange(chosen);
  };

  // The chips speak in strings, so the place is turned into text and back with Number. The key on
  // PhotoStrip mounts a new strip for each tab, so its scroll position is not carried over.
  return (
    <View style={styles.chooser}>
      <Text style={styles.hint}>请从房源已有实勘图选择对应数量图片</Text>
      <PlaceTypeChips
        edge={EDGE}
        types={swipimageTypeBtn.map(({ name, imageList }, place) => ({
          typeCode: String(place),
          typeName: `${name}(${imageList.length})`,
        }))}
        current={String(posterKind)}
        onChoose={(place) => setPosterKind(Number(place))}
      />
      {posterArray.length > 0 && (
        <PhotoStrip key={posterKind} photos={posterArray} selectArray={selectArray} onPress={choose} />
      )}
    </View>
  );
}

interface StripProps {
  photos: readonly string[];
  selectArray: readonly string[];
  onPress: (photo: string) => void;
}

function PhotoStrip({ photos, selectArray, onPress }: StripProps) {
  return (
    <SideScroller contentContainerStyle={styles.photos}>
      {photos.map((photo, place) => {
        // The rank shown in the mark, counted from 1. The third choice has index 2 and shows 3; a
        // photo that is not chosen gives -1 + 1 = 0, which reads as unchecked and leaves the mark
        // blank.
        const selectedNum = selectArray.indexOf(photo) + 1;
        return (
          <Pressable
            key={photo}
            onPress={() => onPress(photo)}
            accessibilityRole="checkbox"
            aria-checked={selectedNum > 0}
            accessibilityLabel={`图片${place + 1}`}
          >
            <NetworkPicture uri={photoAt(photo)} style={styles.photo} />
            <View style={[styles.mark, selectedNum > 0 && styles.chosen]}>
              <Text style={styles.number}>{selectedNum || ''}</Text>
            </View>
          </Pressable>
        );
      })}
    </SideScroller>
  );
}

/**
 * Has to stand before styles, which reads it while the module loads. The component above may use
 * it because it reads it only when rendering.
 */
const EDGE = scaleSize(24);
const MARK = scaleSize(36);

const styles = StyleSheet.create({
  chooser: { gap: scaleSize(20), paddingVertical: EDGE, backgroundColor: '#FFFFFF' },
  hint: { marginHorizontal: EDGE, fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  photos: { gap: scaleSize(16), paddingHorizontal: EDGE },
  photo: { width: scaleSize(176), height: scaleSize(132), borderRadius: scaleSize(8), overflow: 'hidden' },
  mark: {
    position: 'absolute',
    top: scaleSize(8),
    right: scaleSize(8),
    width: MARK,
    height: MARK,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: scaleSize(3),
    borderColor: '#FFFFFF',
    borderRadius: MARK / 2,
    backgroundColor: 'rgba(0,0,0,0.25)',
  },
  chosen: { backgroundColor: TEXT_COLOR.THEME },
  number: { fontSize: TEXT_FONTSIZE.TEXT_11_SIZE, lineHeight: scaleSize(30), color: '#FFFFFF' },
});
