/*
 * Lays out a sliding panel as content above an optional footer. Props that concern neither content
 * nor footer go straight on to `SlidingPanel`, `onClosed` among them, and `modalBoxRef` becomes
 * its ref. With `hasFooter`, the caller's `footerView` comes before the built-in row of reset,
 * next and confirm. Those buttons only call their handlers, and no open or closed state is held
 * here.
 */
import RotateCcw from 'lucide-react-native/icons/rotate-ccw';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import { Button, type ButtonProps } from './Button';
import { BORDER_COLOR, TEXT_COLOR } from './KitThemeConstants';
import { type PanelHandle, SlidingPanel, type SlidingPanelProps } from './overlay/SlidingPanel';

/**
 * `ref` and `children` are left out because the box fills them itself, from `modalBoxRef` and
 * `contentView`. `onClosed` is taken out to be declared again as required.
 */
export interface PQModalBoxProps extends Omit<SlidingPanelProps, 'ref' | 'children' | 'onClosed'>, PanelFooterProps {
  onClosed: () => void;
  /** Fills the panel above the footer. */
  contentView: ReactNode;
  hasFooter?: boolean;
  /** In place of the built-in footer. */
  footerView?: ReactNode;
  modalBoxRef?: (panel: PanelHandle | null) => void;
}

interface PanelFooterProps {
  hasReset?: boolean;
  /** Leads on within the panel, such as to its next part. */
  nextText?: string;
  onNext?: () => void;
  confirmText?: string;
  confirmType?: ButtonProps['type'];
  onReset?: () => void;
  onConfirm?: () => void;
}

/** A panel of filters or choices. Its footer's buttons leave it open: the screen closes it with `isOpen`. */
export function PQModalBox({
  contentView,
  hasFooter = false,
  footerView,
  hasReset,
  nextText,
  onNext,
  confirmText,
  confirmType,
  onReset,
  onConfirm,
  modalBoxRef,
  ...panel
}: PQModalBoxProps) {
  // Only the built-in footer of a panel at the bottom gets a spacer of this height, which lifts
  // its buttons above the inset. A `footerView` has to allow for the inset itself.
  const { bottom } = useSafeAreaInsets();
  return (
    <SlidingPanel {...panel} ref={modalBoxRef}>
      <View style={styles.content}>{contentView}</View>
      {hasFooter &&
        (footerView ?? (
          <>
            <PanelFooter {...{ hasReset, nextText, onNext, confirmText, confirmType, onReset, onConfirm }} />
            {panel.position === 'bottom' && <View style={{ height: bottom }} />}
          </>
        ))}
    </SlidingPanel>
  );
}

/**
 * The defaults stand here because `PQModalBox` hands over undefined for whatever its caller left
 * out. An omitted `hasReset` therefore shows the reset button; it takes an explicit false to hide
 * it.
 */
function PanelFooter({
  hasReset = true,
  nextText,
  onNext,
  confirmText = '确定',
  confirmType = 'primary',
  onReset,
  onConfirm,
}: PanelFooterProps) {
  return (
    <View style={styles.footer}>
      {hasReset && (
        <Button
          text="重置"
          icon={RotateCcw}
          onPress={onReset}
          style={styles.reset}
          iconStyle={styles.resetIcon}
          textStyle={styles.resetText}
        />
      )}
      {nextText && <Button type="primary" line text={nextText} onPress={onNext} style={styles.next} />}
      <Button type={confirmType} text={confirmText} onPress={onConfirm} style={styles.confirm} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, flexShrink: 1, overflow: 'hidden' },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    height: scaleSize(120),
    paddingHorizontal: scaleSize(16),
    borderTopWidth: pixelRatio(1),
    borderColor: BORDER_COLOR.B_EEE,
  },
  reset: { flexDirection: 'column', width: scaleSize(100), height: scaleSize(96), marginRight: scaleSize(24) },
  resetIcon: { width: scaleSize(40), height: scaleSize(40), marginRight: 0 },
  resetText: { marginTop: scaleSize(2), fontSize: setSpText(24), color: TEXT_COLOR.TITLE },
  next: { flex: 1, width: undefined, marginRight: scaleSize(24) },
  confirm: { flex: 1, width: undefined },
});
