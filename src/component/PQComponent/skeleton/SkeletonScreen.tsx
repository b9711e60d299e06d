import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Fading } from './Fading';
import { listShapes } from './listShapes';
import { pageShapes } from './pageShapes';
import type { SkeletonCounts } from './pieces';

const shapes = { ...listShapes, ...pageShapes };

export type SkeletonType = keyof typeof shapes;
export const skeletonTypes = Object.keys(shapes) as SkeletonType[];

interface Props extends Partial<SkeletonCounts> {
  _Type?: SkeletonType;
  _Style?: StyleProp<ViewStyle>;
}

/** The placeholder of a list or page that is loading. Its shape is settled when it appears; only `nums` may change. */
export function SkeletonScreen({ nums, ...inputs }: Props) {
  const [{ _Type, _Style, isShowButton = true, isHorizontal = true, ...counts }] = useState(inputs);
  const draw: ((counts: SkeletonCounts) => React.ReactNode) | undefined = _Type && shapes[_Type];
  return <Fading style={_Style}>{draw?.({ ...counts, isShowButton, isHorizontal, nums })}</Fading>;
}
