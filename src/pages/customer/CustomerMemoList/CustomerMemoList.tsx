/*
 * Shows the notes on a lead as a timeline, page by page, and offers the form for a new one while
 * the lead's state still allows it. Unlike the list of follow-up notes it listens to no event: it
 * hands its own refresh to the form, which calls it after saving.
 */
import Clock from 'lucide-react-native/icons/clock';
import SquarePen from 'lucide-react-native/icons/square-pen';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/component/PQComponent/Text';
import { PagedList } from '@/component/shared/lists/PagedList';
import { TimelineRow } from '@/component/shared/lists/TimelineRow';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { DateUtils } from '@/core/DateUtils';
import { scaleSize, setSpText } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import type { LeadRow } from '@/services/customerRows';
import { customerApi } from '@/services/customerService';

interface Params {
  /** By which the notes on a lead are kept. */
  id: string;
  /**
   * Only the state is needed. Without it the page still lists the notes but gives no way to add
   * one.
   */
  customerDetail?: Pick<LeadRow, 'state'>;
}

const SIZE = 10;
/**
 * The highest state in which notes may still be added: 0 and 1 pass, 2 does not.
 */
const BEING_PROVEN = 1;

/** What was noted on a lead; notes are added until it is proven or too late. */
export default function CustomerMemoList({ params: { id, customerDetail } }: ScreenProps<Params>) {
  const list = usePagedList((page) => customerApi.getMemoList({ id, page, size: SIZE }), [id]);
  // The check for undefined comes first, as reading the state of an absent lead would throw.
  const canWrite = customerDetail !== undefined && customerDetail.state <= BEING_PROVEN;
  // A function travels among the page parameters here, so the form can refresh this very list.
  const write = () => NavigationService.goPage({ id, callBack: list.refresh }, 'CustomerMemo');

  // Spreading false adds nothing, so the icon, its label and its action are set together or not at
  // all. The rows use the index as key, which identifies a place in the list and not a note. The
  // time of day is drawn by the row's own child with the clock, while createTime also goes to the
  // timeline itself.
  return (
    <Page title="备注详情" {...(canWrite && { rightIcon: SquarePen, rightIconLabel: '写备注', rightClick: write })}>
      <PagedList
        list={list}
        skeleton="estateProgressInfo"
        onEndReachedThreshold={0.1}
        failureText={list.rows.length ? undefined : '没有备注信息'}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ createTime, createBy, remark }, index) => (
          <TimelineRow
            time={createTime}
            previousTime={list.rows[index - 1]?.createTime}
            isLast={index === list.rows.length - 1}
            timeFormat=""
            name={createBy}
            text={remark}
          >
            <View style={styles.time}>
              <Clock size={scaleSize(24)} color={TEXT_COLOR.T_999} />
              <Text style={styles.text}>{DateUtils._format(createTime, 'HH:mm:ss')}</Text>
            </View>
          </TimelineRow>
        )}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  time: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8) },
  text: { fontSize: setSpText(24), color: TEXT_COLOR.T_999 },
});
