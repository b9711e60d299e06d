/*
 * Shows the pictures of several groups as one row of pages in a Carousel. The state is a single
 * index over all groups: swiping sets it through onPage, and a tab sets it to the first picture of
 * its group, which the Carousel then turns to. The marked tab and the counter are derived from
 * that index on each render, so they cannot drift apart.
 */
import Images from 'lucide-react-native/icons/images';
import Play from 'lucide-react-native/icons/play';
import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { VrBadge } from '@/component/shared/houseCards/VrBadge';
import { deviceWidth, scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { watermark } from '@/core/watermark';
import { NetworkPicture } from '@/device/NetworkPicture';
import { type AlbumGroup, allPictures, firstOfGroup, groupOfPicture } from './albumGroups';
import { Carousel } from './Carousel';

interface Props {
  /** Those without pictures are left out. */
  groups: readonly AlbumGroup[];
  /**
   * The index counts from 0 within the group, not over the whole album.
   */
  onPress: (group: AlbumGroup, indexInGroup: number) => void;
  /** A tap on a group's tab. */
  onGroup?: (group: AlbumGroup) => void;
  /** Turns to the next picture by itself, after so many milliseconds. */
  interval?: number;
  /** In place of the pictures when there are none. */
  empty?: ReactNode;
}

/** The pictures at the top of a details page, with a counter, and a tab for each group where there can be several. */
export function AlbumCarousel({ groups, onPress, onGroup, interval, empty }: Props) {
  // The page last asked for. It may lie beyond the end after the groups change, so use index below
  // instead.
  const [asked, setIndex] = useState(0);
  // Tabs, pages and index all count over this filtered list; a position in groups would point to
  // the wrong group once an empty one is left out.
  const shownGroups = groups.filter(({ imageList }) => imageList.length > 0);
  // With 3 pictures and an asked page of 7, the index below becomes 2; with none it stays 0 rather
  // than -1.
  const count = allPictures(shownGroups).length;
  // An album loaded anew may hold fewer.
  const index = Math.min(asked, Math.max(count - 1, 0));
  const current = groupOfPicture(shownGroups, index);
  // The empty view keeps the album's size, so what lies below does not move when pictures arrive.
  if (!count) return <View style={styles.album}>{empty}</View>;

  // Takes a position in shownGroups. With groups of 2, 0 and 3 pictures, the second tab is the
  // third group and leads to index 2. onGroup is called even when the tab is already the current
  // one.
  const showGroup = (group: number) => {
    setIndex(firstOfGroup(shownGroups, group));
    onGroup?.(shownGroups[group]);
  };

  // A picture with an empty address still gets its page, so that the pages match the count. The
  // tabs depend on groups, not shownGroups: they also appear when only one of several groups has
  // pictures.
  return (
    <View style={styles.album}>
      <Carousel
        height={HEIGHT}
        index={index}
        onPage={setIndex}
        interval={interval}
        pages={shownGroups.flatMap((group) =>
          group.imageList.map((uri, place) => (
            <Pressable
              key={`${group.name}${place}${uri}`}
              style={styles.slide}
              onPress={() => onPress(group, place)}
              accessibilityRole="button"
              accessibilityLabel={`${group.name}${place + 1}`}
            >
              {Boolean(uri) && <NetworkPicture uri={uri + watermark.default.m} style={StyleSheet.absoluteFill} />}
              <SlideMark type={group.type} />
            </Pressable>
          )),
        )}
      />
      {groups.length > 1 && (
        <View style={styles.tabs} accessibilityRole="tablist">
          {shownGroups.map(({ name }, group) => (
            <Pressable
              key={name}
              style={[styles.tab, group === current && styles.currentTab]}
              hitSlop={{ top: 8, bottom: 8 }}
              onPress={() => showGroup(group)}
              accessibilityRole="tab"
              aria-selected={group === current}
            >
              <Text style={[styles.tabText, group === current && styles.currentText]}>{name}</Text>
            </Pressable>
          ))}
        </View>
      )}
      <View style={styles.counter}>
        <Images size={scaleSize(24)} color="#FFFFFF" />
        <Text style={styles.counterText}>{`${index + 1}/${count}`}</Text>
      </View>
    </View>
  );
}

/**
 * Lies over a slide that opens a VR tour or a video; slides of other types get no mark.
 */
function SlideMark({ type }: { type: AlbumGroup['type'] }) {
  if (type !== 'vr' && type !== 'video') return null;
  return (
    <View style={styles.mark}>
      {type === 'vr' ? (
        <VrBadge style={styles.vr} />
      ) : (
        <Play size={scaleSize(52)} color="#FFFFFF" fill="#FFFFFF" strokeWidth={1} />
      )}
    </View>
  );
}

/**
 * Three quarters of the width: 300 for a screen 400 wide. These constants stand below the
 * components, which is fine because they are read only when something renders.
 */
const HEIGHT = deviceWidth * 0.75;
const MARK = scaleSize(128);
const EDGE = scaleSize(24);
const TAB_HEIGHT = scaleSize(48);

/**
 * The mark and the counter let touches through, so a tap on them still reaches the picture; the
 * tabs must not, as they are pressed themselves.
 */
const styles = StyleSheet.create({
  album: { width: deviceWidth, height: HEIGHT, backgroundColor: '#F1F2F4' },
  slide: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  mark: {
    width: MARK,
    height: MARK,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: scaleSize(3),
    borderRadius: MARK / 2,
    borderColor: '#FFFFFF',
    backgroundColor: 'rgba(0,0,0,0.6)',
    pointerEvents: 'none',
  },
  vr: { position: 'relative', backgroundColor: 'transparent', transform: [{ scale: 2.4 }] },
  tabs: {
    position: 'absolute',
    bottom: EDGE,
    alignSelf: 'center',
    flexDirection: 'row',
    borderRadius: TAB_HEIGHT / 2,
    overflow: 'hidden',
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
  tab: {
    width: scaleSize(104),
    height: TAB_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: TAB_HEIGHT / 2,
  },
  currentTab: { backgroundColor: '#FFFFFF' },
  tabText: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: '#FFFFFF' },
  currentText: { color: TEXT_COLOR.TITLE },
  counter: {
    position: 'absolute',
    right: EDGE,
    bottom: EDGE,
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(6),
    height: TAB_HEIGHT,
    paddingHorizontal: scaleSize(12),
    borderRadius: scaleSize(6),
    backgroundColor: 'rgba(0,0,0,0.5)',
    pointerEvents: 'none',
  },
  counterText: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: '#FFFFFF' },
});
