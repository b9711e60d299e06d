/*
 * Shows a web tour of a house over the whole screen with a floating header, and covers the wait
 * with the loading overlay. The effect raises the overlay, and the end of the page's loading asks
 * for it to be taken down after a short delay.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loading } from '@/component/shared/overlays/Loading';
import { FloatingHeader } from '@/component/shared/page/FloatingHeader';
import { WebFrame } from '@/component/shared/page/WebFrame';
import { useScreen } from '@/core/hooks/useScreen';
import { useWholeScreen } from '@/core/hooks/useWholeScreen';
import type { ScreenProps } from '@/core/routes';
import { isWebAddress } from '@/core/utils/webAddress';

/** The tour's page is loaded a moment before it has drawn anything. */
const UNTIL_DRAWN = 600;

/**
 * The flag joins an existing query with "&" and starts one with "?" otherwise, so "tour?id=1"
 * becomes "tour?id=1&tvEnble=true".
 */
const tourOf = (vrUrl: string) => `${vrUrl}${vrUrl.includes('?') ? '&' : '?'}tvEnble=true`;

/** A tour through a house, over the whole screen. */
export default function VrLink({ params: { vrUrl } }: ScreenProps<{ vrUrl: string }>) {
  const { leaveAfter } = useScreen();
  useWholeScreen();
  useEffect(() => {
    if (isWebAddress(vrUrl)) Loading.show();
    // The cleanup takes the overlay down when the screen is left early or the address changes, as
    // it would otherwise stay over the next screen.
    return Loading.hidden;
  }, [vrUrl]);

  return (
    <View style={styles.screen}>
      <WebFrame url={tourOf(vrUrl)} onEnd={() => leaveAfter(UNTIL_DRAWN, Loading.hidden)} agent="pqzfApp" />
      <FloatingHeader />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#FFFFFF' },
});
