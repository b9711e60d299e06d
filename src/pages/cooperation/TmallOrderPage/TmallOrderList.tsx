/*
 * Lists viewing orders filtered by days, status and an estate given from outside, and carries out
 * what the rows ask for. A row reports an action by name: calling fetches a number and asks before
 * dialling, while the other actions find their question, success text and request in one table.
 * After such a request the list is renewed whether it succeeded or failed.
 */
import { useState } from 'react';
import { Toast } from '@/component/PQComponent';
import { dialNumber } from '@/component/shared/contact/callNumber';
import { ChoicePanel } from '@/component/shared/filters/ChoicePanel';
import { FilterBar } from '@/component/shared/filters/FilterBar';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { usePageQuestion } from '@/component/shared/overlays/usePageQuestion';
import { useNewLook } from '@/component/shared/page/useNewLook';
import { DateRangePanel } from '@/component/shared/pickers/DateRangePanel';
import type { DayRange } from '@/component/shared/pickers/range';
import { useBusy } from '@/core/hooks/useBusy';
import { scaleSize } from '@/core/metrics';
import { clueOrderApi } from '@/services/clueOrderService';
import { heightOf, type OrderAction, TmallOrderRow } from './TmallOrderRow';
import { ORDER, orderStatuses } from './tmallOrders';

interface Props {
  /** A new one loads the list again. */
  estate: { id?: string };
}

/**
 * A new member of OrderAction must get an entry here or the code will not compile; only 'call' is
 * exempt, as act sends it down its own path. Finishing and closing share one request and differ in
 * the status sent, 4 or 5.
 */
const steps: Record<
  Exclude<OrderAction, 'call'>,
  [question: string, done: string, send: (id: string) => Promise<void>]
> = {
  accept: ['确定接单吗？', '接单成功', clueOrderApi.orderReceiving],
  finish: ['确定带看已完成？', '完成带看成功', (orderId) => clueOrderApi.finishOrder({ status: ORDER.done, orderId })],
  close: ['确定关闭该带看吗？', '关单成功', (orderId) => clueOrderApi.finishOrder({ status: ORDER.closed, orderId })],
};

const SIZE = 10;

/** The orders with what can be done about each. */
export function TmallOrderList({ estate }: Props) {
  const [days, setDays] = useState<DayRange>([]);
  const [status, setStatus] = useState<number>();
  const [, run] = useBusy();
  const askOnPage = usePageQuestion();
  const list = usePagedList(
    (page) => {
      // One chosen day serves as both start and end, and an empty range sends two empty strings.
      const [first = '', last = first] = days;
      // Spreading undefined adds nothing, so a filter that is not set is left out of the request
      // altogether. Truthiness is enough for the status because the codes in ORDER start at 1.
      const chosen = { ...(status && { status }), ...(estate.id && { estateId: estate.id }) };
      return clueOrderApi.getTakeLookOrderList({ page, size: SIZE, startDate: first, endDate: last, ...chosen });
    },
    [days, status, estate],
  );
  useNewLook(list.renew);

  const ask = (content: string, onConfirm: () => unknown) => askOnPage({ content, canCloseOutside: false, onConfirm });
  const call = (relationId: string) =>
    run(async () => {
      // A failed request becomes undefined, and then no question is opened and nothing is dialled.
      const number = await clueOrderApi.getPrivacyNumber({ type: 2, relationId }).catch(() => undefined);
      if (number !== undefined) ask(`当前客源手机号：${number}`, () => dialNumber(number));
    });
  const act = (action: OrderAction, orderId: string) => {
    if (action === 'call') return call(orderId);
    const [question, done, send] = steps[action];
    ask(question, () =>
      run(async () => {
        // Catching the error here lets the renewal below run after a failure too; the success
        // toast is skipped because send throws before it.
        try {
          await send(orderId);
          Toast.show(done);
        } catch {
          // The client has said why; the row may be outdated.
        }
        await list.renew();
      }),
    );
  };

  return (
    <FilterBar
      filters={[
        {
          label: '日期选择',
          text: days.join('-'),
          panel: (panel) => <DateRangePanel {...panel} value={days} onConfirm={setDays} />,
        },
        {
          label: '筛选',
          text: orderStatuses.find(({ value }) => value === status)?.label,
          panel: (panel) => (
            <ChoicePanel {...panel} title="订单状态" options={orderStatuses} value={status} onConfirm={setStatus} />
          ),
        },
      ]}
    >
      <PagedList
        list={list}
        skeleton="examineList"
        keyExtractor={({ orderId }) => orderId}
        rowHeight={(order) => scaleSize(heightOf(order))}
        onEndReachedThreshold={0.2}
        failureText="加载失败，点击重新加载"
        renderItem={(order) => <TmallOrderRow order={order} onAction={(action) => act(action, order.orderId)} />}
      />
    </FilterBar>
  );
}
