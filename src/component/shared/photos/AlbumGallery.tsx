/*
 * Shows an album through PictureGallery, with a bar of groups below it. The caller holds the
 * index: swipes and group buttons only report a new one through onChange, and nothing moves on
 * until it comes back as a prop. The bar thinks in groups, so the picture index is turned into a
 * group on the way in and a group into its first picture on the way out. Its only state of its own
 * is the mark on a group without pictures.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import { Pressable, type ScrollView, StyleSheet, Text, View } from 'react-native';
import PictureGallery from '@/component/PQComponent/PictureGallery';
import { SideScroller } from '@/component/shared/lists/SideScroller';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { watermark } from '@/core/watermark';
import { type AlbumGroup, allPictures, firstOfGroup, groupOfPicture } from './albumGroups';

interface Props {
  groups: readonly AlbumGroup[];
  /** The picture shown, counted over all groups from 0. */
  index: number;
  onChange: (index: number) => void;
  onTap?: () => void;
  onLongPress?: () => void;
  hidesGroups?: boolean;
}

/** An album in full on black; below it a button for each group leads to that group's first picture. */
export function AlbumGallery({ groups, index, onChange, onTap, onLongPress, hidesGroups = false }: Props) {
  // An empty address stays empty instead of becoming a bare watermark suffix, and keeps its place
  // so that index still fits.
  const images = useMemo(() => allPictures(groups).map((uri) => uri && uri + watermark.default.l), [groups]);
  return (
    <View style={styles.album}>
      <View style={styles.pictures}>
        {images.length > 0 && (
          <PictureGallery images={images} index={index} onChange={onChange} onTap={onTap} onLongPress={onLongPress} />
        )}
      </View>
      {!hidesGroups && (
        <GroupBar
          groups={groups}
          current={groupOfPicture(groups, index)}
          onChange={(group) => onChange(firstOfGroup(groups, group))}
        />
      )}
    </View>
  );
}

interface GroupBarProps {
  groups: readonly AlbumGroup[];
  current: number;
  /**
   * Gets a position in groups, not a picture index.
   */
  onChange: (group: number) => void;
}

function GroupBar({ groups, current: shown, onChange }: GroupBarProps) {
  const bar = useRef<ScrollView>(null);
  /** A group without pictures leads nowhere: it is only marked, until another picture comes. */
  const [empty, setEmpty] = useState<{ group: number; beside: number }>();
  // The mark holds only while the shown group is the one it was set beside. With group 0 shown, a
  // tap on empty group 2 marks 2; once group 1 is shown, 1 is marked.
  const current = empty?.beside === shown ? empty.group : shown;
  // Only a group with pictures is reported, as an empty one has no first picture to lead to.
  const choose = (group: number) => {
    const hasPictures = groups[group].imageList.length > 0;
    setEmpty(hasPictures ? undefined : { group, beside: shown });
    // A tap on the marked group does nothing, so the reader keeps his place in it. If an empty
    // group is marked, a tap on the shown one does lead back to its first picture.
    if (hasPictures && group !== current) onChange(group);
  };
  // Scrolls to about one button before the current, which leaves a neighbour in reach. The buttons
  // are as wide as their text, so 160 is only an approximate step; group 3 scrolls by two steps,
  // groups 0 and 1 to the start.
  useEffect(() => bar.current?.scrollTo({ x: Math.max(current - 1, 0) * scaleSize(160), animated: true }), [current]);
  return (
    <View style={styles.bar} accessibilityRole="tablist">
      <SideScroller ref={bar} contentContainerStyle={styles.groups}>
        {groups.map(({ name, imageList }, group) => (
          <Pressable
            key={`${name}${group}`}
            style={[styles.group, group === current && styles.currentGroup]}
            onPress={() => choose(group)}
            accessibilityRole="tab"
            aria-selected={group === current}
          >
            <Text style={styles.groupText}>{`${name}(${imageList.length})`}</Text>
          </Pressable>
        ))}
      </SideScroller>
    </View>
  );
}

/**
 * The pictures take whatever height the bar leaves, and all of it when the bar is hidden.
 */
const styles = StyleSheet.create({
  album: { flex: 1, backgroundColor: '#000000' },
  pictures: { flex: 1 },
  bar: { height: scaleSize(120) },
  groups: { alignItems: 'center', gap: scaleSize(12), paddingHorizontal: scaleSize(24) },
  group: { paddingHorizontal: scaleSize(24), paddingVertical: scaleSize(12), borderRadius: scaleSize(8) },
  currentGroup: { backgroundColor: TEXT_COLOR.T_333 },
  groupText: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: '#FFFFFF' },
});
