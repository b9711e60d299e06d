/*
 * Shows the PDF found at the `httpPath` it is given, on a page with the given title.
 */
import { PdfView } from '@/component/shared/media/PdfView';
import { Page } from '@/component/shared/page/Page';
import type { ScreenProps } from '@/core/routes';

/** One paper in full. */
export default function CommonPdfPreview({ params }: ScreenProps<{ httpPath: string; title: string }>) {
  return (
    <Page title={params.title}>
      <PdfView url={params.httpPath} />
    </Page>
  );
}
