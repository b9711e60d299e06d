/*
 * Takes a comment on an announcement and posts it. The text is held here and checked on each
 * change, so the button, the counter and the request work on the same value. After a successful
 * post the detail page is told to reload and this screen closes; after a failure it stays with the
 * text untouched.
 */
import { useState } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { Page } from '@/component/shared/page/Page';
import { ANNOUNCEMENT_ACTION } from '@/core/announcementActions';
import { events } from '@/core/events';
import { useScreen } from '@/core/hooks/useScreen';
import { scaleSize, setSpText } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import { announcementApi } from '@/services/announcementService';

/**
 * Counted as string length, in which many emoji take two.
 */
const LONGEST = 200;

export default function AnnouncementComment({ params: { noticeId } }: ScreenProps<{ noticeId: string }>) {
  const [content, setContent] = useState('');
  const { closeScreen } = useScreen();

  // Leading blanks go before the length is checked, so 201 characters that begin with one space
  // are accepted as 200. A text still too long is refused whole, not cut, and the field keeps its
  // former value. Blanks alone become an empty text, which keeps the button disabled.
  const change = (text: string) => {
    const next = text.trimStart();
    if (next.length <= LONGEST) setContent(next);
  };

  const submit = async () => {
    try {
      await announcementApi.postCommentAction({ action: ANNOUNCEMENT_ACTION.comment, noticeId, comment: content });
    } catch {
      // Leaves before the event and the closing, so the user can submit the same text again.
      return;
    }
    // Heard by AnnouncementDetail, which reloads and then shows the new comment.
    events.emit('refreshAnnouncementDetailListen');
    closeScreen();
  };

  return (
    <Page title="评论" scroll mainButton={{ text: '提交', onPress: submit, disabled: content === '' }}>
      <View style={styles.card}>
        <TextInput
          style={styles.input}
          multiline
          value={content}
          onChangeText={change}
          placeholder="请输入"
          placeholderTextColor={TEXT_COLOR.T_999}
          autoFocus
        />
        <Text style={[styles.count, content !== '' && styles.counting]}>
          {content.length}
          <Text style={styles.count}>/{LONGEST}</Text>
        </Text>
      </View>
    </Page>
  );
}

/**
 * The inner Text sets the grey again, so only the typed number takes the theme colour and the
 * limit does not.
 */
const styles = StyleSheet.create({
  card: {
    margin: scaleSize(24),
    padding: scaleSize(24),
    borderRadius: scaleSize(16),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  input: {
    height: scaleSize(320),
    padding: 0,
    fontSize: setSpText(30),
    lineHeight: setSpText(46),
    color: TEXT_COLOR.TITLE,
    textAlignVertical: 'top',
  },
  count: { marginTop: scaleSize(12), textAlign: 'right', fontSize: setSpText(24), color: TEXT_COLOR.T_999 },
  counting: { color: TEXT_COLOR.THEME },
});
