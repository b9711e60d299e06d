import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { codesOf } from '@/core/utils/labels';
import { photoAddress } from '@/core/watermark';
import { InfoRow } from '../details/InfoRow';
import { PhotoBlock } from '../photos/PhotoBlock';
import type { PaperRow } from './reviewRows';

const longRows = ['证件备注', '驳回原因'];

/** What a paper says, of `reviewRows.ts`. */
export const PaperRows = ({ rows }: { rows: readonly PaperRow[] }) => (
  <View style={styles.rows}>
    {rows.map(([label, value]) => (
      <InfoRow key={label} title={[label]} content={[value]} numberofLine={longRows.includes(label) ? 10 : 1} />
    ))}
  </View>
);

interface Props {
  rows: readonly PaperRow[];
  /** Ids joined by ",". */
  photoIds?: string | null;
  /** In place of the photos. */
  file?: ReactNode;
}

/** One paper of a house in a review or an audit. */
export const ReviewedPaper = ({ rows, photoIds, file }: Props) => (
  <View>
    <PaperRows rows={file ? rows : [...rows, ['照片协议', '']]} />
    {file ?? (
      <PhotoBlock photos={codesOf(photoIds).map((id) => photoAddress(id, ''))} column={5} style={styles.photos} />
    )}
  </View>
);

const styles = StyleSheet.create({
  rows: { marginTop: -scaleSize(24), marginLeft: -scaleSize(24) },
  photos: { marginTop: scaleSize(20) },
});
