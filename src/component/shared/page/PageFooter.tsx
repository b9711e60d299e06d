import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button, type ButtonProps } from '@/component/PQComponent/Button';
import { useBusy } from '@/core/hooks/useBusy';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, LINE_COLOR } from '@/core/ThemeTokens';
import { useKeyboardOpen } from '@/device/keyboard';

export interface MainButton extends Pick<ButtonProps, 'type' | 'icon'> {
  text: string;
  /** Further taps are ignored until the promise it returns has settled. */
  onPress: () => unknown;
  disabled?: boolean;
  /** Grey, but a tap tells what is missing. */
  isIncomplete?: boolean;
}

export interface PageFooterProps {
  /** What the screen is for: stays at the bottom, above the keyboard and the home bar. */
  mainButton?: MainButton;
  /** Stands in the bottom bar, left of the main button. */
  footer?: ReactNode;
}

/** The bar at the bottom of a page, when there is anything to stand in it. */
export function PageFooter({ mainButton, footer }: PageFooterProps) {
  const homeBar = useHomeBar();
  if (!mainButton && !footer) return null;
  return (
    <View style={[styles.footer, { paddingBottom: Math.max(homeBar, SPACE) }]}>
      {footer}
      {mainButton && <MainButton {...mainButton} />}
    </View>
  );
}

function MainButton({ text, type = 'primary', icon, onPress, disabled, isIncomplete }: MainButton) {
  const [, run] = useBusy();
  return (
    <Button
      type={isIncomplete || disabled ? 'disabled' : type}
      text={text}
      icon={icon}
      disabled={disabled}
      onPress={() => run(async () => onPress())}
      style={styles.mainButton}
    />
  );
}

/** The height of the phone's home bar, which an open keyboard covers. */
function useHomeBar() {
  const { bottom } = useSafeAreaInsets();
  return useKeyboardOpen() ? 0 : bottom;
}

/** What a page leaves free below its content: for the home bar, and when it scrolls as a sign of its end. */
export function useRoomBelow({ mainButton, footer }: PageFooterProps, scrolls: boolean) {
  const homeBar = useHomeBar();
  const hasFooter = Boolean(mainButton || footer);
  return (scrolls ? END : 0) + (hasFooter ? 0 : homeBar);
}

const SPACE = scaleSize(20);
const END = scaleSize(48);

const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(20),
    paddingHorizontal: scaleSize(32),
    paddingTop: SPACE,
    borderTopWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  mainButton: { flex: 1 },
});
