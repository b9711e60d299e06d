import type { ReactNode } from 'react';
import { Keyboard } from 'react-native';
import { overlaySlot } from '../overlay/overlays';
import type { WheelData, WheelValue } from './wheelData';

export interface WheelOptions {
  data: WheelData;
  /** What the wheel shows first, one value a column. */
  selected?: readonly WheelValue[];
  title?: string;
  confirmText?: string;
  cancelText?: string;
  /** Dims the screen; a tap beside the wheel puts it away. */
  backdrop?: boolean;
  onConfirm?: (values: WheelValue[], indexes: number[]) => void;
  onCancel?: () => void;
  /** Each time the wheel comes to rest on other values. */
  onSelect?: (values: WheelValue[]) => void;
  /** Put away without an answer: by the back key or a tap beside it. */
  onDismiss?: () => void;
}

const slot = overlaySlot();
let newest = 0;
let draw: ((isOpen: boolean) => ReactNode) | undefined;

/** The app's one wheel. */
export const wheelPicker = {
  async show(options: WheelOptions) {
    Keyboard.dismiss();
    newest += 1;
    const mine = newest;
    const loaded = await import('./WheelSheet').catch(() => undefined);
    if (mine !== newest) return;
    if (!loaded) return options.onDismiss?.();

    const { WheelSheet } = loaded;
    draw = (isOpen) => <WheelSheet {...options} isOpen={isOpen} hide={wheelPicker.hide} onGone={slot.clear} />;
    slot.show(draw(true));
  },

  hide() {
    newest += 1;
    if (draw) slot.update(draw(false));
  },
};
