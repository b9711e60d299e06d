/*
 * Draws one anchor's report as a card. Its top row holds the photo, the name and the hours on air
 * with their rate; below it FigurePairs lays out the remaining figures two by two. The same report
 * and the same wording for missing figures go to both.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Avatar } from '@/component/shared/contact/Avatar';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { AnchorReport } from '@/services/anchorService';
import { customers, FigurePairs, followUps, outcomes, PAIR_HEIGHT, ReportCell } from '../parts/FigurePairs';

const MISSING = '暂无数据';
/**
 * The pair of follow-ups and customers is put before those in `outcomes`. Built once, as it is the
 * same for all reports.
 */
const pairs = [[followUps, customers], ...outcomes];

/**
 * An empty name shows as a dash, like one left out, because of `||`.
 */
export const ReportRow = ({ report }: { report: AnchorReport }) => (
  <View style={styles.card}>
    <View style={styles.first}>
      <View style={styles.anchor}>
        <Avatar onePhotoId={report.photoAddr} style={styles.photo} />
        <Text style={styles.name} numberOfLines={1}>{`主播：${report.userName || '-'}`}</Text>
      </View>
      <View style={styles.hours}>
        <ReportCell
          report={report}
          missing={MISSING}
          title="本月直播时长/达成率"
          figure="liveTime"
          rate="liveTimeRate"
        />
      </View>
    </View>
    <FigurePairs report={report} missing={MISSING} pairs={pairs} />
  </View>
);

/**
 * Half of it is the corner radius, which makes the square photo a circle: 72 across, 36 round,
 * before scaling.
 */
const PHOTO = scaleSize(72);

/**
 * The top row borrows `PAIR_HEIGHT` and splits into two halves of 50%, in keeping with the pairs
 * below. A long name shrinks and is cut to one line within its half.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: scaleSize(24),
    marginBottom: scaleSize(20),
    paddingHorizontal: scaleSize(28),
    paddingVertical: scaleSize(8),
    borderRadius: scaleSize(16),
    backgroundColor: '#FFFFFF',
  },
  first: { flexDirection: 'row', alignItems: 'center', height: PAIR_HEIGHT },
  anchor: { width: '50%', flexDirection: 'row', alignItems: 'center', gap: scaleSize(16), paddingRight: scaleSize(16) },
  hours: { width: '50%', paddingLeft: scaleSize(28) },
  photo: { width: PHOTO, height: PHOTO, borderRadius: PHOTO / 2 },
  name: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
});
