/*
 * Lists booked viewings for the agent who answers for the house, and lets him accept an order, get
 * a number for the customer and finish the order. Each route goes through ordersOf, directly or by
 * orderNamed, so the right is checked and the orders of others are left out before anything is
 * answered or changed.
 */
import { BFF_API } from '@/core/api';
import type { TakeLookOrder, TakeLookOrderQuery } from '@/services/clueOrderService';
import { type Area, type Call, fail, pageOf } from '../area';
import { dateTime } from '../dateTime';
import { fileAt } from '../fileAddress';
import { need } from '../rights';
import { privacyNumber } from '../world/privacyNumbers';
import {
  acceptOrder,
  answererOf,
  finishOrder,
  hasNumber,
  ORDER,
  statusOfOrder,
  type ViewingOrder,
} from '../world/viewingOrders';

/** Viewings that customers of the outside shop have booked; each agent works those of his houses. */
export const viewingOrdersArea: Area = ({ get, post, world }) => {
  const ordersOf = ({ user }: Pick<Call, 'user'>) => {
    need(user, 'tabbercustomer');
    return world.viewingOrders.filter(({ house }) => answererOf(world, house) === user);
  };
  // An order of another agent fails with the same message as an unknown id.
  const orderNamed = (call: Pick<Call, 'user'>, id: unknown) =>
    ordersOf(call).find((order) => order.id === id) ?? fail('订单不存在');

  const row = (order: ViewingOrder, call: Call<never>): TakeLookOrder => {
    const { house } = order;
    // Read once, so that status and createTimeout cannot differ within a row.
    const status = statusOfOrder(order);
    return {
      orderId: order.id,
      status,
      houseCoverImg: fileAt(call, house.pictureIds[0]),
      houseCode: house.code,
      communityName: house.community.name,
      entrustPrice: house.price,
      grossArea: house.area,
      rooms: house.rooms,
      halls: house.parlors,
      bathrooms: house.bathrooms,
      appointmentTime: dateTime(order.viewingAt),
      createTimeout: status === ORDER.waiting,
      createEndTime: dateTime(order.acceptUntil),
      confirmTimeTimeout: hasNumber(order),
      confirmTimeEndTime: dateTime(order.numberUntil),
    };
  };

  post<TakeLookOrderQuery>(BFF_API.POST_CLUE_TAKE_LOOK_LIST, (call) => {
    const { startDate, endDate, status, estateId } = call.body;
    const found = ordersOf(call).filter((order) => {
      // Dates are compared as text, which works when the bounds are written like the first ten
      // characters of dateTime. Both bounds are included, and an empty one sets no limit.
      const day = dateTime(order.bookedAt).slice(0, 10);
      return (
        (!startDate || day >= startDate) &&
        (!endDate || day <= endDate) &&
        (!status || statusOfOrder(order) === status) &&
        (!estateId || order.house.community.id === estateId)
      );
    });
    return pageOf(found, call.body, (order) => row(order, call as Call<never>));
  });
  post<{ relationId: string }>(BFF_API.POST_CLUE_CLUE_MOBILE, (call) => {
    const order = orderNamed(call, call.body.relationId);
    // When hasNumber does not hold, the answer is an empty string rather than an error.
    return hasNumber(order) ? privacyNumber(order.phone) : '';
  });
  post<{ status: number; orderId: string }>(BFF_API.POST_CLUE_ORDER_FINISH, (call) =>
    finishOrder(orderNamed(call, call.body.orderId), call.body.status),
  );
  // The id comes as call.id here, not in a body, and the order is accepted although the route is a
  // get.
  get(BFF_API.POST_CLUE_ORDER_CONFIRM, (call) => acceptOrder(orderNamed(call, call.id)));
};
