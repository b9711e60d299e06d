import { StyleSheet, Text } from 'react-native';
import { nameOf } from '@/core/entrustDictionaries';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { VerifyRejectReason } from '@/services/houseVerificationService';
import { rejectReasonVerifyWayEnum } from './verificationDictionaries';

/** What was rejected, and why. */
export const RejectionText = ({ rejection: { verifyWay, remark } }: { rejection: VerifyRejectReason }) => (
  <Text style={styles.text}>
    <Text style={styles.way}>{nameOf(rejectReasonVerifyWayEnum, verifyWay)}</Text>
    {remark}
  </Text>
);

const styles = StyleSheet.create({
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, lineHeight: scaleSize(42), color: TEXT_COLOR.TITLE },
  way: { color: TEXT_COLOR.TEXT_RED_VI_COLOR },
});
