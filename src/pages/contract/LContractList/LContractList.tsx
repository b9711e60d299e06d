/*
 * Shows the shared contracts page filled with the sales lists.
 */
import { ContractsPage } from '../parts/ContractsPage';
import { sales } from '../parts/contractLists';

export default function LContractList() {
  return <ContractsPage lists={sales} />;
}
