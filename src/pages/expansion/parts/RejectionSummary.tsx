/*
 * Shows when and why a record was last refused and, if that happened more than once, a button to
 * the page with all refusals. The first entry of logList is taken as the newest without any
 * sorting, so the list has to come newest first. Nothing is fetched here: the history page gets
 * the same list as a parameter.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { FactRow } from '@/component/shared/details/FactRow';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { Rejection } from '@/services/expansionService';

/** Why a company or store was sent back last, and the way to the times before. */
export function RejectionSummary({ logList }: { logList?: Rejection[] | null }) {
  // A null or absent list becomes an empty one; newest is then undefined, and both the time and
  // the reason show a dash.
  const rejections = logList ?? [];
  const [newest] = rejections;
  // A single reason is shown at full length, as no button leads further. From two on it is cut to
  // two lines.
  const hasEarlier = rejections.length > 1;
  return (
    <View style={styles.block}>
      <FactRow label="驳回原因：" value={newest?.createTime || '-'} valueStyle={styles.time} />
      <View style={styles.row}>
        <Text style={styles.reason} numberOfLines={hasEarlier ? 2 : undefined}>
          {newest?.reason || '-'}
        </Text>
        {hasEarlier && (
          <Button
            line
            size="small"
            text="历史驳回"
            onPress={() => NavigationService.goPage({ logList: rejections }, 'CompanyAuditRejectionReason')}
            style={styles.history}
            textStyle={styles.historyText}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    gap: scaleSize(8),
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(24),
    backgroundColor: '#FFFFFF',
  },
  time: { color: TEXT_COLOR.T_999 },
  row: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(24) },
  reason: {
    flex: 1,
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: scaleSize(42),
    color: TEXT_COLOR.TEXT_E64340_COLOR,
  },
  history: { width: scaleSize(140), height: scaleSize(52) },
  historyText: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE },
});
