/*
 * Loads a PDF and lays its progress over the pages until they can be read. `PdfPages` reports how
 * far it is and how it ended, and `end` turns that into the state that chooses between pages,
 * progress and an offer to retry. A new `url` is a new key, which mounts `PdfFile` afresh, so
 * nothing of the file before is left in its state.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Toast } from '@/component/PQComponent';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { PdfPages } from '@/device/pdf';
import { LoadFailed } from '../page/LoadFailed';
import { ProgressRing } from './ProgressRing';

interface Props {
  /** The full address. */
  url: string;
  /** The pages can be read now. */
  onReady?: () => void;
}

/** Fills its parent with the pages of a PDF. */
export const PdfView = (props: Props) => <PdfFile key={props.url} {...props} />;

function PdfFile({ url, onReady }: Props) {
  const [status, setStatus] = useState<'loading' | 'ready' | 'failed'>('loading');
  const [progress, setProgress] = useState(0);

  // `PdfPages` leaves the tree here, so a retry mounts a new one instead of keeping the one that
  // failed.
  if (status === 'failed') return <LoadFailed onRetry={() => setStatus('loading')} />;

  const end = (succeeded: boolean) => {
    // Back to 0, or a retry would open with the percentage at which the last try broke off.
    setProgress(0);
    setStatus(succeeded ? 'ready' : 'failed');
    if (succeeded) onReady?.();
    else Toast.fail('加载失败');
  };

  return (
    <View style={styles.view}>
      <PdfPages url={url} onProgress={setProgress} onEnd={end} />
      {status === 'loading' && (
        <View style={styles.progress}>
          <ProgressRing progress={progress} size={scaleSize(120)} width={scaleSize(8)} color="#FFFFFF" />
          <Text style={styles.percent}>{`${Math.round(progress * 100)}%`}</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1 },
  progress: {
    ...StyleSheet.absoluteFillObject,
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSize(16),
    pointerEvents: 'none',
  },
  percent: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_666 },
});
