/*
 * Binds the shared paper form to the property certificate kind and passes the screen's params on
 * unchanged.
 */
import type { ScreenProps } from '@/core/routes';
import { propertyCertificate } from '../parts/documentKinds';
import { PaperForm } from '../parts/PaperForm';
import type { DocumentParams } from '../parts/useDocument';

export default function PropertyCertificateEdit({ params }: ScreenProps<DocumentParams>) {
  return <PaperForm kind={propertyCertificate} params={params} />;
}
