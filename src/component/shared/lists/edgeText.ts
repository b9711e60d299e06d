import { type Ref, useEffect, useState } from 'react';
import { StyleSheet, type TextStyle } from 'react-native';
import { Device, scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { isLandscapeLeft } from '@/device/orientation';

/** How the springy scroll view tells its header and footer what a pull will do. */
export interface EdgeHandle {
  changeToState: (status: string) => void;
}

export interface EdgeProps {
  ref?: Ref<EdgeHandle>;
}

export const EDGE_HEIGHT = scaleSize(88);

/** As wide as the window was when the list was first shown; a later turn of the phone changes nothing. */
export function useEdgeWidth() {
  const [width, setWidth] = useState(Device.width);
  useEffect(() => {
    isLandscapeLeft().then(
      (isTurned) => isTurned && setWidth(Device.height),
      () => undefined,
    );
  }, []);
  return width;
}

export const edgeStyles = StyleSheet.create({
  column: { flexDirection: 'column-reverse', alignItems: 'center' },
  text: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR, fontWeight: '400' } as TextStyle,
});
