/*
 * Puts a label above a block of photos; where there are none, "-" stands beside the label.
 */
import { View } from 'react-native';
import { Cell } from '@/component/PQComponent/Cell';
import { PhotoBlock } from '../photos/PhotoBlock';

interface Props {
  label: string;
  /** Addresses. */
  photos: string[];
  canSave?: boolean;
}

export const LabelledPhotos = ({ label, photos, canSave }: Props) => (
  <View>
    <Cell title={label} content={photos.length ? '' : '-'} />
    <PhotoBlock photos={photos} canSave={canSave} />
  </View>
);
