import type { ScreenProps } from '@/core/routes';
import { ContractDetail, type ContractParams } from '../detail/ContractDetail';

/** A contract as the deals of a customer open it. */
export default function CustomerDealDetailTradeRent({ params }: ScreenProps<ContractParams>) {
  return <ContractDetail key={params.id} params={params} isOfCustomer />;
}
