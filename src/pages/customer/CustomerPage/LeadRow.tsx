/*
 * Renders one lead: its push time with a countdown or a state label, the text of the hint, and
 * buttons for memos and for calling. The state code decides nearly everything here, from the label
 * and its colour to the wording of the memo button and whether calling is possible. The row
 * changes no data itself; onCall and onDeadline hand that to LeadList.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { Text } from '@/component/PQComponent/Text';
import { CountDown } from '@/component/shared/details/CountDown';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import { isCode } from '@/core/utils/isCode';
import { momentOf } from '@/core/utils/moment';
import type { LeadRow as Lead } from '@/services/customerRows';

/**
 * Indexed by the state code, so the order is fixed: state 2 reads '验真成功'. A new state must be
 * added at its own position.
 */
const STATES = [
  { text: '待验真', color: '#E64340' },
  { text: '验真中', color: '#FF6010' },
  { text: '验真成功', color: '#3CB298' },
  { text: '超时验真', color: '#CCCCCC' },
];

interface Props {
  lead: Lead;
  /**
   * Not reachable once the state is above 1, as the button is disabled then.
   */
  onCall: () => void;
  /** The time to prove it is up. */
  onDeadline: () => void;
}

/**
 * Positions in STATES. TOO_LATE must equal the constant of that name in LeadList, which is what a
 * row gets when its countdown ends.
 */
const [TO_BE_PROVEN, TOO_LATE] = [0, 3];

/**
 * A countdown needs all three: state 0, a deadline, and a deadline still ahead of the device's
 * clock. With state 0 and a deadline ten minutes from now the row counts down; with one ten
 * minutes ago it shows the plain label '待验真' instead, and no countdown is mounted that could call
 * onDeadline.
 */
const isRunning = ({ state, failureTime }: Lead) =>
  isCode(state, TO_BE_PROVEN) && Boolean(failureTime) && momentOf(failureTime).isAfter(Date.now());

export function LeadRow({ lead, onCall, onDeadline }: Props) {
  const { pushTime, failureTime, state, customerName, context, sourceId } = lead;
  // A code outside 0 to 3 finds no entry, hence the optional access below: the label is then empty
  // and the row still renders.
  const look = STATES[state];
  // True for states 2 and 3, proven or too late: memos can then be read but the wording no longer
  // offers writing, and calling is disabled. In states 0 and 1 both are open.
  const isOver = state > 1;
  return (
    <View style={styles.row}>
      <View style={styles.first}>
        <Text style={styles.time}>{pushTime}</Text>
        {isRunning(lead) ? (
          <CountDown
            date={failureTime}
            tip="倒计时: "
            days={{ plural: '天', singular: '天' }}
            hours="时"
            mins="分"
            segs="秒"
            isShowNil={false}
            containerStyle={styles.countDown}
            tipStyle={styles.left}
            daysStyle={styles.left}
            hoursStyle={styles.left}
            minsStyle={styles.left}
            secsStyle={styles.left}
            firstColonStyle={styles.left}
            secondColonStyle={styles.left}
            onEnd={onDeadline}
          />
        ) : (
          <Text style={[styles.state, { color: look?.color }]}>{look?.text}</Text>
        )}
      </View>
      <DividerLine />
      <Text style={[styles.content, isCode(state, TOO_LATE) && styles.faded]}>
        <Text style={styles.mark}>全员联动 </Text>
        <Text style={styles.partner}>【Pelqo合伙人】{customerName} </Text>
        {context}
      </Text>
      <DividerLine />
      <View style={styles.buttons}>
        <Button
          text={isOver ? '查看备注' : '写备注'}
          line
          size="small"
          style={styles.button}
          textStyle={styles.buttonText}
          onPress={() => NavigationService.goPage({ id: sourceId, customerDetail: lead }, 'CustomerMemoList')}
        />
        <Button
          text="打电话"
          type="primary"
          size="small"
          disabled={isOver}
          style={styles.button}
          textStyle={styles.buttonText}
          onPress={onCall}
        />
      </View>
    </View>
  );
}

/**
 * The countdown uses tabular figures, which are all equally wide, so the text does not shift as
 * the seconds change.
 */
const styles = StyleSheet.create({
  row: {
    gap: scaleSize(20),
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(24),
    borderBottomWidth: scaleSize(16),
    borderColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  first: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  time: { fontSize: setSpText(26), color: TEXT_COLOR.T_999 },
  countDown: { flexDirection: 'row' },
  left: { fontSize: setSpText(26), fontVariant: ['tabular-nums'], color: TEXT_COLOR.TEXT_RED_VI_COLOR },
  state: { fontSize: setSpText(28) },
  content: { fontSize: setSpText(28), lineHeight: scaleSize(44), color: TEXT_COLOR.T_666 },
  faded: { opacity: 0.6 },
  mark: {
    borderWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_FF6010,
    color: TEXT_COLOR.TEXT_FF6010_COLOR,
  },
  partner: { color: TEXT_COLOR.TITLE },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: scaleSize(16) },
  button: { width: scaleSize(148) },
  buttonText: { fontSize: setSpText(26) },
});
