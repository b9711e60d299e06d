/*
 * Asks React Native for the picture's natural size, passes it through answerPictureSize and uses
 * the result as the style. If the size can't be read, nothing is rendered and the answer stands
 * without its picture.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { deviceWidth, scaleSize } from '@/core/metrics';
import { NetworkPicture } from '@/device/NetworkPicture';
import { answerPictureSize } from './answerPictureSize';

/** Shown once its size is known. */
export function AnswerPicture({ uri }: { uri: string }) {
  const [size, setSize] = useState<{ width: number; height: number }>();
  useEffect(() => {
    // The 48 are the page's side margins, 24 on the left and 24 on the right.
    const available = deviceWidth - scaleSize(48);
    Image.getSize(
      uri,
      (width, height) => setSize(answerPictureSize({ width, height }, available)),
      () => undefined,
    );
  }, [uri]);
  return size && <NetworkPicture uri={uri} style={[styles.picture, size]} />;
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', marginTop: scaleSize(24), borderRadius: scaleSize(12) },
});
