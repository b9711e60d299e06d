import Svg, { Circle, Path } from 'react-native-svg';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR } from '@/core/ThemeTokens';

/** Stands with its tip on a position that is no house: the store's or the user's own. */
export const PositionPin = ({ color = TEXT_COLOR.TEXT_E64340_COLOR }: { color?: string }) => (
  <Svg width={scaleSize(38)} height={scaleSize(56)} viewBox="0 0 38 56">
    <Path
      d="M19 1C9 1 1 9 1 19c0 13 18 36 18 36s18-23 18-36C37 9 29 1 19 1Z"
      fill={color}
      stroke="#FFFFFF"
      strokeWidth={2}
    />
    <Circle cx={19} cy={19} r={7} fill="#FFFFFF" />
  </Svg>
);
