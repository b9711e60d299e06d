/*
 * Opens the shared PaperForm for the identification kind; the route's params pass through
 * unchanged.
 */
import type { ScreenProps } from '@/core/routes';
import { identification } from '../parts/documentKinds';
import { PaperForm } from '../parts/PaperForm';
import type { DocumentParams } from '../parts/useDocument';

export default function IdentificationEdit({ params }: ScreenProps<DocumentParams>) {
  return <PaperForm kind={identification} params={params} />;
}
