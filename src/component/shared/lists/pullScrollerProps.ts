import type { Ref } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';
import type { Pull } from '@/component/PQComponent/PQBigList/pullGrip';

export interface PullScrollerProps extends ScrollViewProps {
  ref?: Ref<ScrollView>;
  pull: Pull;
  /** The wheel of a mouse was turned on at the end. */
  onWheelAtEnd: () => void;
}
