import type { ScreenProps } from '@/core/routes';
import { ContractDetail, type ContractParams } from '../detail/ContractDetail';

/** A contract as the lists open it. */
export default function LContractDetail({ params }: ScreenProps<ContractParams>) {
  return <ContractDetail key={params.id} params={params} />;
}
