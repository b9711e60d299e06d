/*
 * Shows the shared contracts page filled with the rental lists.
 */
import { ContractsPage } from '../parts/ContractsPage';
import { rentals } from '../parts/contractLists';

export default function RentContractList() {
  return <ContractsPage lists={rentals} />;
}
