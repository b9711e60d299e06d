import { View } from 'react-native';
import { Cell } from '@/component/PQComponent/Cell';
import { PhotoBlock } from '../photos/PhotoBlock';

interface Props {
  label: string;
  /** Addresses. */
  photos: string[];
  /** Beside the label when there are no photos. */
  none: string;
}

export const LabelledPhotos = ({ label, photos, none }: Props) => (
  <View>
    <Cell title={label} content={photos.length ? '' : none} />
    <PhotoBlock photos={photos} />
  </View>
);
