/*
 * Shows a message's text with its web addresses, mail addresses and phone numbers as links.
 * textParts cuts the text, draw turns the pieces into nested Text, and the kind of a piece picks
 * both its style and what a tap does.
 */
import { Platform, StyleSheet, Text } from 'react-native';
import { copyText } from '@/component/shared/contact/copyText';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { writeMail } from '@/device/mail';
import { type TextPart, textParts } from './chatMessageHelper';

interface Props {
  text: string;
  onPhone: (number: string) => void;
}

/** What someone has written; numbers and addresses in it can be tapped. */
export function MessageText({ text, onPhone }: Props) {
  // The keys are the kinds of TextPart; a new kind needs an entry here and in styles.
  const open = {
    phone: onPhone,
    web: openWebPage,
    // If the mail cannot be started, the address is copied instead.
    mail: (address: string) => writeMail(address).catch(() => copyText(address)),
  };
  // Pieces without a kind stay bare strings and take the look of the outer Text.
  const draw = ({ text: words, kind }: TextPart, index: number) =>
    kind ? (
      <Text key={index} style={styles[kind]} onPress={() => open[kind](words)} accessibilityRole="link">
        {words}
      </Text>
    ) : (
      words
    );
  return <Text style={styles.text}>{textParts(text).map(draw)}</Text>;
}

const openWebPage = (address: string) => {
  const title = address.replace(/^https?:\/\//i, '');
  NavigationService.pushPage({ url: title === address ? `http://${address}` : address, title }, 'WebViewH5');
};

const INK = '#191F25';

/**
 * On Android a mail address has the colour of the plain text but can be tapped all the same.
 */
const styles = StyleSheet.create({
  text: {
    paddingVertical: scaleSize(16),
    paddingHorizontal: scaleSize(24),
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    lineHeight: scaleSize(48),
    color: INK,
  },
  phone: { color: TEXT_COLOR.THEME },
  web: { color: TEXT_COLOR.THEME, textDecorationLine: 'underline' },
  mail: { color: Platform.OS === 'android' ? INK : TEXT_COLOR.THEME },
});
