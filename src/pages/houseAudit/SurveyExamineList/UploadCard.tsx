import { StyleSheet, Text, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { ReviewStamp } from '@/component/shared/details/ReviewStamp';
import { Facts } from '@/component/shared/houseCards/cardParts';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { SurveyAuditRow } from '@/services/surveyExamineService';
import { uploadStates } from '../parts/auditStates';
import { UploadPicture } from '../parts/UploadPicture';
import { areaText, priceUnit, roomsText } from '../parts/uploadTexts';

const PICTURE = scaleSize(210);
/** Layout units. */
export const UPLOAD_ROW = scaleSize(282);

/** The photos of one house in the list of their audits. */
export function UploadCard({ row }: { row: SurveyAuditRow }) {
  const { text, color, isStamped } = uploadStates[row.status] ?? {};
  const open = () => NavigationService.goPage({ surveyId: row.surveyId, houseType: row.type }, 'SurveyExamineDetail');

  return (
    <PressableCard style={styles.row} onPress={open}>
      <UploadPicture upload={row} size={PICTURE} subject="实勘图" />
      <View style={styles.texts}>
        <View style={styles.top}>
          <Text style={styles.name} numberOfLines={2}>
            {row.estateName}
          </Text>
          <Text style={[styles.status, { color }]}>{text}</Text>
        </View>
        <Facts facts={[roomsText(row), areaText(row)]} />
        <Text style={styles.price}>{`${row.salePrice ?? ''}${priceUnit(row)}`}</Text>
        <Text style={styles.time}>{row.createTime}</Text>
      </View>
      {isStamped && <ReviewStamp style={styles.stamp} />}
    </PressableCard>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(24),
    height: UPLOAD_ROW,
    paddingHorizontal: scaleSize(32),
    borderTopWidth: scaleSize(16),
    borderColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
    backgroundColor: '#FFFFFF',
  },
  texts: { flex: 1, height: PICTURE, justifyContent: 'space-between' },
  top: { flexDirection: 'row', justifyContent: 'space-between', gap: scaleSize(16) },
  name: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  status: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE },
  price: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TEXT_PRICE_COLOR },
  time: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  stamp: { position: 'absolute', right: scaleSize(24), bottom: scaleSize(16) },
});
