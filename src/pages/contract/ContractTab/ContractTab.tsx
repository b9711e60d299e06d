/*
 * Hands the reviewedSales lists to ContractsPage, marked as a tab.
 */
import { ContractsPage } from '../parts/ContractsPage';
import { reviewedSales } from '../parts/contractLists';

/** The reviewer's home. */
export default function ContractTab() {
  return <ContractsPage lists={reviewedSales} isTab />;
}
