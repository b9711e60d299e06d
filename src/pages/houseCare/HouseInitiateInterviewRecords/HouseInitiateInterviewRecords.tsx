/*
 * Lists the logged interviews of one house as a timeline, loaded page by page. Each row is given
 * the time of the row before it and whether it is the last one loaded, both read from list.rows by
 * index. The first row looks up index -1, which gives undefined and so no previous time. Stars
 * turns the score into a row of five stars with the number beside it.
 */
import Star from 'lucide-react-native/icons/star';
import { StyleSheet, Text, View } from 'react-native';
import { PagedList } from '@/component/shared/lists/PagedList';
import { TimelineRow } from '@/component/shared/lists/TimelineRow';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { interviewApi } from '@/services/interviewService';

/** The meetings with a house's owner. */
export default function HouseInitiateInterviewRecords({ params: { houseId } }: ScreenProps<{ houseId: string }>) {
  // The hook supplies the page number; ten entries are asked for at a time, and houseId is the
  // dependency of the list.
  const list = usePagedList((page) => interviewApi.getInterviewLog({ houseId, page, size: 10 }), [houseId]);
  return (
    <Page title="面访记录">
      <PagedList
        list={list}
        skeleton="companyList"
        renderItem={({ createTime, agentName, score, content }, index) => (
          <TimelineRow
            time={createTime}
            previousTime={list.rows[index - 1]?.createTime}
            isLast={index === list.rows.length - 1}
            name={agentName}
            beside={<Stars score={score} />}
          >
            <Text style={styles.text}>{content}</Text>
          </TimelineRow>
        )}
      />
    </Page>
  );
}

/**
 * Shared by the filled stars and the number, so that both keep one colour.
 */
const GOLD = '#F5A623';

/**
 * A star is gold when its number is not above the score: 3 fills stars 1 to 3 and leaves 4 and 5
 * as grey outlines. There are no half stars, so 3.5 fills three as well, while the text and the
 * label still say 3.5.
 */
const Stars = ({ score }: { score: number }) => (
  <View style={styles.stars} role="img" aria-label={`${score}分`}>
    {[1, 2, 3, 4, 5].map((star) => (
      <Star
        key={star}
        size={scaleSize(28)}
        color={star <= score ? GOLD : TEXT_COLOR.T_CCC}
        fill={star <= score ? GOLD : 'none'}
        strokeWidth={1.5}
      />
    ))}
    <Text style={styles.score}>{`${score}分`}</Text>
  </View>
);

const styles = StyleSheet.create({
  stars: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(4), marginLeft: 'auto' },
  score: { marginLeft: scaleSize(4), fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: GOLD },
  text: {
    padding: scaleSize(20),
    borderRadius: scaleSize(12),
    overflow: 'hidden',
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: scaleSize(42),
    color: TEXT_COLOR.T_666,
    backgroundColor: '#F5F6F8',
  },
});
