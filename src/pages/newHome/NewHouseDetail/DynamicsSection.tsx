/*
 * Shows the project's latest news in a card that follows the state of a load owned by the page.
 * The title, the way to the full list and the height kept free are worked out from the reply, if
 * there is one; the entries are rendered by the card's child function.
 */
import { StyleSheet, Text, View } from 'react-native';
import { LoadedCard } from '@/component/shared/details/LoadedCard';
import { DateUtils } from '@/core/DateUtils';
import type { Load } from '@/core/hooks/useLoad';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { PagedListReply } from '@/core/paging/pageLoader';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { ProjectDynamic } from '@/services/newHomeRecords';
import { dynamicKinds } from '../dynamicKinds';

interface Props {
  /**
   * Loaded by the page and only read here.
   */
  load: Load<PagedListReply<ProjectDynamic>>;
  houseId: string;
}

/** The newest of what is going on at the project. */
export function DynamicsSection({ load, houseId }: Props) {
  // The second default may use `data` because that is set before it: a reply with two entries and
  // no total gives "楼盘动态(2)". Before any reply the title goes without a number, so 0 is not shown
  // by mistake.
  const { data = [], totalRecords = data.length } = load.data ?? {};
  // Without entries there is no way to the full list.
  const hasSome = data.length > 0;
  return (
    <LoadedCard
      title={load.data ? `楼盘动态(${totalRecords})` : '楼盘动态'}
      onMore={hasSome ? () => NavigationService.goPage({ id: houseId }, 'RealEstateTrends') : undefined}
      load={load}
      style={!load.data && styles.waiting}
    >
      {({ data }) => data?.map((dynamic) => <Dynamic key={dynamic.dynamicId} dynamic={dynamic} />)}
    </LoadedCard>
  );
}

/**
 * Kinds count from 1 and the names from 0, so kind 1 takes the first name. A kind without a name
 * leaves the tag's text empty. Title and note are cut at one and two lines, which keeps entries
 * about equally high.
 */
const Dynamic = ({ dynamic }: { dynamic: ProjectDynamic }) => (
  <View style={styles.dynamic}>
    <View style={styles.top}>
      <Text style={styles.kind}>{dynamicKinds[dynamic.dynamicType - 1] ?? ''}</Text>
      <Text style={styles.date}>{DateUtils._format(dynamic.createTime, 'YYYY-MM-DD')}</Text>
    </View>
    <Text style={styles.title} numberOfLines={1}>
      {dynamic.dynamicTitle}
    </Text>
    <Text style={styles.note} numberOfLines={2}>
      {dynamic.dynamicNote}
    </Text>
  </View>
);

/**
 * The height for waiting applies as long as there is no data and is dropped with the first reply,
 * so a short list leaves no gap.
 */
const styles = StyleSheet.create({
  // as high as two entries, so that nothing below moves when they come
  waiting: { minHeight: scaleSize(580) },
  dynamic: {
    gap: scaleSize(12),
    paddingTop: scaleSize(20),
    borderTopWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  kind: {
    paddingHorizontal: scaleSize(12),
    paddingVertical: scaleSize(4),
    borderRadius: scaleSize(6),
    overflow: 'hidden',
    fontSize: TEXT_FONTSIZE.TEXT_11_SIZE,
    color: TEXT_COLOR.THEME,
    backgroundColor: '#EAF2FD',
  },
  date: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  title: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  note: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, lineHeight: scaleSize(42), color: TEXT_COLOR.T_666 },
});
