import type { ReactNode } from 'react';
import { useWholeScreen } from '@/core/hooks/useWholeScreen';
import { Landscape } from '@/device/Landscape';
import { useBackKey } from '@/device/useBackKey';

interface Props {
  /** The back key goes back to the upright face. */
  onTurnBack: () => void;
  children: ReactNode;
}

/** The face of a screen that needs the phone's long side. However it is left, the phone stands upright again. */
export function WideFace({ onTurnBack, children }: Props) {
  useWholeScreen();
  useBackKey(() => {
    onTurnBack();
    return true;
  });
  return <Landscape>{children}</Landscape>;
}
