import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { Page } from '@/component/shared/page/Page';
import { scaleSize } from '@/core/metrics';
import { NetworkPicture } from '@/device/NetworkPicture';
import { PosterAgent } from './PosterAgent';
import { PosterShareBar } from './PosterShareBar';
import { useViewSharing } from './useViewSharing';

interface Props {
  /** Address of the picture, with its size. */
  uri: string;
  /** Its width to its height. */
  aspectRatio: number;
  /** Address of a picture of the code, or what the code says. */
  code?: string;
  codeText?: string;
  caption?: string;
  /** Below the poster. */
  children?: ReactNode;
}

/** Passes on a ready picture, with the agent and his code at its foot. */
export function PicturePosterPage({ uri, aspectRatio, children, ...agent }: Props) {
  const poster = useRef<View>(null);
  const { question, ...ways } = useViewSharing(poster, { format: 'jpg' });
  return (
    <Page title="分享海报" scroll footer={<PosterShareBar {...ways} />} style={styles.page}>
      <View ref={poster} collapsable={false} style={styles.poster}>
        <NetworkPicture uri={uri} style={{ aspectRatio }} />
        <PosterAgent {...agent} style={styles.agent} />
      </View>
      {children}
      <ConfirmModal {...question} />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: scaleSize(24), paddingTop: scaleSize(24) },
  poster: { width: scaleSize(600), backgroundColor: '#FFFFFF' },
  agent: { backgroundColor: '#FFFFFF' },
});
