import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { events } from '@/core/events';
import { scaleSize } from '@/core/metrics';
import { useBackKey } from '@/device/useBackKey';
import { FONT_FAMILY, FONT_SIZE, FONT_WEIGHT, MASK, RADIOS, TEXT_COLOR } from './KitThemeConstants';
import { OverlayPortal } from './overlay/OverlayPortal';
import { type OverlayHandle, showOverlay } from './overlay/overlays';
import { QuestionBox } from './overlay/QuestionBox';

export interface DialogOptions {
  /** "confirm" adds a cancel button. */
  type?: 'alert' | 'confirm';
  title?: string;
  content?: string;
  /** In place of title and content. */
  contentComponent?: ReactNode;
  leftText?: string;
  leftTextStyle?: StyleProp<TextStyle>;
  rightText?: string;
  rightTextStyle?: StyleProp<TextStyle>;
  /** The confirm button closes the dialog before `onConfirm`; otherwise the caller closes it. */
  confirmAfterClose?: boolean;
  /** A tap beside the box cancels too, as the back key does for every question. With `false` only the buttons answer. */
  canCloseOutside?: boolean;
  onCancel?: () => void;
  onConfirm?: () => void;
}

export interface DialogHandle {
  open(): void;
  close(): void;
}

/**
 * A question above every screen: `Dialog.show` from anywhere, or the component, opened through its handle, for one
 * that goes with its screen.
 */
export function Dialog({
  ref,
  title = '提示',
  confirmAfterClose = true,
  ...options
}: DialogOptions & { ref?: Ref<DialogHandle> }) {
  const [visible, setVisible] = useState(false);
  const close = () => setVisible(false);
  useImperativeHandle(ref, () => ({ open: () => setVisible(true), close }));

  if (!visible) return null;
  const form = { ...options, title, confirmAfterClose, close, isRoomy: true };
  return (
    <OverlayPortal>
      <BackKeyCancels {...form} />
      <DialogBox {...form} />
    </OverlayPortal>
  );
}

Dialog.dialogSibling = false as OverlayHandle | false;

Dialog.show = (options: DialogOptions = {}) => {
  Dialog.hide();
  const confirmAfterClose = options.type !== 'confirm' || options.confirmAfterClose;
  const form = { ...options, confirmAfterClose, close: Dialog.hide };
  const takesBackKey = options.type === 'confirm' || options.canCloseOutside;
  Dialog.dialogSibling = showOverlay(
    <>
      {takesBackKey && <BackKeyCancels {...form} />}
      <DialogBox {...form} />
    </>,
  );
};

Dialog.hide = () => {
  if (Dialog.dialogSibling) Dialog.dialogSibling.destroy();
  Dialog.dialogSibling = false;
};

events.on('SignedOut', Dialog.hide);

interface Form extends DialogOptions {
  close: () => void;
  /** The component form has larger text. */
  isRoomy?: boolean;
}

/** The screen beneath must not close, and leave its question to the next one. */
function BackKeyCancels({ close, onCancel, canCloseOutside }: Form) {
  useBackKey(() => {
    if (canCloseOutside === false) return true;
    close();
    onCancel?.();
    return true;
  });
  return null;
}

function DialogBox({
  type = 'alert',
  title,
  content,
  contentComponent,
  leftText = '取消',
  leftTextStyle,
  rightText = '确定',
  rightTextStyle,
  confirmAfterClose,
  canCloseOutside,
  onCancel,
  onConfirm,
  close,
  isRoomy = false,
}: Form) {
  const cancel = {
    text: leftText,
    textStyle: [styles.answer, styles.cancel, leftTextStyle],
    onPress() {
      close();
      onCancel?.();
    },
  };
  const confirm = {
    text: rightText,
    textStyle: [styles.answer, styles.confirm, rightTextStyle],
    onPress() {
      if (confirmAfterClose) close();
      onConfirm?.();
    },
  };
  return (
    <QuestionBox
      fades
      veil={MASK[50]}
      onPressOutside={canCloseOutside ? cancel.onPress : undefined}
      style={styles.box}
      answers={type === 'confirm' ? [cancel, confirm] : [confirm]}
      answerHeight={scaleSize(isRoomy ? 94 : 88)}
    >
      {contentComponent ?? <Message title={title} content={content} isRoomy={isRoomy} />}
    </QuestionBox>
  );
}

function Message({ title, content, isRoomy }: Pick<Form, 'title' | 'content' | 'isRoomy'>) {
  if (!title && !content) return <Message title="Title" content="Dialog Message" />;
  return (
    <View style={styles.message}>
      {Boolean(title) && (
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      )}
      {Boolean(content) && (
        <Text numberOfLines={3} style={[styles.content, isRoomy && styles.roomy]}>
          {content}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: scaleSize(580), borderRadius: RADIOS[16] },
  message: {
    alignItems: 'center',
    gap: scaleSize(32),
    paddingVertical: scaleSize(56),
    paddingHorizontal: scaleSize(32),
  },
  title: { fontSize: FONT_SIZE.PX_36, fontWeight: '600', color: TEXT_COLOR.TITLE },
  content: {
    fontSize: FONT_SIZE.PX_28,
    lineHeight: scaleSize(42),
    textAlign: 'center',
    color: TEXT_COLOR.SUBTITLE,
  },
  roomy: { fontSize: FONT_SIZE.PX_32, lineHeight: scaleSize(46) },
  answer: { fontSize: FONT_SIZE.PX_32 },
  cancel: { color: TEXT_COLOR.T_999 },
  confirm: { fontFamily: FONT_FAMILY.MEDIUM, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.THEME },
});
