import { View } from 'react-native';
import { scaleSize } from '@/core/metrics';

/** The small square that stands for a colour of a chart. */
export const LegendSwatch = ({ bgColor = '#ffffff' }: { bgColor?: string }) => (
  <View style={{ width: SIDE, height: SIDE, borderRadius: scaleSize(2), backgroundColor: bgColor }} />
);

const SIDE = scaleSize(16);
