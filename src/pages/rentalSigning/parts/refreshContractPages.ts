import { events } from '@/core/events';

/** The contract was opened from the list of contracts: list and page lie below and show it as it was. */
export function refreshContractPages(sourcePage: string) {
  if (sourcePage !== 'RentContractList') return;
  events.emit('RefreshContractList');
  events.emit('RefreshContractDetail');
}
