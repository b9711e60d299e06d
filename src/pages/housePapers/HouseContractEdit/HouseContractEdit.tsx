/*
 * Opens the shared PaperForm for the houseContract kind; the route's params pass through
 * unchanged.
 */
import type { ScreenProps } from '@/core/routes';
import { houseContract } from '../parts/documentKinds';
import { PaperForm } from '../parts/PaperForm';
import type { DocumentParams } from '../parts/useDocument';

export default function HouseContractEdit({ params }: ScreenProps<DocumentParams>) {
  return <PaperForm kind={houseContract} params={params} />;
}
