/*
 * Lists sample calls as recording rows, covering a short one, a longer one, one without a
 * recording and a broken one.
 */
import { StyleSheet, View } from 'react-native';
import { RecordingRow } from '@/component/shared/media/RecordingRow';
import { useRecordings } from '@/component/shared/media/useRecordings';
import { config } from '@/core/config';
import { scaleSize } from '@/core/metrics';
import { Caption, DemoPage } from '../DemoPage';

/**
 * The third call has no file, so its url stays undefined. The fourth points to room-1, which other
 * demos load as a picture.
 */
const calls = [
  { id: '1', name: '陆远', length: 5, file: 'recording-5' },
  { id: '2', name: '沈知夏', length: 64, file: 'recording-64' },
  { id: '3', name: '无录音', length: 0 },
  { id: '4', name: '录音已损坏', length: 8, file: 'room-1' },
];

export default function RecordingsDemo() {
  // Created once here and handed to each row, so that the rows share one playback state.
  const recordings = useRecordings();
  return (
    <DemoPage title="录音播放">
      <Caption title="useRecordings, RecordingRow" lines={['同一时间只播放一段']} />
      <View style={styles.card}>
        {calls.map(({ file, ...call }) => (
          <RecordingRow
            key={call.id}
            {...call}
            time="2026-12-20 09:30"
            url={file && `${config.getDomain()?.IMG}${file}`}
            recordings={recordings}
          />
        ))}
      </View>
    </DemoPage>
  );
}

const styles = StyleSheet.create({ card: { paddingHorizontal: scaleSize(24), backgroundColor: '#FFFFFF' } });
