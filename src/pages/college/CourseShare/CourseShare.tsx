import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { Page } from '@/component/shared/page/Page';
import { PosterAgent } from '@/component/shared/sharing/PosterAgent';
import { PosterShareBar } from '@/component/shared/sharing/PosterShareBar';
import { useViewSharing } from '@/component/shared/sharing/useViewSharing';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { watermark } from '@/core/watermark';
import { NetworkPicture } from '@/device/NetworkPicture';

interface Params {
  /** Of the course. */
  id: string;
  posterBackGroundUrl: string;
}

/** The poster of a course; colleagues open the course by scanning its code. */
export default function CourseShare({ params: { id, posterBackGroundUrl } }: ScreenProps<Params>) {
  const poster = useRef<View>(null);
  const { question, ...ways } = useViewSharing(poster, { format: 'jpg' });

  return (
    <Page title="分享海报" scroll footer={<PosterShareBar {...ways} />} style={styles.page}>
      <View ref={poster} collapsable={false} style={styles.poster}>
        <NetworkPicture uri={posterBackGroundUrl + watermark.default.l} style={styles.picture} />
        <PosterAgent
          codeText={JSON.stringify({ QRCodeType: 'courseQRCode', courseId: id })}
          caption="扫码学习课程"
          style={styles.agent}
        />
      </View>
      <ConfirmModal {...question} />
    </Page>
  );
}

const WIDTH = scaleSize(600);

const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingTop: scaleSize(24) },
  poster: { width: WIDTH, backgroundColor: '#FFFFFF' },
  picture: { width: WIDTH, height: (WIDTH * 1560) / 1280 },
  agent: { backgroundColor: '#FFFFFF' },
});
