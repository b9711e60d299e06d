import { PicturePosterPage } from '@/component/shared/sharing/PicturePosterPage';
import type { ScreenProps } from '@/core/routes';
import { watermark } from '@/core/watermark';

interface Params {
  /** Of the course. */
  id: string;
  posterBackGroundUrl: string;
}

/** The poster of a course; colleagues open the course by scanning its code. */
export default function CourseShare({ params: { id, posterBackGroundUrl } }: ScreenProps<Params>) {
  return (
    <PicturePosterPage
      uri={posterBackGroundUrl + watermark.default.l}
      aspectRatio={1280 / 1560}
      codeText={JSON.stringify({ QRCodeType: 'courseQRCode', courseId: id })}
      caption="扫码学习课程"
    />
  );
}
