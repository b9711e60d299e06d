/*
 * Wraps a headline's content in a page with a share button and a sheet for sending it to WeChat.
 * Both exist only while shared is set. The button opens the sheet, and the choice in it runs
 * share, which goes through withWeChat, calls onShare and hands the card to shareMiniProgram. The
 * sheet closes after a truthy result and otherwise stays open for another try.
 */
import MessageCircle from 'lucide-react-native/icons/message-circle';
import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomSheet } from '@/component/shared/overlays/BottomSheet';
import { Page, type PageProps } from '@/component/shared/page/Page';
import { ShareWays } from '@/component/shared/sharing/ShareWays';
import { useWeChat } from '@/component/shared/sharing/useWeChat';
import { useBusy } from '@/core/hooks/useBusy';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { shareMiniProgram } from '@/device/weChat';
import { headlineShareCard, type SharedHeadline } from './headlineShareCard';

/**
 * The three picked props belong to Page; LeftIcon and backClick are passed on to it unchanged.
 */
interface Props extends Pick<PageProps, 'LeftIcon' | 'backClick' | 'scroll'> {
  /** What can be passed on, once it is there. */
  shared?: SharedHeadline;
  /** It is about to be handed to WeChat. */
  onShare?: () => void;
  children: ReactNode;
}

/** The page of one headline, from where it goes to customers. */
export function HeadlinePage({ shared, onShare, scroll, children, ...header }: Props) {
  const [isOpen, setOpen] = useState(false);
  const withWeChat = useWeChat();
  const [, run] = useBusy();
  const { bottom } = useSafeAreaInsets();

  // Takes the headline as an argument, because shared could still be undefined inside this
  // function.
  const share = (headline: SharedHeadline) =>
    run(async () => {
      // onShare is called in here and not on the tap, so it runs only when withWeChat calls send.
      // It comes before the hand-over, which lets the film page pause its player first.
      const send = () => {
        onShare?.();
        return shareMiniProgram(headlineShareCard(headline));
      };
      // A rejection is turned into false, so a failed send leaves the sheet open and throws
      // nothing out of run.
      if (await withWeChat(send).catch(() => false)) setOpen(false);
    });

  // The sheet stands beside the page and not in it, so it isn't part of the scrolling content. The
  // bottom inset is added to its padding to keep the choice clear of the system's area at the
  // screen's edge.
  return (
    <>
      <Page
        {...header}
        scroll={scroll}
        style={[styles.page, scroll && styles.margins]}
        rightView={shared && <ShareButton onPress={() => setOpen(true)} />}
      >
        {children}
      </Page>
      {shared && (
        <BottomSheet isOpen={isOpen} onClosed={() => setOpen(false)}>
          <ShareWays
            style={{ paddingBottom: bottom + scaleSize(28) }}
            ways={[{ text: '分享给微信好友', icon: MessageCircle, tone: 'green', onPress: () => share(shared) }]}
          />
        </BottomSheet>
      )}
    </>
  );
}

/**
 * The outer part fills the header's height and hitSlop adds 12 on each side, so the touch area is
 * larger than the green pill drawn inside it.
 */
const ShareButton = ({ onPress }: { onPress: () => void }) => (
  <Pressable onPress={onPress} hitSlop={12} style={styles.share} accessibilityRole="button" accessibilityLabel="分享">
    <View style={styles.shareLook}>
      <MessageCircle size={scaleSize(28)} color="#FFFFFF" strokeWidth={2} />
      <Text style={styles.shareText}>分享</Text>
    </View>
  </Pressable>
);

/**
 * The pill's radius of 26 is half its height of 52, which makes its ends fully round.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  margins: { paddingHorizontal: scaleSize(24) },
  share: { height: '100%', justifyContent: 'center', paddingRight: scaleSize(24) },
  shareLook: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(6),
    height: scaleSize(52),
    paddingHorizontal: scaleSize(14),
    borderRadius: scaleSize(26),
    backgroundColor: '#3CB298',
  },
  shareText: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: '#FFFFFF' },
});
