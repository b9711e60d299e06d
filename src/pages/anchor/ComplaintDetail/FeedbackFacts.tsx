/*
 * Lays out the plain facts of a feedback record in one card, in three groups parted by lines: the
 * customer with a button to call him, his agent, and the times and words of the feedback. Texts
 * pass through `textOf`, so a gap in the record still fills its row. The call button gets the raw
 * name and the whole record instead, so the placeholder never reaches it as a name.
 */
import { StyleSheet, View } from 'react-native';
import { ContactButton } from '@/component/shared/contact/ContactButton';
import { callPushedCustomer } from '@/component/shared/contact/callPushedCustomer';
import { ColorLabel } from '@/component/shared/details/ColorLabel';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { FactList, FactRow } from '@/component/shared/details/FactRow';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR } from '@/core/ThemeTokens';
import type { FeedbackRecord } from '@/services/anchorService';

/**
 * Uses `||` rather than `??`, so an empty string is replaced as well as a missing value; otherwise
 * its row would show a label with nothing after it.
 */
const textOf = (value?: string) => value || '暂无数据';

/** The customer, who can be called, his agent, and the agent's words. */
export const FeedbackFacts = ({ feedback }: { feedback: FeedbackRecord }) => (
  <TitledCard title="基本信息">
    <DividerLine />
    <FactList>
      <View style={styles.group}>
        <View style={styles.facts}>
          <FactRow label="客源:" value={textOf(feedback.name)} numberOfLines={1} valueStyle={styles.name} />
          <FactRow label="客源编号:" value={textOf(feedback.customerNumber)} numberOfLines={1} />
          <FactRow label="PQ客源:" value={textOf(feedback.contractCustomerNo)} numberOfLines={1} />
          <FactRow label="电话:" value={textOf(feedback.cellPhone)} numberOfLines={1} valueStyle={styles.phone} />
        </View>
        <View style={styles.side}>
          <ColorLabel text="客源" tone="orange" />
          <ContactButton way="call" name={feedback.name} onPress={() => callPushedCustomer(feedback)} />
        </View>
      </View>
      <DividerLine />
      <FactRow label="经纪人:" value={textOf(feedback.brokerName)} numberOfLines={1}>
        <View style={styles.agent}>
          <ColorLabel text="经纪人" tone="blue" />
        </View>
      </FactRow>
      <DividerLine />
      <View style={styles.facts}>
        <FactRow label="客户推送:" value={textOf(feedback.pushTime)} numberOfLines={1} />
        <FactRow label="创建时间:" value={textOf(feedback.createTime)} numberOfLines={1} />
        <FactRow label="反馈:" value={textOf(feedback.auditContent)} numberOfLines={3} valueStyle={styles.words} />
      </View>
    </FactList>
  </TitledCard>
);

/**
 * `facts` takes the width left over by `side`, so long values are cut before they reach the label
 * and the call button. `marginLeft: 'auto'` on `agent` pushes its label to the far end of the row.
 * The feedback's words may take three lines, while the other values are held to one.
 */
const styles = StyleSheet.create({
  group: { flexDirection: 'row', gap: scaleSize(20) },
  facts: { flex: 1, gap: scaleSize(12) },
  side: { alignItems: 'center', gap: scaleSize(20) },
  agent: { marginLeft: 'auto' },
  name: { fontWeight: FONT_WEIGHT },
  phone: { color: TEXT_COLOR.TEXT_425987_COLOR },
  words: { color: TEXT_COLOR.THEME },
});
