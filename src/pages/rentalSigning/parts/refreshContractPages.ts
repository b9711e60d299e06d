import { events } from '@/core/events';

/** The contract was opened from the list of contracts: list and page lie below and show it as it was. */
export function refreshContractPages(sourcePage: string) {
  if (sourcePage !== 'RentContractList') return;
  events.emit('RefreshContractList');
  events.emit('RefreshContractDetail');
}

/** A contract was sent or signed: its house and customer have gone with it, in their lists and on their pages. */
export function refreshDeal() {
  events.emit('RefreshContractList');
  events.emit('refreshHouseDetail');
  events.emit('refreshHouseListListen');
  events.emit('refreshCustomerDetail');
  events.emit('refreshCustomerList');
}
