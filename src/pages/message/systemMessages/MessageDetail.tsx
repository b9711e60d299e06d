/*
 * Loads one message by its id, shows it and reports it as read. Two loads run side by side: the
 * message itself, and the message types, whose entry named like the message's title supplies the
 * router for the house links. The text is then split around the house number to make those links,
 * and a jump link follows at its end when the message has one.
 */
import { Fragment, useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Loading } from '@/component/shared/overlays/Loading';
import { Page } from '@/component/shared/page/Page';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize, setSpText } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import { baseApi } from '@/services/baseService';
import { messageCenterApi, type SystemMessage } from '@/services/messageService';
import type { MessageTypeEnumItem } from '@/services/systemEnums';
import { jumpLinkOf, openHouse, openJumpLink, subjectOf, textOf } from './messageLinks';
import { announceRead } from './readMarks';

/** One system message, with links to what it speaks of. */
export default function MessageDetail({ params: { title, id } }: ScreenProps<{ title: string; id: string }>) {
  // Until the types arrive the list is empty, so no type matches and the house number stays plain
  // text.
  const { data: types = [] } = useLoad(() => baseApi.getSystemEnum({ type: 'messageType' }), []);
  const { data, status } = useLoad(async () => {
    // The id from the params is put over the reply, so marking as read and announcing work with
    // the id the lists know. An empty reply is passed on as it is.
    const detail = await messageCenterApi.getMessageDetail(id);
    // The reply need not name the message.
    return detail && { ...detail, id };
  }, [id]);
  // Data counts only in the ready state, so nothing is shown or marked as read during a load or
  // after a failure.
  const message = status === 'ready' ? data : undefined;

  useEffect(() => {
    if (status !== 'loading') return;
    Loading.show();
    // Returned as the effect's cleanup: it runs when the status changes or the screen unmounts, so
    // leaving early also takes the overlay away.
    return Loading.hidden;
  }, [status]);

  useEffect(() => {
    // A message whose `isRead` is missing is reported too; only a truthy value skips the request.
    if (!message || message.isRead) return;
    // The lists and counts hear of it only after the server accepted it. A failure is ignored, and
    // the message keeps its unread mark.
    messageCenterApi.setOneMessageRead({ id: message.id }).then(
      () => announceRead([message.id]),
      () => undefined,
    );
  }, [message]);

  return (
    <Page scroll style={styles.page}>
      {message && (
        <Text style={styles.title} numberOfLines={2}>
          {message.title}
        </Text>
      )}
      <View style={styles.facts}>
        <Text style={styles.category}>{title}</Text>
        <Text style={styles.time}>{message?.createTime}</Text>
      </View>
      {message && <MessageText message={message} type={types.find(({ name }) => name === message.title)} />}
    </Page>
  );
}

function MessageText({ message, type }: { message: SystemMessage; type?: MessageTypeEnumItem }) {
  const subject = subjectOf(message);
  const link = jumpLinkOf(message);
  const text = textOf(message);
  // With the number A1, "房源A1已下架" becomes "房源" and "已下架", and a link is drawn before every piece
  // but the first. A number at the very end leaves an empty last piece, so its link is still
  // drawn. An empty number must not reach `split`, which would cut the text into single
  // characters. Both strings have had their whitespace removed, so they can match.
  const pieces = type && subject.houseNo ? text.split(subject.houseNo) : [text];
  return (
    <Text style={styles.text}>
      {pieces.map((piece, position) => (
        <Fragment key={position}>
          {position > 0 && (
            <Text style={styles.house} onPress={() => openHouse(type?.router, subject)} accessibilityRole="link">
              {subject.houseNo}
            </Text>
          )}
          {piece}
        </Fragment>
      ))}
      {link && (
        <Text style={styles.link} onPress={() => openJumpLink(link)} accessibilityRole="link">
          点击查看
        </Text>
      )}
    </Text>
  );
}

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    gap: scaleSize(64),
    paddingHorizontal: scaleSize(48),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  title: { marginTop: scaleSize(24), fontSize: setSpText(54), fontWeight: '600', color: TEXT_COLOR.TEXT_VVI_COLOR },
  facts: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(16) },
  category: { fontSize: setSpText(28), color: TEXT_COLOR.TEXT_425987_COLOR },
  time: { fontSize: setSpText(28), color: TEXT_COLOR.TEXT_VVIII_COLOR },
  text: { fontSize: setSpText(32), lineHeight: scaleSize(52), color: TEXT_COLOR.TEXT_VVI_COLOR },
  house: { color: TEXT_COLOR.TEXT_BLUE_VII_COLOR },
  link: { color: TEXT_COLOR.TEXT_BLUE_VII_COLOR, textDecorationLine: 'underline' },
});
