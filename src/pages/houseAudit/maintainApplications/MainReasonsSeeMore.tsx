/*
 * Shows one reason in full under its time, on a scrolling page whose title comes from the caller.
 * Nothing is loaded here: both texts are read from the record in the route's params, so they are
 * as old as that record.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Page } from '@/component/shared/page/Page';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { MaintainAuditRecord } from '@/services/maintainerService';

interface Params {
  title: string;
  /** 0 shows the applicant's reason, any other the manager's. */
  type: number;
  data: MaintainAuditRecord;
}

/** A reason in full, with its time. */
export default function MainReasonsSeeMore({ params: { title, type, data } }: ScreenProps<Params>) {
  // Time and reason are chosen as a pair, so that neither can end up beside the other party's:
  // type 0 gives createTime with applyReason, type 1 gives checkTime with rejectReason.
  const [time, reason] = type === 0 ? [data.createTime, data.applyReason] : [data.checkTime, data.rejectReason];
  return (
    <Page title={title} scroll>
      <View style={styles.panel}>
        <Text style={styles.time}>{time}</Text>
        <Text style={styles.reason}>{reason}</Text>
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  panel: { gap: scaleSize(16), marginTop: scaleSize(16), padding: scaleSize(32), backgroundColor: '#FFFFFF' },
  time: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_999 },
  reason: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, lineHeight: scaleSize(48), color: TEXT_COLOR.TITLE },
});
