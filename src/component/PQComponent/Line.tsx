import { type DimensionValue, type StyleProp, View, type ViewStyle } from 'react-native';
import { pixelRatio } from '@/core/metrics';
import { BORDER_COLOR } from './KitThemeConstants';

export interface LineProps {
  width?: DimensionValue;
  color?: string;
  borderWidth?: number;
  /** Under the three inputs above; one of them given as 0 or empty leaves the value of `style`. */
  style?: StyleProp<ViewStyle>;
}

export function Line({ width = '100%', color = BORDER_COLOR.B_EEE, borderWidth = 1, style }: LineProps) {
  return (
    <View
      style={[
        style,
        color !== '' && { backgroundColor: color },
        borderWidth !== 0 && { height: pixelRatio(borderWidth) },
        Boolean(width) && { width },
      ]}
    />
  );
}
