import Camera from 'lucide-react-native/icons/camera';
import { Pressable, StyleSheet, View } from 'react-native';
import { ImageUploadSheet } from '@/component/shared/photos/ImageUploadSheet';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import { MemberAvatar } from './MemberAvatar';

interface Props {
  avatar: string;
  /** Design units. */
  size?: number;
  /** Shows that the picture can be changed. */
  hasMark: boolean;
  /** Gets the address of the uploaded picture. */
  onPicked: (avatar: string) => void;
}

/** The picture of a group; a tap offers to take or choose another one. */
export function GroupPicture({ avatar, size, hasMark, onPicked }: Props) {
  const pick = () => ImageUploadSheet.show({ callBackFun: ([address]: string[]) => onPicked(address) });

  return (
    <Pressable onPress={pick} accessibilityRole="button" accessibilityLabel="修改群头像">
      <MemberAvatar avatar={avatar} size={size} />
      {hasMark && (
        <View style={styles.mark}>
          <Camera size={scaleSize(22)} color={TEXT_COLOR.T_FFF} />
        </View>
      )}
    </Pressable>
  );
}

const MARK = scaleSize(40);

const styles = StyleSheet.create({
  mark: {
    position: 'absolute',
    right: -scaleSize(6),
    bottom: -scaleSize(4),
    width: MARK,
    height: MARK,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: MARK / 2,
    borderWidth: scaleSize(3),
    borderColor: TEXT_COLOR.T_FFF,
    backgroundColor: TEXT_COLOR.THEME,
  },
});
