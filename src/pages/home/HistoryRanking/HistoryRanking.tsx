/*
 * Shows a paged list of messages, each as a date above an orange banner. The hook asks the message
 * service for ten at a time and passes its state to PagedList, which draws a row for each message.
 * The banner is the same on every row; only the date comes from the message.
 */
import { LinearGradient } from 'expo-linear-gradient';
import Trophy from 'lucide-react-native/icons/trophy';
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/component/PQComponent/Picture';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { messageCenterApi, type SystemMessage } from '@/services/messageService';

/** The rankings of the months gone by. */
export default function HistoryRanking() {
  // The request depends on nothing but the page number, hence the empty dependency list.
  const list = usePagedList((page) => messageCenterApi.userAllMessageList({ page, size: 10 }), []);
  return (
    <Page title="历史榜单">
      <PagedList list={list} onEndReachedThreshold={0.1} renderItem={(ranking) => <RankingRow ranking={ranking} />} />
    </Page>
  );
}

/**
 * The time is printed just as the server sent it. The gradient runs from the top left corner to
 * the bottom right.
 */
const RankingRow = ({ ranking }: { ranking: SystemMessage }) => (
  <View style={styles.row}>
    <Text style={styles.date}>{ranking.createTime}</Text>
    <LinearGradient colors={['#F9B24E', '#F08A24']} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={styles.banner}>
      <Text style={styles.title}>荣誉榜单</Text>
      <Picture source={Trophy} style={styles.trophy} color="rgba(255,255,255,0.85)" />
    </LinearGradient>
  </View>
);

/**
 * The row's 260 is the date's 60 plus the banner's 200. Change one and the row has to follow, or
 * the banner overflows or leaves a gap.
 */
const styles = StyleSheet.create({
  row: { height: scaleSize(260), paddingHorizontal: scaleSize(24) },
  date: {
    height: scaleSize(60),
    lineHeight: scaleSize(60),
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.T_999,
  },
  banner: {
    height: scaleSize(200),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: scaleSize(48),
    borderRadius: scaleSize(16),
  },
  title: { fontSize: TEXT_FONTSIZE.TEXT_22_SIZE, fontWeight: FONT_WEIGHT, color: '#FFFFFF' },
  trophy: { width: scaleSize(112), height: scaleSize(112) },
});
