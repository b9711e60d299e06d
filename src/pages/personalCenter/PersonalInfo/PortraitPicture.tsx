/*
 * Draws a portrait at a given width, with the height following from its kind.
 */
import UserRound from 'lucide-react-native/icons/user-round';
import { StyleSheet, View } from 'react-native';
import { config } from '@/core/config';
import { scaleSize } from '@/core/metrics';
import { NetworkPicture } from '@/device/NetworkPicture';
import { type AvatarKind, avatarKinds } from '../avatarKinds';

interface Props {
  kind: AvatarKind;
  /**
   * An empty address leads to the drawn figure. Any other gets `config.IMAGE_SMALL` appended here,
   * so it has to come without that ending.
   */
  url: string;
  /**
   * The height is derived from it: at a width of 96, a shape of 300 by 400 gives 96 × 400 / 300 =
   * 128.
   */
  width: number;
}

/** A portrait in the shape of its kind, small; a drawn one where there is none. */
export function PortraitPicture({ kind, url, width }: Props) {
  const shape = avatarKinds[kind];
  return (
    <View style={[styles.frame, { width, height: (width * shape.height) / shape.width }]}>
      {url ? (
        <NetworkPicture uri={url + config.IMAGE_SMALL} style={StyleSheet.absoluteFill} />
      ) : (
        <UserRound size={width / 2} color="#B8BDC6" strokeWidth={1.5} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSize(8),
    overflow: 'hidden',
    backgroundColor: '#F1F2F4',
  },
});
