/*
 * Draws the update notice over a dark veil: logo, title, an optional scrolling text and the
 * buttons. With `isForce` the decline button is missing and the back key does nothing, which
 * leaves updating as the only way on. It holds no open state of its own, so whoever shows it must
 * also take it away.
 */
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useBackKeyAbove } from '@/component/PQComponent/overlay/useBackKeyAbove';
import { useBusy } from '@/core/hooks/useBusy';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props {
  title: string;
  content?: string;
  /** Cannot be declined. */
  isForce: boolean;
  /**
   * Returns a promise so that `useBusy` can tell how long the update is running.
   */
  updateBtnClick: () => Promise<unknown>;
  cancelBtnClick: () => void;
}

export function UpdateModal({ title, content, isForce, updateBtnClick, cancelBtnClick }: Props) {
  const [, run] = useBusy();
  // The key is reported as handled even when forced; otherwise it would act on what lies beneath
  // the notice.
  useBackKeyAbove(() => {
    if (!isForce) cancelBtnClick();
    return true;
  });

  // `Boolean(content)` matters for an empty string, which would itself be rendered outside a
  // `Text` and fail on a phone.
  return (
    <View style={styles.veil}>
      <View style={styles.box} role="alertdialog" aria-modal aria-label={title}>
        <Image source={require('@/images/logo.png')} style={styles.logo} />
        <Text style={styles.title}>{title}</Text>
        {Boolean(content) && (
          <ScrollView style={styles.room}>
            <Text style={styles.content}>{content}</Text>
          </ScrollView>
        )}
        <Pressable style={styles.update} onPress={() => run(updateBtnClick)} accessibilityRole="button">
          <Text style={styles.updateText}>立即更新</Text>
        </Pressable>
        {!isForce && (
          <Pressable style={styles.cancel} onPress={cancelBtnClick} accessibilityRole="button">
            <Text style={styles.cancelText}>暂不更新</Text>
          </Pressable>
        )}
      </View>
    </View>
  );
}

/**
 * The box takes at most 80% of the height. `room` may shrink, so a long text scrolls while the
 * buttons stay in view, and does not grow, so a short text leaves no gap.
 */
const styles = StyleSheet.create({
  veil: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0,0,0,0.7)' },
  box: {
    width: scaleSize(590),
    maxHeight: '80%',
    alignItems: 'center',
    paddingHorizontal: scaleSize(40),
    paddingBottom: scaleSize(30),
    borderRadius: scaleSize(20),
    backgroundColor: '#FFFFFF',
  },
  logo: {
    width: scaleSize(180),
    height: scaleSize(180),
    marginTop: scaleSize(30),
    marginBottom: scaleSize(10),
    borderRadius: scaleSize(40),
  },
  title: {
    marginBottom: scaleSize(10),
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
  },
  room: { flexGrow: 0, flexShrink: 1, marginBottom: scaleSize(20) },
  content: {
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: scaleSize(42),
    color: TEXT_COLOR.SUBTITLE,
  },
  update: {
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    height: scaleSize(80),
    borderRadius: scaleSize(10),
    backgroundColor: TEXT_COLOR.THEME,
  },
  updateText: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: '#FFFFFF' },
  cancel: { width: scaleSize(510), alignItems: 'center', paddingTop: scaleSize(28), paddingBottom: scaleSize(10) },
  cancelText: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.T_999 },
});
