import type { StyleProp, ViewStyle } from 'react-native';
import { HousePicture } from '@/component/shared/houseCards/HousePicture';

interface Props {
  uri?: string;
  /** Its place in the strip or grid: those in sight load first, then the next ones. */
  place: number;
  hasVr?: boolean;
  hasVideo?: boolean;
  style?: StyleProp<ViewStyle>;
}

const priorityAt = (place: number) => (place < 4 ? 'high' : place < 8 ? 'normal' : 'low');

/** One of many pictures. */
export const GalleryPicture = ({ uri = '', place, ...picture }: Props) => (
  <HousePicture uri={uri} priority={priorityAt(place)} {...picture} />
);
