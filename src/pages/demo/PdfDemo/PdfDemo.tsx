import { PdfView } from '@/component/shared/media/PdfView';
import { Page } from '@/component/shared/page/Page';
import { config } from '@/core/config';
import type { ScreenProps } from '@/core/routes';

/** With `file` "room-1" it is handed what is no PDF. */
export default function PdfDemo({ params: { file = 'announcement-1-file-1' } }: ScreenProps<{ file?: string }>) {
  return (
    <Page title="PDF 预览">
      <PdfView url={`${config.getDomain()?.IMG}${file}`} />
    </Page>
  );
}
