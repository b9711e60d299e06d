/*
 * Draws one conversation as a row of fixed height. The record comes in as a prop, but the unread
 * count and the latest message are read from the store by conversation id. Together with memo this
 * means that a new message redraws the cell it belongs to, while cells whose record and store
 * entries are unchanged are left alone.
 */
import Pin from 'lucide-react-native/icons/pin';
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { UnreadBadge } from '@/component/shared/details/UnreadBadge';
import { DateUtils } from '@/core/DateUtils';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { LatestMessageEntry } from '@/im/imReducer';
import type { ConversationRecord } from '@/im/imTables';
import { useAppSelector } from '@/store/appStore';
import { MemberAvatar } from '../contacts/MemberAvatar';
import { previewLine } from './previewLine';

/**
 * The row style and the list's placing of rows both use this, so the content has to fit within it.
 */
export const CONVERSATION_HEIGHT = scaleSize(144);

/** One chat in the list: with whom, what was said last, and how much is unread. */
export const ConversationCell = memo(function ConversationCell({ item }: { item: ConversationRecord }) {
  // Either entry may be absent. Without a count, or with 0, there is no badge; the Boolean in the
  // markup keeps a bare 0 from being rendered outside a Text, which React Native rejects. Without
  // a latest message the preview is left out.
  const unread = useAppSelector(({ im }) => im.imUnread[item.conversationId]);
  const latest = useAppSelector(({ im }) => im.lastestMessage[item.conversationId]);
  const isPinned = Boolean(item.top);

  return (
    <View style={[styles.row, isPinned && styles.pinned]}>
      <View>
        <MemberAvatar avatar={item.avatar} />
        {Boolean(unread) && <UnreadBadge value={unread} containerStyle={styles.badge} />}
      </View>
      <View style={styles.texts}>
        <View style={styles.firstLine}>
          <Names {...item} />
          <Text style={styles.time} numberOfLines={1}>
            {DateUtils._fromNowWithIM(latest?.timestamp || null)}
          </Text>
        </View>
        {latest && <Preview latest={latest} />}
      </View>
      {isPinned && (
        <View style={styles.pin} aria-label="已置顶">
          <Pin
            size={scaleSize(16)}
            color={TEXT_COLOR.TEXT_BLUE_NODATE_COLOR}
            fill={TEXT_COLOR.TEXT_BLUE_NODATE_COLOR}
          />
        </View>
      )}
    </View>
  );
});

function Names({ name, extras }: ConversationRecord) {
  const isCustomer = extras?.includes('客户');
  const hasExtras = Boolean(extras) && extras !== 'null';
  return (
    <View style={styles.names}>
      <Text style={[styles.name, hasExtras && styles.halfName, isCustomer && styles.customerName]} numberOfLines={1}>
        {name}
      </Text>
      {hasExtras && (
        <Text style={[styles.extras, isCustomer && styles.customer]} numberOfLines={1} ellipsizeMode="middle">
          {isCustomer && !extras?.includes('@') ? `@${extras}` : extras}
        </Text>
      )}
    </View>
  );
}

/**
 * The parts are nested in one Text so that they run on as a single line and are cut off together.
 * The read mark is coloured only when it says unread, and the prefix only on messages that the
 * user did not send.
 */
function Preview({ latest }: { latest: LatestMessageEntry }) {
  const { readMark, prefix, isSender, text } = previewLine(latest);
  return (
    <Text style={styles.preview} numberOfLines={1}>
      {readMark && <Text style={readMark === '[未读]' && styles.unread}>{readMark}</Text>}
      {prefix !== '' && <Text style={!isSender && styles.prefix}>{prefix}</Text>}
      {text}
    </Text>
  );
}

/**
 * Later styles in an array win, and some entries rely on it: halfName turns off the shrinking set
 * by name and caps it at half the width, so long extras give way first. The pin and the badge are
 * positioned absolutely and take no room from the texts.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: CONVERSATION_HEIGHT,
    paddingLeft: scaleSize(24),
    backgroundColor: '#FFFFFF',
  },
  pinned: { backgroundColor: '#F5F9FF' },
  badge: { position: 'absolute', top: -scaleSize(8), right: -scaleSize(8) },
  texts: {
    flex: 1,
    alignSelf: 'stretch',
    justifyContent: 'center',
    gap: scaleSize(10),
    marginLeft: scaleSize(20),
    paddingRight: scaleSize(24),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  firstLine: { flexDirection: 'row', alignItems: 'center' },
  names: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  name: {
    flexShrink: 1,
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    lineHeight: scaleSize(44),
    color: TEXT_COLOR.TEXT_425987_COLOR,
  },
  halfName: { flexShrink: 0, maxWidth: '50%' },
  customerName: { color: TEXT_COLOR.T_333 },
  extras: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  customer: { color: TEXT_COLOR.TEXT_FF6010_COLOR },
  time: {
    width: scaleSize(150),
    textAlign: 'right',
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.T_999,
  },
  preview: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, lineHeight: scaleSize(36), color: TEXT_COLOR.T_999 },
  unread: { color: TEXT_COLOR.THEME },
  prefix: { color: TEXT_COLOR.TEXT_E64340_COLOR },
  pin: { position: 'absolute', top: scaleSize(8), right: scaleSize(8) },
});
