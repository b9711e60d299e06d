import { PdfView } from '@/component/shared/media/PdfView';
import { Page } from '@/component/shared/page/Page';
import type { ScreenProps } from '@/core/routes';

/** The agreement by which a company lets contracts be signed online. */
export default function AgreementDetail({
  params: { autoAuthViewpdfUrl = '' },
}: ScreenProps<{ autoAuthViewpdfUrl?: string }>) {
  return <Page title="授权协议详情">{autoAuthViewpdfUrl !== '' && <PdfView url={autoAuthViewpdfUrl} />}</Page>;
}
