import { View } from 'react-native';
import { Cell } from '@/component/PQComponent/Cell';
import { PhotoBlock } from '../photos/PhotoBlock';

interface Props {
  label: string;
  /** Addresses. */
  photos: string[];
}

export const LabelledPhotos = ({ label, photos }: Props) => (
  <View>
    <Cell title={label} content={photos.length ? '' : '-'} />
    <PhotoBlock photos={photos} />
  </View>
);
