import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { photoAddress } from '@/core/watermark';
import { InfoRow } from '../details/InfoRow';
import { PhotoBlock } from '../photos/PhotoBlock';
import type { PaperRow } from './reviewRows';

interface Props {
  rows: readonly PaperRow[];
  /** Ids joined by ",". */
  photoIds?: string | null;
  /** In place of the photos. */
  file?: ReactNode;
}

/** One paper of a house in a review or an audit: `rows` come from `reviewRows.ts`. */
export const ReviewedPaper = ({ rows, photoIds, file }: Props) => (
  <View>
    <View style={styles.rows}>
      {rows.map(([label, value]) => (
        <InfoRow key={label} title={[label]} content={[value]} numberofLine={label === '证件备注' ? 10 : 1} />
      ))}
      {!file && <InfoRow title={['照片协议']} content={['']} />}
    </View>
    {file ?? (
      <PhotoBlock
        photos={(photoIds || '').split(',').flatMap((id) => (id ? [photoAddress(id, '')] : []))}
        style={styles.photos}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  rows: { marginTop: -scaleSize(24), marginLeft: -scaleSize(24) },
  photos: { marginTop: scaleSize(20) },
});
