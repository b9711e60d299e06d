/*
 * Stacks a header, a watermarked body and a footer, where the body is either a scroll view or a
 * plain view that fills the height. `mainButton` and `footer` go both to the footer and to the
 * calculation of the body's bottom padding. That way the room for the home bar is left once: by
 * the footer when there is one, otherwise by the body.
 */
import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useScreen } from '@/core/hooks/useScreen';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import { AboveKeyboard, keyboardDismissMode } from '@/device/keyboard';
import { PageFooter, type PageFooterProps, useRoomBelow } from './PageFooter';
import { PageHeader, type PageHeaderProps } from './PageHeader';
import { WatermarkContainer } from './WatermarkContainer';

export interface PageProps extends PageHeaderProps, PageFooterProps {
  /** Lets the body scroll as a whole; a list brings its own scrolling. */
  scroll?: boolean;
  /** Of the body. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** What nearly every screen begins with: `<Page title="小区">…</Page>`. Its back arrow closes this screen only. */
export function Page({ scroll = false, mainButton, footer, style, children, ...header }: PageProps) {
  // Only a default: a `backClick` among the header props is spread later and replaces it, even
  // when it is explicitly undefined.
  const { closeScreen } = useScreen();
  // The computed padding comes after `style`, so a `paddingBottom` given by the caller has no
  // effect.
  const body = [style, { paddingBottom: useRoomBelow({ mainButton, footer }, scroll) }];

  return (
    <AboveKeyboard style={styles.page}>
      <PageHeader backClick={closeScreen} {...header} />
      <WatermarkContainer>
        {scroll ? (
          <ScrollView
            contentContainerStyle={body}
            keyboardShouldPersistTaps="handled"
            keyboardDismissMode={keyboardDismissMode}
          >
            {children}
          </ScrollView>
        ) : (
          <View style={[styles.body, body]}>{children}</View>
        )}
      </WatermarkContainer>
      <PageFooter mainButton={mainButton} footer={footer} />
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  body: { flex: 1 },
});
