/*
 * Confirms that the video was handed in and offers a button that closes the screen. useRelease
 * puts it in place of the release sheet once the publish request has succeeded, so it asks for
 * nothing and waits for nothing itself.
 */
import { LinearGradient } from 'expo-linear-gradient';
import CircleCheckBig from 'lucide-react-native/icons/circle-check-big';
import { StyleSheet, Text } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { Page } from '@/component/shared/page/Page';
import { useScreen } from '@/core/hooks/useScreen';
import { deviceWidth, scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

/** The video is on its way to the platforms. */
export default function UnderRelease() {
  const { closeScreen } = useScreen();
  return (
    <Page title="发布" style={styles.body}>
      <LinearGradient colors={['#EAF2FD', '#D6E6FC']} style={styles.picture}>
        <CircleCheckBig size={scaleSize(140)} color={TEXT_COLOR.THEME} strokeWidth={1.5} />
      </LinearGradient>
      <Text style={styles.text}>提交成功</Text>
      <Button type="primary" onPress={closeScreen} />
    </Page>
  );
}

/**
 * Leaves a scaled 34 free on either side, as the page centres the picture. Worked out once when
 * the module loads. The height follows from it: a width of 330 gives 150.
 */
const WIDTH = deviceWidth - scaleSize(68);

const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: scaleSize(60), paddingTop: scaleSize(34), backgroundColor: '#FFFFFF' },
  picture: {
    width: WIDTH,
    height: WIDTH / 2.2,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSize(20),
  },
  text: { fontSize: TEXT_FONTSIZE.TEXT_24_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
});
