/*
 * Draws members as a wrapping grid, followed by up to two tiles for adding and removing. The tiles
 * use the same cell style as the members, so they fall into the same columns. Nothing is stored
 * here: the caller decides with each handler whether its tile exists. Accounts serve as keys and
 * must therefore be unique within the list.
 */
import Minus from 'lucide-react-native/icons/minus';
import Plus from 'lucide-react-native/icons/plus';
import type { ComponentType } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { deviceWidth, pixelRatio, scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { ImGroupMember } from '@/im/messageTypes';
import { MemberAvatar } from './MemberAvatar';

interface Props {
  members: ImGroupMember[];
  /** Each of these adds a tile after the members. */
  onAdd?: () => void;
  /**
   * Left out when there is nobody to remove, as ImCreateGroup does while the user is alone.
   */
  onRemove?: () => void;
}

/** The people of a group, five to a line. */
export const MemberGrid = ({ members, onAdd, onRemove }: Props) => (
  <View style={styles.grid}>
    {members.map(({ account, name, avatar, groupOwner }) => (
      <View key={account} style={styles.cell}>
        <MemberAvatar avatar={avatar} />
        {groupOwner && <Text style={styles.owner}>群主</Text>}
        <Text style={styles.name} numberOfLines={1}>
          {name}
        </Text>
      </View>
    ))}
    {onAdd && <Tile icon={Plus} label="添加成员" onPress={onAdd} />}
    {onRemove && <Tile icon={Minus} label="移除成员" onPress={onRemove} />}
  </View>
);

interface TileProps {
  /**
   * Names just the three props that Tile sets, so any component that accepts them will do.
   */
  icon: ComponentType<{ size: number; color: string; strokeWidth: number }>;
  /**
   * Read out by screen readers only; the tile shows no text.
   */
  label: string;
  onPress: () => void;
}

/**
 * The icon is renamed with a capital because JSX takes a lower-case tag for a built-in element.
 */
const Tile = ({ icon: Icon, label, onPress }: TileProps) => (
  <View style={styles.cell}>
    <Pressable
      style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={label}
    >
      <Icon size={scaleSize(44)} color={TEXT_COLOR.T_999} strokeWidth={1.5} />
    </Pressable>
  </View>
);

/**
 * Equals the default size of MemberAvatar, which the grid relies on by passing no size. Change
 * both together, or tiles, names and badges no longer match the faces.
 */
const FACE = scaleSize(96);

/**
 * Five cells of 139 and two side paddings of 24 need 743 design units; on a narrower device the
 * second value wins and five still fit. The owner badge is out of the flow, so it does not push
 * the name down: it spans 70 to 104 and hangs 8 below the face.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: scaleSize(48), paddingHorizontal: scaleSize(24) },
  cell: { width: Math.min(scaleSize(139), (deviceWidth - scaleSize(48)) / 5), alignItems: 'center' },
  owner: {
    position: 'absolute',
    top: scaleSize(70),
    width: FACE,
    height: scaleSize(34),
    lineHeight: scaleSize(34),
    borderRadius: scaleSize(17),
    overflow: 'hidden',
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_10_SIZE,
    color: TEXT_COLOR.THEME,
    backgroundColor: '#F5F9FF',
  },
  name: {
    width: FACE,
    marginTop: scaleSize(16),
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.T_666,
  },
  tile: {
    width: FACE,
    height: FACE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: FACE / 2,
    borderWidth: pixelRatio(2),
    borderStyle: 'dashed',
    borderColor: TEXT_COLOR.T_CCC,
  },
  pressed: { backgroundColor: '#F1F2F4' },
});
