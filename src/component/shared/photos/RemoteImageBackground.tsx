import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { NetworkPicture } from '@/device/NetworkPicture';

interface Props {
  /** Of the picture that the server has chosen. */
  url?: string;
  /** Stands there while the server has chosen none: a picture of the app, or something drawn. */
  imageSource?: ImageSourcePropType;
  drawn?: ReactNode;
  /** Size and look of the picture. */
  imageStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A picture from the server, or the app's own one, behind what stands on it. */
export function RemoteImageBackground({ url, imageSource, drawn, imageStyle, children }: Props) {
  return (
    <View style={[styles.box, imageStyle]}>
      {url ? <NetworkPicture uri={url} style={StyleSheet.absoluteFill} /> : drawn}
      {!url && imageSource && <Image source={imageSource} style={StyleSheet.absoluteFill as StyleProp<ImageStyle>} />}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
