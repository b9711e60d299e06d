/*
 * Loads one announcement and shows its text, attachments and comments, with sharing and, where
 * allowed, a bar for reactions. The same load serves the first view and each later reload, whether
 * asked for by the reaction bar or by the comment screen's event. The page also works out whether
 * this visit made the announcement read, and if so tells the lists and the unread count to renew.
 */
import Share2 from 'lucide-react-native/icons/share-2';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { events, useEvent } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize, setSpText } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR } from '@/core/ThemeTokens';
import { isCode } from '@/core/utils/isCode';
import { HtmlFrame } from '@/device/HtmlFrame';
import { announcementApi } from '@/services/announcementService';
import { AttachmentRow } from './AttachmentRow';
import { CommentList } from './CommentList';
import { COLLECTED, categoryNameOf } from './categories';
import { ReactionBar } from './ReactionBar';
import { SharePanel } from './SharePanel';
import { useWeChatShare } from './useWeChatShare';

interface Params {
  id: string;
  /** The category's code. */
  type: number | string;
  /** 1: it can be liked, kept and commented on. */
  isOpenButton: number | string;
}

export default function AnnouncementDetail({ params: { id, type, isOpenButton } }: ScreenProps<Params>) {
  // The whole load object goes to LoadedRecord, while the page itself reads the parts it needs.
  const load = useLoad(() => announcementApi.getAnnouncementDetail(id), [id]);
  const { data, status, reload } = load;
  const [modalBoxShow, setModalBoxShow] = useState(false);
  const shareWechat = useWeChatShare();
  useEvent('refreshAnnouncementDetailListen', reload);

  // The platform may have marked it read although its answer did not arrive.
  const hasFailed = useRef(false);
  // Set during render and never cleared, so a failure is remembered for as long as the page is
  // mounted, even after a retry succeeds.
  hasFailed.current ||= status === 'failed';
  // An answer with isRead other than 1 means it was unread until now. If the first request failed
  // and the retry says 1, the remembered failure still makes this true. With 1 and no failure
  // nothing changed, and the lists are left alone.
  const isNewlyRead = data !== undefined && (!isCode(data.isRead, 1) || hasFailed.current);
  const isCollected = isCode(data?.isCollect, 1);
  // Depends on the two flags and not on data, so a reload that leaves them equal sends nothing
  // again. The announcement's own category is renewed, and the collected list as well if it
  // appears there.
  useEffect(() => {
    if (!isNewlyRead) return;
    events.emit('refreshAnnouncementListListen', type);
    if (isCollected) events.emit('refreshAnnouncementListListen', COLLECTED);
    events.emit('refreshAnnouncementUnreadCount');
  }, [isNewlyRead, isCollected, type]);

  // Tests the data and not the status, so a reload does not blank the page as long as the old
  // record is kept. The record's child is null because the body needs a different Page, with
  // sharing and a footer, which is drawn below.
  if (!data) {
    return (
      <Page title="公告详情" style={styles.page}>
        <LoadedRecord load={load} skeleton="announcementDetail">
          {() => null}
        </LoadedRecord>
      </Page>
    );
  }

  // The defaults cover fields that are undefined, so an announcement without files or comments
  // simply lacks those sections.
  const { title, createTime, publisher, content = '', files = [], comments = [] } = data;
  // The panel closes before the share starts. The category from the answer goes first, and the one
  // passed with the route fills in if it is missing.
  const share = () => {
    setModalBoxShow(false);
    shareWechat({ id, title, category: data.category ?? type });
  };

  // The footer depends on a route parameter that may be a number or a string, which is why it goes
  // through isCode; a plain === 1 would miss '1'. SharePanel sits beside the Page, so it does not
  // scroll with the content.
  return (
    <>
      <Page
        title="公告详情"
        rightIcon={Share2}
        rightIconLabel="分享"
        rightClick={() => setModalBoxShow(true)}
        scroll
        style={styles.page}
        footer={isCode(isOpenButton, 1) && <ReactionBar id={id} data={data} onChanged={reload} />}
      >
        <Text style={styles.title}>{title}</Text>
        <View style={styles.facts}>
          <Text style={styles.category}>{categoryNameOf(type)}</Text>
          <Text style={styles.fact}>{publisher}</Text>
          <Text style={styles.fact}>{createTime}</Text>
        </View>
        <HtmlFrame html={content} />
        {files.length > 0 && (
          <Section title="附件">
            {files.map((file) => (
              <AttachmentRow key={file.url} file={file} />
            ))}
          </Section>
        )}
        {comments.length > 0 && (
          <Section title={`评论 ${comments.length}`}>
            <CommentList comments={comments} />
          </Section>
        )}
      </Page>
      <SharePanel isOpen={modalBoxShow} onClosed={() => setModalBoxShow(false)} onWeChat={share} />
    </>
  );
}

/**
 * Callers check for content first, so a heading is not shown above nothing.
 */
const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text style={styles.sectionTitle}>{title}</Text>
    {children}
  </View>
);

/**
 * flexGrow lets the white background fill the screen when the text is short, yet still grow with a
 * long one.
 */
const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    paddingHorizontal: scaleSize(32),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  title: {
    marginTop: scaleSize(32),
    fontSize: setSpText(42),
    lineHeight: setSpText(60),
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
  },
  facts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: scaleSize(20),
    marginTop: scaleSize(16),
    marginBottom: scaleSize(32),
  },
  category: { fontSize: setSpText(26), color: TEXT_COLOR.TEXT_425987_COLOR },
  fact: { fontSize: setSpText(26), color: TEXT_COLOR.T_999 },
  section: { marginTop: scaleSize(32), marginBottom: scaleSize(16) },
  sectionTitle: { fontSize: setSpText(32), fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
});
