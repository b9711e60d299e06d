/*
 * Lists the rejections that the opener hands over, in the order they come, each with its time and
 * its reason. It loads nothing itself.
 */
import { StyleSheet, Text, View } from 'react-native';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { Page } from '@/component/shared/page/Page';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { Rejection } from '@/services/expansionService';

/** Every time that a company or store was sent back, and why. */
export default function CompanyAuditRejectionReason({ params }: ScreenProps<{ logList?: Rejection[] }>) {
  // The place serves as key because the entries are not reordered here. A line stands above each
  // entry but the first, so three entries get two lines. Boolean() keeps an empty time from
  // landing in the View as a bare string, which React Native doesn't allow outside a Text.
  return (
    <Page title="历史驳回原因" scroll>
      <View style={styles.block}>
        {params.logList?.map(({ createTime, reason }, index) => (
          <View key={index} style={styles.entry}>
            {index > 0 && <DividerLine />}
            {Boolean(createTime) && <Text style={styles.time}>{createTime}</Text>}
            <Text style={styles.reason} numberOfLines={10}>
              {reason}
            </Text>
          </View>
        ))}
      </View>
    </Page>
  );
}

/**
 * The gap is 24 between entries and 12 within one, which holds time and reason together.
 */
const styles = StyleSheet.create({
  block: {
    gap: scaleSize(24),
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(28),
    backgroundColor: '#FFFFFF',
  },
  entry: { gap: scaleSize(12) },
  time: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_999 },
  reason: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, lineHeight: scaleSize(42), color: TEXT_COLOR.TITLE },
});
