/*
 * Shows one PDF attachment with a download button, or an empty page when there is no address.
 * viewingAddress supplies both the address, encoded on iOS, and the file name.
 */
import Download from 'lucide-react-native/icons/download';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { FileDownloader } from '@/component/shared/media/FileDownloader';
import { PdfView } from '@/component/shared/media/PdfView';
import { Page } from '@/component/shared/page/Page';
import { Device } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import type { CourseAttachment } from '@/services/collegeRecords';
import { viewingAddress } from './viewingAddress';

/** One of the papers of a course, to read and to keep. */
export default function CoursePdf({ params: { detailData = {} } }: ScreenProps<{ detailData?: CourseAttachment }>) {
  const { attachmentUrl = '' } = detailData;
  // Runs before the check below, which is harmless: an empty address gives an empty name.
  const { address, fileName } = viewingAddress(attachmentUrl, Device.isiOS);

  if (!attachmentUrl) {
    return (
      <Page title="课程附件">
        <EmptyStates Type="emptyData" _Flex />
      </Page>
    );
  }
  // Viewer and download share the same address, while the file name stays unencoded so that the
  // saved paper keeps its readable name.
  return (
    <Page
      title="课程附件"
      rightIcon={Download}
      rightIconLabel="下载"
      rightClick={() => FileDownloader.download(address, { fileName })}
    >
      <PdfView url={address} />
    </Page>
  );
}
