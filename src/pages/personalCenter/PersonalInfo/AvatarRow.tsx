/*
 * Draws the line for one portrait: its title, a small picture to tap and, where changes are
 * allowed, a pencil. It keeps no state; the parent supplies the address and decides what the taps
 * do.
 */
import Pencil from 'lucide-react-native/icons/pencil';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/component/PQComponent/IconButton';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { type AvatarKind, avatarKinds } from '../avatarKinds';
import { PortraitPicture } from './PortraitPicture';

interface Props {
  kind: AvatarKind;
  /**
   * Empty where there is no portrait; a drawn figure takes its place and can still be tapped.
   */
  url: string;
  onPress: () => void;
  /** Missing where portraits may not be changed. */
  onEdit?: () => void;
}

/**
 * The presence of `onEdit` is itself the permission, so a parent must leave it out rather than
 * pass a function that does nothing.
 */
export function AvatarRow({ kind, url, onPress, onEdit }: Props) {
  const title = `${avatarKinds[kind].name}头像`;
  return (
    <View style={styles.row}>
      <Text style={styles.title}>{title}</Text>
      <Pressable onPress={onPress} accessibilityRole="button" accessibilityLabel={`查看${title}`}>
        <PortraitPicture kind={kind} url={url} width={scaleSize(96)} />
      </Pressable>
      {onEdit && <IconButton icon={Pencil} label={`更换${title}`} size={36} onPress={onEdit} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(18),
    paddingVertical: scaleSize(20),
    paddingRight: scaleSize(6),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  title: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
});
