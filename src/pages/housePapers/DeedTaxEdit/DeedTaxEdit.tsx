/*
 * Opens the shared PaperForm for the deedTax kind; the route's params pass through unchanged.
 */
import type { ScreenProps } from '@/core/routes';
import { deedTax } from '../parts/documentKinds';
import { PaperForm } from '../parts/PaperForm';
import type { DocumentParams } from '../parts/useDocument';

export default function DeedTaxEdit({ params }: ScreenProps<DocumentParams>) {
  return <PaperForm kind={deedTax} params={params} />;
}
