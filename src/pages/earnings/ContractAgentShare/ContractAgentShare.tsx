/*
 * Puts together a poster from a head, a strip with the portrait and the code, and a foot, and
 * offers ways to share it as a JPG. The share bar and the dialog lie outside the view that
 * `poster` refers to, so they are no part of the picture. The code's `scene` carries a whole path
 * as one value, which is why the path is encoded: its own `?` and `=` must not mix with the
 * `&focus=true` behind it.
 */
import X from 'lucide-react-native/icons/x';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { Page } from '@/component/shared/page/Page';
import { PosterAgent } from '@/component/shared/sharing/PosterAgent';
import { PosterShareBar } from '@/component/shared/sharing/PosterShareBar';
import { useViewSharing } from '@/component/shared/sharing/useViewSharing';
import { useLoad } from '@/core/hooks/useLoad';
import { windowSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { locationApi } from '@/services/locationService';
import { ownId } from '../parts/useRealName';
import { InvitationFoot, InvitationHead } from './InvitationPictures';

/** Leads to the programme's page, where whoever has scanned the code is bound to the user. */
const loadCode = () =>
  locationApi.getXCXQrCode({
    page: 'pages/share/index',
    targetPage: '/pages/home/index',
    width: 447,
    scene: `r=${encodeURIComponent(`/pages/qyld/pages/index/index?storeBrokerId=${ownId()}`)}&focus=true`,
  });

/** The poster by which the user invites people to become his partners. */
export default function ContractAgentShare({ params: { photoId } }: ScreenProps<{ photoId?: string }>) {
  // Undefined until the answer is there; the strip is drawn meanwhile without a code.
  const { data: code } = useLoad(loadCode, []);
  // `collapsable={false}` on its view keeps React Native from optimising the native view away,
  // which would leave nothing to capture.
  const poster = useRef<View>(null);
  const { question, ...ways } = useViewSharing(poster, { format: 'jpg' });
  const { width } = windowSize();

  return (
    <Page LeftIcon={X} scroll footer={<PosterShareBar {...ways} momentsText="分享给微信朋友圈" />}>
      <View ref={poster} collapsable={false} style={styles.poster}>
        <InvitationHead width={width} />
        <PosterAgent photoId={photoId} code={code?.qrCode} style={{ height: (width * 212) / 750 }} />
        <InvitationFoot width={width} />
      </View>
      <ConfirmModal {...question} />
    </Page>
  );
}

const styles = StyleSheet.create({ poster: { backgroundColor: '#FFFFFF' } });
