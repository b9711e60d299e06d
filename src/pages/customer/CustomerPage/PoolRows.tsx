/*
 * Draws the two kinds of rows in the store's pool, one for customers still to be handed out and
 * one for those with an agent. Both are built from the same small parts, a channel badge and
 * titled facts, and both take the channel's colour from one table. The status code decides on the
 * button of the first and the colour of the number in the second. Actions are left to the
 * callbacks from PoolLists.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { Text } from '@/component/PQComponent/Text';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { ORIGIN } from '@/core/customerOrigins';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { AllocatedRow as Allocated, UndistributedRow as Undistributed } from '@/services/customerRows';

/**
 * Texts of the button in an undistributed row. Status 2 has no entry because that row draws no
 * button for it.
 */
const poolStateEnum: Record<number, string | undefined> = {
  1: '分配',
  3: '已超过可联系时限',
  4: '已分配已无效',
};
const WAITING = 1;
const ALLOCATED = 2;

/**
 * Looked up by channelOf below. A channel code that is set wins; with 0 or none, a refId equal to
 * ORIGIN.newMedia leads to entry 4, and any other refId to key 0, which has no entry. AllocatedRow
 * takes label and colour from here, UndistributedRow just the colour, as its label comes with the
 * customer.
 */
const llcChannelEnum: Record<number, { label: string; color: string } | undefined> = {
  1: { label: '天猫', color: '#D50505' },
  2: { label: '新媒体', color: '#280E88' },
  3: { label: '高德', color: '#0655F1' },
  4: { label: 'Pelqo新媒体', color: '#3CB298' },
  1061: { label: '主播', color: '#3CB298' },
};

/** New media without a channel are the network's own. */
const channelOf = ({ refId, llcChannel }: Pick<Allocated, 'refId' | 'llcChannel'>) =>
  llcChannelEnum[llcChannel || (Number(refId) === ORIGIN.newMedia ? 4 : 0)];

const NOTHING = '暂无数据';

/**
 * Works without either value, as happens when channelOf finds nothing: the label becomes '未知' and
 * the border grey.
 */
function ChannelBadge({ label, color }: { label?: string; color?: string }) {
  return <Text style={[styles.badge, { color, borderColor: color ?? TEXT_COLOR.T_CCC }]}>{label || '未知'}</Text>;
}

/**
 * Null, undefined and empty text all show the placeholder, so a fact keeps its line. Without lines
 * the text may wrap freely.
 */
function Fact({ title, text, lines }: { title: string; text?: string | null; lines?: number }) {
  return (
    <View style={styles.fact}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.text} numberOfLines={lines}>
        {text || NOTHING}
      </Text>
    </View>
  );
}

interface UndistributedProps {
  customer: Undistributed;
  /**
   * Called just for status 1; in the other states the button has no press handler.
   */
  onDistribute: () => void;
}

export function UndistributedRow({ customer, onDistribute }: UndistributedProps) {
  const { name, llcChannelDesc, storeName, pushUserName, llcRemark } = customer;
  // Converted once so that a code arriving as text still matches the numeric constants, which are
  // compared strictly.
  const status = Number(customer.status);
  const text = poolStateEnum[status] ?? '';
  // The width grows with the text, 28 for each character plus 56 for the sides: the eight
  // characters of status 3 give 280, the six of status 4 give 224. The short label of status 1 has
  // a fixed 152. The result still goes through scaleSize.
  const width = status === WAITING ? 152 : 28 * text.length + 56;
  return (
    <View style={styles.row}>
      <View style={styles.first}>
        <Text style={styles.name}>{name || NOTHING}</Text>
        <ChannelBadge label={llcChannelDesc} color={channelOf(customer)?.color} />
      </View>
      <DividerLine />
      <Fact title="分配门店:" text={storeName} />
      {Boolean(pushUserName) && <Fact title="分配人:" text={pushUserName} />}
      <Fact title="客户备注:" text={llcRemark} lines={10} />
      {status !== ALLOCATED && (
        <>
          <DividerLine />
          <Button
            text={text}
            type={status === WAITING ? 'primary' : 'default'}
            line={status !== WAITING}
            size="small"
            onPress={status === WAITING ? onDistribute : undefined}
            style={[styles.button, { width: scaleSize(width) }]}
            textStyle={[styles.buttonText, status !== WAITING && styles.over]}
          />
        </>
      )}
    </View>
  );
}

/**
 * The card can be pressed in any status. Whether the customer can still be opened is decided by
 * the handler in PoolLists, not by the grey number.
 */
export function AllocatedRow({ customer, onPress }: { customer: Allocated; onPress: () => void }) {
  const { customNo, bindCustomId, assignerTime, name, agentName, assignerName } = customer;
  // Statuses 1 and 2 keep the theme colour; others, such as 3 or 4, turn the number grey.
  const isValid = [WAITING, ALLOCATED].includes(Number(customer.status));
  return (
    <PressableCard style={styles.row} onPress={onPress}>
      <View style={styles.first}>
        <Text style={[styles.number, !isValid && styles.invalid]}>{customNo || NOTHING}</Text>
        {Boolean(bindCustomId) && <Text style={[styles.badge, styles.bound]}>关联</Text>}
        <ChannelBadge {...channelOf(customer)} />
        <Text style={styles.time}>{assignerTime}</Text>
      </View>
      <DividerLine />
      <Fact title="客源名称:" text={name} />
      <Fact title="分配经纪人:" text={agentName} />
      {Boolean(assignerName) && <Fact title="分配人:" text={assignerName} />}
    </PressableCard>
  );
}

/**
 * In the first line of an allocated row the time takes the remaining width and aligns right, which
 * pushes it to the edge whatever badges stand before it.
 */
const styles = StyleSheet.create({
  row: {
    gap: scaleSize(18),
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(24),
    borderBottomWidth: scaleSize(16),
    borderColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  first: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TEXT_VVI_COLOR },
  number: { fontSize: TEXT_FONTSIZE.TEXT_18_SIZE, color: TEXT_COLOR.THEME },
  invalid: { color: TEXT_COLOR.T_999 },
  time: { flex: 1, textAlign: 'right', fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  badge: {
    paddingHorizontal: scaleSize(8),
    paddingVertical: scaleSize(2),
    borderWidth: pixelRatio(1),
    borderRadius: scaleSize(4),
    fontSize: TEXT_FONTSIZE.TEXT_10_SIZE,
    color: TEXT_COLOR.T_999,
  },
  bound: {
    borderColor: BACKGROUND_COLOR.BACKGROUND_E64340,
    color: TEXT_COLOR.T_FFF,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_E64340,
  },
  fact: { flexDirection: 'row', gap: scaleSize(12) },
  title: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, lineHeight: scaleSize(40), color: TEXT_COLOR.T_999 },
  text: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, lineHeight: scaleSize(40), color: TEXT_COLOR.T_333 },
  button: { alignSelf: 'flex-end' },
  buttonText: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE },
  over: { color: TEXT_COLOR.T_CCC },
});
