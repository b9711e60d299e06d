/*
 * Draws one feedback as a card: name and status of its appeal, the written text, then who wrote it
 * and when, beside a button to call the customer. A press on the card opens the detail by the id
 * of the feedback, while the call button works on the whole record.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { ContactButton } from '@/component/shared/contact/ContactButton';
import { callPushedCustomer } from '@/component/shared/contact/callPushedCustomer';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { BACKGROUND_COLOR, FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { FeedbackRecord } from '@/services/anchorService';
import { complaintStatus } from '../parts/feedback';

/**
 * The status is an index into complaintStatus, and one outside of it leaves the label blank
 * instead of throwing. Time is cut to its first 16 characters, so "2026-12-24 20:00:00" reads
 * "2026-12-24 20:00". A missing broker or time is filtered out before joining, which leaves no
 * stray spaces at either end.
 */
export const FeedbackCard = ({ feedback }: { feedback: FeedbackRecord }) => (
  <PressableCard
    holdsButton
    style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    onPress={() => NavigationService.goPage({ id: feedback.id }, 'ComplaintDetail')}
  >
    <View style={styles.line}>
      <Text style={styles.name} numberOfLines={1}>
        {feedback.name || '-'}
      </Text>
      <Text style={styles.state}>{complaintStatus[feedback.status]?.label}</Text>
    </View>
    <View style={styles.words}>
      <Text style={styles.text}>{feedback.auditContent}</Text>
    </View>
    <View style={styles.line}>
      <Text style={styles.by} numberOfLines={1}>
        {[feedback.brokerName, feedback.createTime?.slice(0, 16)].filter(Boolean).join('  ')}
      </Text>
      <ContactButton way="call" name={feedback.name} onPress={() => callPushedCustomer(feedback)} />
    </View>
  </PressableCard>
);

/**
 * Name and writer take the free width of their lines and are cut to one line, so a long one does
 * not push the status or the button out.
 */
const styles = StyleSheet.create({
  card: {
    gap: scaleSize(20),
    marginHorizontal: scaleSize(24),
    marginBottom: scaleSize(20),
    padding: scaleSize(28),
    borderRadius: scaleSize(16),
    backgroundColor: '#FFFFFF',
  },
  pressed: { opacity: 0.8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(16) },
  name: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  state: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_E64340_COLOR },
  words: {
    padding: scaleSize(20),
    borderTopWidth: pixelRatio(1),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_IV_COLOR,
  },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, lineHeight: scaleSize(42), color: TEXT_COLOR.T_666 },
  by: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
});
