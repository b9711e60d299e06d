/*
 * Loads one entry and shows its question, answer, optional picture and the two buttons for rating
 * it. A skeleton stands there until data arrives, and a failed load closes the screen after a
 * pause. The buttons get reload as their callback, so after a vote the entry is fetched again and
 * the new counts come down through the same data.
 */
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { SkeletonScreen } from '@/component/PQComponent/skeleton/SkeletonScreen';
import { Page } from '@/component/shared/page/Page';
import { useLoad } from '@/core/hooks/useLoad';
import { useScreen } from '@/core/hooks/useScreen';
import { pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR, FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { helpApi, type KnowledgeEntry } from '@/services/helpService';
import { ServiceHint } from '../parts/ServiceHint';
import { AnswerPicture } from './AnswerPicture';
import { MarkButtons } from './MarkButtons';

/**
 * Milliseconds between the failure and the closing of the screen, so that the message can be read
 * first.
 */
const TIME_TO_READ = 2500;

/** One question and its answer. */
export default function KnowledgeBaseDetail({
  params: { knowledgeBaseId = '' },
}: ScreenProps<{ knowledgeBaseId?: string }>) {
  const { closeScreen } = useScreen();
  // A null or undefined answer becomes an empty object. That still counts as data, so the page
  // leaves the skeleton and shows dashes instead of waiting forever.
  const { data, status, reload } = useLoad(
    async (): Promise<Partial<KnowledgeEntry>> => (await helpApi.getKnowledgeBaseDetails(knowledgeBaseId)) ?? {},
    [knowledgeBaseId],
  );

  // The toast has told why.
  useEffect(() => {
    if (status !== 'failed') return;
    const timer = setTimeout(closeScreen, TIME_TO_READ);
    // Runs when the status changes or the screen goes away, so the timer can't close a screen the
    // user has already left.
    return () => clearTimeout(timer);
  }, [status, closeScreen]);

  // Scrolling and side margins come only with the data; the skeleton is shown in a page without
  // either.
  return (
    <Page title="房产知识库" scroll={Boolean(data)} style={[styles.page, data && styles.margins]}>
      {data ? <Entry entry={data} onMarked={reload} /> : <SkeletonScreen _Type="articleDetail" />}
    </Page>
  );
}

/**
 * Each field may be missing: a question or answer without text shows '-', and without an img the
 * picture is left out, so AnswerPicture never gets an empty address.
 */
const Entry = ({ entry, onMarked }: { entry: Partial<KnowledgeEntry>; onMarked: () => Promise<void> }) => (
  <>
    <Text style={styles.question} accessibilityRole="header">
      {entry.question || '-'}
    </Text>
    <Text style={styles.answer}>{entry.answer || '-'}</Text>
    {entry.img ? <AnswerPicture uri={entry.img} /> : null}
    <View style={styles.divider}>
      <View style={styles.line} />
      <Text style={styles.ask}>以上解答是否对您有帮助？</Text>
      <View style={styles.line} />
    </View>
    <MarkButtons entry={entry} onMarked={onMarked} />
    <ServiceHint style={styles.service} />
  </>
);

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  margins: { paddingHorizontal: scaleSize(24) },
  question: {
    marginTop: scaleSize(32),
    fontSize: setSpText(38),
    lineHeight: setSpText(56),
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
  },
  answer: {
    marginTop: scaleSize(20),
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    lineHeight: setSpText(56),
    color: TEXT_COLOR.TITLE,
  },
  divider: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: scaleSize(16),
    width: scaleSize(500),
    marginTop: scaleSize(64),
    marginBottom: scaleSize(32),
  },
  line: { flex: 1, height: pixelRatio(1), backgroundColor: LINE_COLOR.LINE_EEEEEE },
  ask: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  service: { marginTop: scaleSize(56) },
});
