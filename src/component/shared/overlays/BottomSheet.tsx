import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { PQModalBox, type PQModalBoxProps } from '@/component/PQComponent/PQModalBox';
import { scaleSize } from '@/core/metrics';

interface Props extends Omit<PQModalBoxProps, 'contentView' | 'position' | 'entry' | 'coverScreen'> {
  children: ReactNode;
}

/** A panel with round corners that rises from the foot of the screen. */
export const BottomSheet = ({ style, children, ...panel }: Props) => (
  <PQModalBox
    animationDuration={200}
    {...panel}
    position="bottom"
    entry="bottom"
    coverScreen
    style={[styles.sheet, style]}
    contentView={children}
  />
);

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: scaleSize(20), borderTopRightRadius: scaleSize(20), overflow: 'hidden' },
});
