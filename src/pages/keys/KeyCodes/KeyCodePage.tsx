/*
 * Lays out a page around a QR code: the caller's children, the names of store and group, the code,
 * then the caption. The payload goes into the code as JSON text, so its field names and values are
 * what a scanner reads. The caption is used twice, as visible text and as the label of the code.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { CodePage } from '@/component/shared/codes/CodePage';
import { QrCode } from '@/component/shared/codes/QrCode';
import { scaleSize, setSpText } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR } from '@/core/ThemeTokens';
import type { UserInfo } from '@/services/accountService';
import type { KeyQRPayload } from '@/services/keyService';

interface Props {
  title: string;
  payload: KeyQRPayload;
  /** Whose store stands above the code. */
  user?: UserInfo;
  caption: string;
  /** Above the store. */
  children?: ReactNode;
}

/** A card with a code that a colleague scans to take keys. */
export function KeyCodePage({ title, payload, user, caption, children }: Props) {
  // The empty object lets the page draw before the user has loaded; the store line is then blank
  // but keeps its minimum height.
  const { storeInfo, storeGroupInfo } = user?.orgnzInfoVO ?? {};
  return (
    <CodePage title={title}>
      {children}
      <Text style={styles.store} numberOfLines={1}>
        {storeInfo?.ogzStoreName}
        {storeGroupInfo?.ogzGroupName}
      </Text>
      <View role="img" aria-label={caption}>
        <QrCode text={JSON.stringify(payload)} size={scaleSize(536)} />
      </View>
      <Text style={styles.caption}>{caption}</Text>
    </CodePage>
  );
}

const styles = StyleSheet.create({
  store: {
    maxWidth: '90%',
    minHeight: scaleSize(48),
    fontSize: setSpText(32),
    lineHeight: scaleSize(48),
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
  },
  caption: { fontSize: setSpText(28), color: TEXT_COLOR.T_666 },
});
