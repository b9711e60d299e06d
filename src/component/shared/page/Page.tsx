import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/component/PQComponent/Button';
import { useBusy } from '@/core/hooks/useBusy';
import { useScreen } from '@/core/hooks/useScreen';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, LINE_COLOR } from '@/core/ThemeTokens';
import { AboveKeyboard, useKeyboardOpen } from '@/device/keyboard';
import { PageHeader, type PageHeaderProps } from './PageHeader';
import { WatermarkContainer } from './WatermarkContainer';

interface MainButton {
  text: string;
  /** Further taps are ignored until the promise it returns has settled. */
  onPress: () => unknown;
  disabled?: boolean;
}

export interface PageProps extends PageHeaderProps {
  /** Lets the body scroll as a whole; a list brings its own scrolling. */
  scroll?: boolean;
  /** What the screen is for: stays at the bottom, above the keyboard and the home bar. */
  mainButton?: MainButton;
  /** Stands in the bottom bar, left of the main button. */
  footer?: ReactNode;
  /** Of the body. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** What nearly every screen begins with: `<Page title="小区">…</Page>`. Its back arrow closes this screen only. */
export function Page({ scroll = false, mainButton, footer, style, children, ...header }: PageProps) {
  const { closeScreen } = useScreen();
  const hasFooter = Boolean(mainButton || footer);
  const homeBar = useHomeBar();
  const room = scroll ? SERVICE_BUTTON - (hasFooter ? FOOTER : 0) : 0;
  const body = [style, { paddingBottom: room + (hasFooter ? 0 : homeBar) }];

  return (
    <AboveKeyboard style={styles.page}>
      <PageHeader backClick={closeScreen} {...header} />
      <WatermarkContainer>
        {scroll ? (
          <ScrollView contentContainerStyle={body} keyboardShouldPersistTaps="handled">
            {children}
          </ScrollView>
        ) : (
          <View style={[styles.body, body]}>{children}</View>
        )}
      </WatermarkContainer>
      {hasFooter && (
        <View style={[styles.footer, { paddingBottom: Math.max(homeBar, FOOTER_SPACE) }]}>
          {footer}
          {mainButton && <MainButton {...mainButton} />}
        </View>
      )}
    </AboveKeyboard>
  );
}

/** The height of the phone's home bar, which an open keyboard covers. */
function useHomeBar() {
  const { bottom } = useSafeAreaInsets();
  return useKeyboardOpen() ? 0 : bottom;
}

function MainButton({ text, onPress, disabled }: MainButton) {
  const [, run] = useBusy();
  return (
    <Button
      type="primary"
      text={text}
      disabled={disabled}
      onPress={() => run(async () => onPress())}
      style={styles.mainButton}
    />
  );
}

const FOOTER_SPACE = scaleSize(20);
const FOOTER = scaleSize(130);
/** What the customer service's button covers above the window's end: the last row of a page scrolls clear of it. */
const SERVICE_BUTTON = scaleSize(370);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  body: { flex: 1 },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(20),
    paddingHorizontal: scaleSize(32),
    paddingTop: FOOTER_SPACE,
    borderTopWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  mainButton: { flex: 1, borderRadius: scaleSize(16) },
});
