/*
 * Draws one order of an agent as a card and works out how tall that card will be. `linesOf` and
 * `hasTakeLook` serve both the card and `orderHeight`, so the height given to the list follows
 * from the same rules as the contents. Pressing the card opens the order itself, and a report may
 * also have a button to its take-look.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import { cardHeight, OrderCard, yuan } from '@/component/shared/newHomes/OrderCard';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { OperationOrder } from '@/services/operationsRecords';
import { NO_DATA } from '../parts/LabelValueRow';
import { REPORT, remarksOf, SUBSCRIPTION, statusColorOf, TAKE_LOOK } from '../parts/orderKinds';

interface Props {
  /** Of `orderKinds`. */
  tabIndex: number;
  item: OperationOrder;
}

/**
 * Indexed by kind, so the sequence must match `orderKinds`.
 */
const idFields = ['reportId', 'takeLookId', 'subscribeId', 'signId', 'sellId'] as const;

/**
 * The button on a report card passes `TAKE_LOOK` for an order listed as a report, and so opens
 * `takeLookId` in place of `reportId`. A missing id becomes an empty string.
 */
const open = (tabIndex: number, order: OperationOrder) =>
  NavigationService.goPage(
    { tabIndex, id: order[idFields[tabIndex]] ?? '', reportId: order.reportId },
    'OperationDetails',
  );

/**
 * The number of lines sets the card's height, so a missing value stays as an empty text and its
 * line is not dropped. Reports have three lines, take-looks one, subscriptions three, and the
 * remaining kinds the two amounts. With project name and address on top, a report is measured as 5
 * lines and a take-look as 3.
 */
function linesOf(kind: number, order: OperationOrder): [string, string][] {
  const amounts: [string, string][] = [
    ['成交佣金', yuan(order.commission)],
    ['成交奖', yuan(order.dealPrize)],
  ];
  if (kind === REPORT) {
    return [
      ['报备单创建时间', order.createTime ?? ''],
      ['预计到访时间', order.expectArriveTime ?? ''],
      ['报备保护期', order.protectEndTime ?? ''],
    ];
  }
  if (kind === TAKE_LOOK) return [['带看时间', order.takeLookTime ?? '']];
  return kind === SUBSCRIPTION ? [['认购时间', order.subscribeTime ?? ''], ...amounts] : amounts;
}

/** A report that waits has no take-look to be looked at. */
const hasTakeLook = (kind: number, { takeLookId, status }: OperationOrder) =>
  kind === REPORT && Boolean(takeLookId) && status !== 0;

/** One order of an agent; it opens its details. */
export const OperationOrderCell = ({ tabIndex, item }: Props) => (
  <OrderCard
    reportNum={item.reportNum || NO_DATA}
    status={item.statusName || NO_DATA}
    color={statusColorOf(tabIndex, item.status)}
    remarks={remarksOf(item)}
    lines={[['楼盘名称', item.houseName], ['楼盘地址', item.houseAddress], ...linesOf(tabIndex, item)]}
    onPress={() => open(tabIndex, item)}
  >
    {hasTakeLook(tabIndex, item) && (
      <Pressable
        style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        onPress={() => open(TAKE_LOOK, item)}
        accessibilityRole="button"
      >
        <Text style={styles.buttonText}>查看带看单</Text>
      </Pressable>
    )}
  </OrderCard>
);

/**
 * Used for the style and in `orderHeight`; a height written into the style alone would make the
 * list's measure wrong.
 */
const BUTTON = scaleSize(56);
const ABOVE_BUTTON = scaleSize(16);

/** In layout units, with the gap above it. */
export const orderHeight = (kind: number, order: OperationOrder) =>
  cardHeight(2 + linesOf(kind, order).length) + (hasTakeLook(kind, order) ? ABOVE_BUTTON + BUTTON : 0);

/**
 * Half the button's height as radius gives it round ends.
 */
const styles = StyleSheet.create({
  button: {
    alignSelf: 'flex-end',
    justifyContent: 'center',
    height: BUTTON,
    marginTop: ABOVE_BUTTON,
    paddingHorizontal: scaleSize(24),
    borderRadius: BUTTON / 2,
    borderWidth: pixelRatio(1),
    borderColor: TEXT_COLOR.THEME,
  },
  pressed: { opacity: 0.6 },
  buttonText: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.THEME },
});
