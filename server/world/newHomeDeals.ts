import {
  addStep,
  type NewHomeDeal,
  type NewHomeOrder,
  type NewHomeSigning,
  type NewHomeSubscription,
} from './newHomeOrders';

/** Which of the drawn documents these are. */
const PAPER = { contract: 3, sale: 9 };

interface Terms {
  at: number;
  /** 元 */
  prize: number;
}

const paperOf = ({ id }: NewHomeOrder, number: number) => `document-${id}-${number}`;

const dealOf = (
  order: NewHomeOrder,
  { commission }: NewHomeSubscription,
  terms: Terms,
  paper: number,
): NewHomeDeal => ({
  ...terms,
  id: `${order.id}${paper === PAPER.contract ? 3 : 4}`,
  commission,
  pictureIds: [paperOf(order, paper)],
});

/** The customer signs the contract for what he has subscribed. */
export function signDeal(order: NewHomeOrder, subscription: NewHomeSubscription, terms: Terms) {
  const signing: NewHomeSigning = {
    ...dealOf(order, subscription, terms, PAPER.contract),
    contractNo: `CQ${order.id}`,
  };
  order.signing = signing;
  addStep(order, { at: terms.at, action: '完成草网签' });
  return signing;
}

/** The authorities have the contract. */
export function registerDeal(order: NewHomeOrder, signing: NewHomeSigning, at: number) {
  signing.registration = { no: `WQ${order.id}`, at, pictureIds: [paperOf(order, PAPER.contract)] };
}

/** The developer counts the home as sold, so its commission is due. */
export function confirmSale(order: NewHomeOrder, subscription: NewHomeSubscription, terms: Terms) {
  order.sale = dealOf(order, subscription, terms, PAPER.sale);
  addStep(order, { at: terms.at, action: '确认成销' });
}
