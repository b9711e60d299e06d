import type { ComponentType } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

/** A picture file or address, or one of the drawn icons (`lucide-react-native/icons/…`). */
export type PictureSource = ImageSourcePropType | DrawnIcon;
type DrawnIcon = ComponentType<{ size?: number; color?: string; strokeWidth?: number }>;

interface Props {
  source: PictureSource;
  /** The picture fills this box, whose width is a number. */
  style: StyleProp<ViewStyle>;
  /** Of a drawn icon. */
  color?: string;
}

const isDrawn = (source: PictureSource): source is DrawnIcon =>
  typeof source === 'function' || (typeof source === 'object' && '$$typeof' in source);

export function Picture({ source, style, color }: Props) {
  if (!isDrawn(source)) return <Image source={source} resizeMethod="resize" style={style as StyleProp<ImageStyle>} />;
  const Icon = source;
  const { width, padding } = StyleSheet.flatten(style);
  return (
    <View style={[styles.icon, style]}>
      <Icon size={pointsOf(width) - 2 * pointsOf(padding)} color={color} strokeWidth={1.75} />
    </View>
  );
}

const pointsOf = (size: unknown) => (typeof size === 'number' ? size : 0);

const styles = StyleSheet.create({ icon: { alignItems: 'center', justifyContent: 'center' } });
