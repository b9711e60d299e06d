/*
 * Offers two ways of identification as cards, each with its steps and a button that opens the
 * matching screen. The cards are drawn from the `methods` table, so a further way needs only
 * another entry there. The screen itself loads nothing and keeps no state.
 */
import IdCard from 'lucide-react-native/icons/id-card';
import ScanFace from 'lucide-react-native/icons/scan-face';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/PQComponent';
import { SoftIcon } from '@/component/shared/details/SoftIcon';
import { Page } from '@/component/shared/page/Page';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

/**
 * `title` serves as the key of a card and each step as the key of its line, so titles must differ
 * from each other, and so must the steps within one entry.
 */
const methods = [
  {
    title: '人脸识别',
    icon: ScanFace,
    steps: ['1.上传身份证 ；', '2.填写手机号（可及时获取验证码）；', '3.人脸识别（人脸需与身份证一致）；'],
    // Wrapped in a function so that the navigation happens on the press and not while the module
    // loads.
    begin: () => NavigationService.goPage({}, 'PersonVerifiedWebView'),
  },
  {
    title: '三要素认证',
    icon: IdCard,
    steps: ['1.上传身份证 ；', '2.填写手机号（手机号的注册身份需与上传的身份证一致）；', '3.上传至少2s人脸识别视频；'],
    // Passes no `callBack`, so the form opened from here has nobody to tell through `onSent`.
    begin: () => NavigationService.goPage({}, 'Certification'),
  },
];

/** The ways in which a user can prove who he is. */
export default function CertificationMethod() {
  return (
    <Page title="选择认证方式" scroll>
      {methods.map(({ title, icon, steps, begin }) => (
        <View key={title} style={styles.card}>
          <SoftIcon icon={icon} tone="blue" size={96} />
          <View style={styles.texts}>
            <Text style={styles.title}>{title}</Text>
            {steps.map((step) => (
              <Text key={step} style={styles.step}>
                {step}
              </Text>
            ))}
          </View>
          <Button type="primary" size="small" text="去认证" onPress={begin} style={styles.button} />
        </View>
      ))}
    </Page>
  );
}

/**
 * `texts` takes the room left between the icon and the button of fixed width, so long steps wrap
 * and don't push the button out of the card.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(24),
    marginTop: scaleSize(20),
    marginHorizontal: scaleSize(24),
    padding: scaleSize(28),
    borderRadius: scaleSize(20),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  texts: { flex: 1, gap: scaleSize(6) },
  title: {
    marginBottom: scaleSize(6),
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
  },
  step: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, lineHeight: scaleSize(36), color: TEXT_COLOR.T_666 },
  button: { width: scaleSize(132), height: scaleSize(60) },
});
