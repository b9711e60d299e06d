/*
 * Draws an account's picture as a circle with its platform's icon over the lower right corner.
 */
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/component/shared/contact/Avatar';
import { PlatformIcon } from '@/component/shared/media/PlatformIcon';
import { platformOf } from '@/component/shared/media/videoPlatforms';
import { scaleSize } from '@/core/metrics';
import type { BoundAccount } from '@/services/shortVideoRecords';

interface Props {
  account: Pick<BoundAccount, 'image' | 'accountType'>;
  /** Design units. */
  size: number;
}

/** The picture of an account, with the mark of its platform. */
export function AccountPortrait({ account: { image, accountType }, size }: Props) {
  // Half of this side is the corner radius, which turns the square into a circle; the icon keeps
  // its own size of 36 whatever is passed.
  const side = scaleSize(size);
  return (
    <View>
      <Avatar
        onePhotoId={image ? { uri: image } : undefined}
        style={{ width: side, height: side, borderRadius: side / 2 }}
      />
      <PlatformIcon platform={platformOf(accountType)} size={36} style={styles.mark} />
    </View>
  );
}

/**
 * The negative offsets push the mark slightly past the picture's box.
 */
const styles = StyleSheet.create({
  mark: { position: 'absolute', right: -scaleSize(4), bottom: -scaleSize(4), borderWidth: 1, borderColor: '#FFFFFF' },
});
