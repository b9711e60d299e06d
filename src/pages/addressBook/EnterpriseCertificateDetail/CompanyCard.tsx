/*
 * Draws the head of a company's details: its name with a badge, two facts and a stamp. The badge
 * tells only certified from not certified, while the stamp takes its words from `stampOf` and its
 * colour from `tagOf`, which also colours the row in the list.
 */
import BadgeCheck from 'lucide-react-native/icons/badge-check';
import { StyleSheet, Text, View } from 'react-native';
import { ReviewStamp } from '@/component/shared/details/ReviewStamp';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { CompanyCertificate } from '@/services/certificationService';
import { CERTIFIED, stampOf, tagOf } from '../parts/companyStates';

/**
 * Put in with `||`, so it shows for an empty string as well as for a missing value.
 */
const NOTHING = '暂无数据';

export function CompanyCard({ company }: { company: CompanyCertificate }) {
  const { companyName, companyLegalName, companyCode, certStatus } = company;
  // Changes only the fill of the badge, which is drawn either way, so the name keeps its width.
  const isCertified = certStatus === CERTIFIED;
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text style={styles.name} numberOfLines={2}>
          {companyName}
        </Text>
        <BadgeCheck
          size={scaleSize(48)}
          color="#FFFFFF"
          fill={isCertified ? TEXT_COLOR.THEME : TEXT_COLOR.T_CCC}
          strokeWidth={1.75}
        />
      </View>
      <Text style={styles.fact}>{`法人：${companyLegalName || NOTHING}`}</Text>
      <Text style={styles.fact}>{`公司编号：${companyCode || NOTHING}`}</Text>
      <ReviewStamp text={stampOf(company)} color={tagOf(company).color} style={styles.stamp} />
    </View>
  );
}

/**
 * The stamp is positioned absolutely: it takes no room among the facts and lies over them at the
 * lower right.
 */
const styles = StyleSheet.create({
  card: { gap: scaleSize(12), paddingVertical: scaleSize(32) },
  head: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(20), marginBottom: scaleSize(8) },
  name: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  fact: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_666 },
  stamp: { position: 'absolute', right: 0, bottom: scaleSize(8) },
});
