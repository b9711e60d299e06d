import { Image, type ImageSource, type ImageStyle } from 'expo-image';
import UserRound from 'lucide-react-native/icons/user-round';
import { type StyleProp, StyleSheet, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import { photoAddress } from '@/core/watermark';

/** A photo's id or address, or any other picture. */
type Source = string | ImageSource | number | null;

interface Props {
  onePhotoId?: Source;
  /** Shown when there is no `onePhotoId`. */
  imgId?: Source;
  style?: StyleProp<ImageStyle>;
}

/** The round picture of a person or a store; a drawn one stands in until it is there, and when there is none. */
export function Avatar({ onePhotoId, imgId, style }: Props) {
  const { width = SIZE } = StyleSheet.flatten(style) ?? {};
  const photo = onePhotoId || imgId || undefined;
  return (
    <View style={[styles.avatar, style]}>
      <UserRound size={typeof width === 'number' ? width * 0.62 : SIZE} color="#FFFFFF" fill="#FFFFFF" />
      {/* An emptied source would leave the last photo standing. */}
      {photo !== undefined && (
        <Image
          source={typeof photo === 'string' ? photoAddress(photo) : photo}
          style={StyleSheet.absoluteFill}
          contentFit="cover"
        />
      )}
    </View>
  );
}

const SIZE = scaleSize(48);

const styles = StyleSheet.create({
  avatar: {
    width: SIZE,
    height: SIZE,
    borderRadius: scaleSize(24),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_GRAY_II_COLOR,
    overflow: 'hidden',
  },
});
