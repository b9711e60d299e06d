/*
 * Draws one order as a card that can be tapped: store and payment state, both parties, the facts
 * of the contract, and the people in charge. The agent always has a line; the officer gets one
 * only once named. assignmentOf supplies the text of the assignment button, or nothing if there is
 * none to offer, and openAssignment handles its tap. The button moves to the officer's line when
 * that exists.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { Cell } from '@/component/PQComponent/Cell';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { PersonLine } from '@/component/shared/contact/PersonLine';
import { isByLinkage } from '@/core/customerOrigins';
import { pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, LINE_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import type { WarrantInfo } from '@/services/warrantRecords';
import { assignmentOf, openAssignment } from '../parts/assignment';

interface Props {
  order: WarrantInfo;
  /**
   * Adds the line 结案日期, which only final orders need.
   */
  isFinal: boolean;
  /** Officers can be assigned here. */
  isAssignable: boolean;
  /**
   * Runs for a tap on the card; the assignment button has a handler of its own.
   */
  onPress: () => void;
}

/** An order in a list: whose house goes to whom, and who leads it. */
export function OrderRow({ order, isFinal, isAssignable, onPress }: Props) {
  // `warrantUserName` decides the layout: empty means no officer yet, so the second person line is
  // left out.
  const { contractPayStatusDesc, storeName, groupName, warrantUserName } = order;
  // The text serves as the condition as well: without one no button is built.
  const assignment = assignmentOf(order, isAssignable);
  // Built once and placed in one of two lines. The conditions on `warrantUserName` exclude each
  // other, so the button never appears twice: without an officer it stands beside the agent,
  // otherwise beside the officer.
  const assign = assignment && (
    <Button
      line
      type="primary"
      size="small"
      text={assignment}
      onPress={() => openAssignment(order)}
      style={styles.button}
    />
  );
  // Empty parts are dropped before store and group are joined, so A and B give A-B, and A alone
  // gives A without a dash. The agent's photo falls back from `onePhotoId` to `photoId`. `Boolean`
  // around the officer's name keeps an empty string from landing directly in the View, where React
  // Native accepts text only inside Text.
  return (
    <PressableCard holdsButton onPress={onPress} style={styles.place}>
      <View style={styles.card}>
        <View style={styles.line}>
          <Text style={styles.title} numberOfLines={1}>
            {storeName}
          </Text>
          <Text style={[styles.payState, contractPayStatusDesc === '未收齐' && styles.unpaid]}>
            {contractPayStatusDesc}
          </Text>
        </View>
        <View style={styles.line}>
          <Party side="买方" name={order.buyer} isLinked={isByLinkage(order.refId)} />
          <Party side="卖方" name={order.saler} />
        </View>
        <View>
          <Cell title="交易编号" content={order.warrantNo} contentTextStyle={styles.number} style={styles.fact} />
          <Cell title="门店-店组" content={[storeName, groupName].filter(Boolean).join('-')} style={styles.fact} />
          <Cell title="签约日期" content={order.signTime} style={styles.fact} />
          {isFinal && <Cell title="结案日期" content={order.finishTime} style={styles.fact} />}
        </View>
        <PersonLine
          photo={order.onePhotoId || order.photoId}
          name={`经纪人：${order.createBy || '-'}`}
          phone={order.phone}
          style={styles.person}
        >
          {!warrantUserName && assign}
        </PersonLine>
        {Boolean(warrantUserName) && (
          <PersonLine
            photo={order.warrantUserAvatar}
            name={`权证专员：${warrantUserName}`}
            phone={order.warrantUserPhone}
            style={styles.person}
          >
            {assign}
          </PersonLine>
        )}
      </View>
    </PressableCard>
  );
}

/**
 * One party with its side as a small badge. A missing name becomes '-', so the line keeps its
 * shape. `isLinked` is passed for the buyer only and changes the colour of the name.
 */
const Party = ({ side, name, isLinked }: { side: string; name: string; isLinked?: boolean }) => (
  <View style={styles.party}>
    <Text style={styles.side}>{side}</Text>
    <Text style={[styles.name, isLinked && styles.linked]} numberOfLines={1}>
      {name || '-'}
    </Text>
  </View>
);

/**
 * `title` takes the width that the payment state leaves and is cut to one line, so a long store
 * name cannot push the state out. The two parties share their line equally through `flex: 1`.
 * `unpaid` and `linked` set only a colour and must come after the base style in the array to take
 * effect. The button has automatic width, so it follows the length of its text.
 */
const styles = StyleSheet.create({
  place: { paddingTop: scaleSize(16) },
  card: {
    gap: scaleSize(16),
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(24),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: scaleSize(20) },
  title: { flex: 1, fontSize: setSpText(30), fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  payState: { fontSize: setSpText(26), color: '#FFCCC7' },
  unpaid: { color: TEXT_COLOR.TEXT_E64340_COLOR },
  party: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  side: {
    flexShrink: 0,
    paddingHorizontal: scaleSize(8),
    paddingVertical: scaleSize(2),
    borderRadius: scaleSize(4),
    fontSize: setSpText(22),
    color: TEXT_COLOR.THEME,
    backgroundColor: '#EAF2FD',
    overflow: 'hidden',
  },
  name: { flexShrink: 1, fontSize: setSpText(28), color: TEXT_COLOR.TITLE },
  linked: { color: TEXT_COLOR.TEXT_FF6010_COLOR },
  fact: { marginVertical: scaleSize(2) },
  number: { color: TEXT_COLOR.TEXT_425987_COLOR },
  person: { paddingTop: scaleSize(16), borderTopWidth: pixelRatio(1), borderColor: LINE_COLOR.LINE_EEEEEE },
  button: { width: 'auto', paddingHorizontal: scaleSize(28) },
});
