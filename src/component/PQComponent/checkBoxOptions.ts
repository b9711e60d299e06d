import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { PictureSource } from './Picture';

/** How a check box shows its options, in both layouts. */
export interface OptionLook {
  /** Tiles in a row of the grid. */
  column?: number;
  numberOfLines?: number;
  /** A line after each row of the list. */
  isBorder?: boolean;
  itemActiveIcon?: PictureSource;
  /** Shown on a picked option in place of the mark. */
  itemActiveComponent?: ReactNode;
  listStyle?: StyleProp<ViewStyle>;
  itemStyle?: StyleProp<ViewStyle>;
  itemActiveStyle?: StyleProp<ViewStyle>;
  itemTextStyle?: StyleProp<TextStyle>;
  itemActiveTextStyle?: StyleProp<TextStyle>;
  itemIconStyle?: StyleProp<ViewStyle>;
}

export interface OptionsProps extends OptionLook {
  options: readonly { text: string; isPicked: boolean }[];
  role: 'radio' | 'checkbox';
  onPress(position: number): void;
}
