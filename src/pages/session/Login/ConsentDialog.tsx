/*
 * Keeps the consent question as a layer that its screen opens and closes through a ref. Agreeing
 * stores the flag 'Agree', which Login reads before each sign-in, emits events and closes the
 * layer; refusing calls leaveApp and stores nothing. The links leave the dialog open, so it is
 * still there when the user comes back from reading.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { Platform, Pressable, StyleSheet, Text, View } from 'react-native';
import { AppStorage } from '@/core/AppStorage';
import { events } from '@/core/events';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { leaveApp } from '@/device/leaveApp';

/**
 * The open state stays inside the dialog; the screen keeps no flag of its own and calls these
 * instead.
 */
export interface ConsentDialogHandle {
  open(): void;
  close(): void;
}

interface Props {
  ref: Ref<ConsentDialogHandle>;
  pushToPrivacy: () => void;
  pushToAgreement: () => void;
}

/** Asks for consent over the sign-in form. It belongs to that screen, so the pages its links open lie above it. */
export function ConsentDialog({ ref, pushToPrivacy, pushToAgreement }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  // setIsOpen is stable, so a handle taken at one render still works after later ones.
  useImperativeHandle(ref, () => ({ open: () => setIsOpen(true), close }));

  const agree = () => {
    if (Platform.OS === 'android') events.emit('notificationPermission');
    // Handed to storage before ConsentAgreement goes out, so that listeners are told after the
    // consent is recorded.
    AppStorage.save('Agree', true);
    events.emit('ConsentAgreement');
    close();
  };

  // Stands after the hooks, which React must meet in the same order at each render; the handle
  // exists even while nothing is drawn.
  if (!isOpen) return null;
  return (
    <View style={styles.backdrop} role="dialog" aria-modal>
      <View style={styles.card}>
        <Text style={styles.title}>在线服务协议和隐私协议</Text>
        <Text style={styles.text}>
          在使用本“软件”前，您需要仔细阅读《Pelqo找房用户隐私协议》（本协议）的条款。需要您直接接受本协议的全部条款，否则不能使用本“软件”。您的使用行为即视为您已阅读并同意本协议全部条款的约束。
        </Text>
        <Text style={styles.text}>
          查看完整版
          <Text style={styles.link} onPress={pushToPrivacy} accessibilityRole="link">
            隐私政策
          </Text>
          和
          <Text style={styles.link} onPress={pushToAgreement} accessibilityRole="link">
            用户协议
          </Text>
        </Text>
        <Pressable style={styles.agree} onPress={agree} accessibilityRole="button">
          <Text style={styles.agreeText}>同意</Text>
        </Pressable>
        <Pressable style={styles.refuse} onPress={leaveApp} accessibilityRole="button">
          <Text style={styles.refuseText}>拒绝</Text>
        </Pressable>
      </View>
    </View>
  );
}

/**
 * The backdrop fills its parent and zIndex lifts it over the form, so the dialog must be rendered
 * inside a view that spans the page.
 */
const styles = StyleSheet.create({
  backdrop: {
    ...StyleSheet.absoluteFillObject,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: scaleSize(64),
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
  card: {
    width: '100%',
    paddingHorizontal: scaleSize(40),
    paddingTop: scaleSize(48),
    paddingBottom: scaleSize(16),
    borderRadius: scaleSize(24),
    backgroundColor: '#FFFFFF',
  },
  title: {
    marginBottom: scaleSize(24),
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: '600',
    color: TEXT_COLOR.TITLE,
  },
  text: {
    marginBottom: scaleSize(16),
    lineHeight: scaleSize(44),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: TEXT_COLOR.T_666,
  },
  link: { color: TEXT_COLOR.THEME },
  agree: {
    height: scaleSize(84),
    marginTop: scaleSize(16),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSize(16),
    backgroundColor: TEXT_COLOR.THEME,
  },
  agreeText: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: TEXT_COLOR.T_FFF },
  refuse: { height: scaleSize(88), alignItems: 'center', justifyContent: 'center' },
  refuseText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_999 },
});
