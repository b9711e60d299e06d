import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { OverlayPortal } from '@/component/PQComponent/overlay/OverlayPortal';
import { QuestionBox } from '@/component/PQComponent/overlay/QuestionBox';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR } from '@/core/ThemeTokens';
import { useBackKey } from '@/device/useBackKey';

export interface ConfirmModalProps<Owner = undefined> {
  modalVisible?: boolean;
  /** "confirm": two buttons, otherwise one. */
  type?: 'confirm' | 'alert';
  /** A picture that rises above the dialog. */
  crest?: ReactNode;
  showTitle?: boolean;
  titleText?: string;
  showContent?: boolean;
  content?: ReactNode;
  /** `content` is an element and drawn as it is. */
  contentNotText?: boolean;
  /** Off: a text without a title is aligned left. */
  contentCenter?: boolean;
  leftBtnText?: string;
  leftBtnStyle?: StyleProp<TextStyle>;
  leftBtnClick?: (owner: Owner) => void;
  rightBtnText?: string;
  rightBtnStyle?: StyleProp<TextStyle>;
  rightBtnClick?: (owner: Owner) => void;
  alertBtnText?: string;
  alertBtnStyle?: StyleProp<TextStyle>;
  alertBtnClick?: (owner: Owner) => void;
  /** Handed back to every action. */
  thisComponent?: Owner;
  /** Asks the screen to turn `modalVisible` off: the dialog never hides itself. */
  onClose?: (owner: Owner) => void;
  canCloseOutSide?: boolean;
  /** The right button calls `onClose` before its own action. */
  confirmIsClose?: boolean;
}

/** The question of a screen that decides itself when it shows. */
export function ConfirmModal<Owner = undefined>({ modalVisible = false, ...question }: ConfirmModalProps<Owner>) {
  if (!modalVisible) return null;
  return (
    <OverlayPortal>
      <Question {...question} />
    </OverlayPortal>
  );
}

function Question<Owner>({
  type,
  crest,
  showTitle = true,
  titleText = '提示',
  showContent = true,
  content,
  contentNotText = false,
  contentCenter = true,
  leftBtnText = '取消',
  leftBtnStyle,
  leftBtnClick,
  rightBtnText = '确认',
  rightBtnStyle,
  rightBtnClick,
  alertBtnText = '确认',
  alertBtnStyle,
  alertBtnClick,
  thisComponent,
  onClose,
  canCloseOutSide = true,
  confirmIsClose = true,
}: ConfirmModalProps<Owner>) {
  const owner = thisComponent as Owner;
  const close = () => onClose?.(owner);
  useBackKey(() => {
    close();
    return true;
  });

  const left = {
    text: leftBtnText,
    textStyle: [styles.answer, leftBtnStyle],
    onPress() {
      leftBtnClick?.(owner);
      close();
    },
  };
  const right = {
    text: rightBtnText,
    textStyle: [styles.answer, styles.main, rightBtnStyle],
    onPress() {
      if (confirmIsClose) close();
      rightBtnClick?.(owner);
    },
  };
  const only = {
    text: alertBtnText,
    textStyle: [styles.answer, styles.main, alertBtnStyle],
    onPress() {
      alertBtnClick?.(owner);
      close();
    },
  };

  const hasTitle = showTitle && Boolean(titleText);
  const hasContent = showContent && isPresent(content);
  const outside = { onPress: canCloseOutSide ? close : undefined, accessible: false, tabIndex: -1 } as const;
  return (
    <QuestionBox
      veil="rgba(0,0,0,0.7)"
      onPressOutside={outside.onPress}
      style={styles.box}
      answers={type === 'confirm' ? [left, right] : [only]}
      answerHeight={scaleSize(100)}
      crest={crest}
    >
      {hasTitle && (
        <Pressable {...outside} style={[styles.row, hasContent && styles.aboveContent]}>
          <Text style={styles.title}>{titleText}</Text>
        </Pressable>
      )}
      {hasContent && contentNotText && <View style={[styles.row, hasTitle && styles.belowTitle]}>{content}</View>}
      {hasContent && !contentNotText && (
        <Pressable {...outside} style={[styles.row, hasTitle && styles.belowTitle]}>
          <Text style={[styles.content, !hasTitle && !contentCenter && styles.left]}>{content}</Text>
        </Pressable>
      )}
    </QuestionBox>
  );
}

const isPresent = (content: ReactNode) => content !== undefined && content !== null && content !== '';

const styles = StyleSheet.create({
  box: { width: scaleSize(590), borderRadius: scaleSize(20) },
  row: { minHeight: scaleSize(40), paddingVertical: scaleSize(50), paddingHorizontal: scaleSize(30) },
  aboveContent: { paddingBottom: 0 },
  belowTitle: { paddingTop: scaleSize(20) },
  title: { textAlign: 'center', fontSize: scaleSize(36), fontWeight: FONT_WEIGHT, color: '#000000' },
  content: { textAlign: 'center', fontSize: scaleSize(30), lineHeight: scaleSize(43), color: '#888888' },
  left: { textAlign: 'left' },
  answer: { fontSize: scaleSize(32), color: TEXT_COLOR.T_333 },
  main: { fontWeight: FONT_WEIGHT, color: TEXT_COLOR.THEME },
});
