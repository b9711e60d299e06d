import Heart from 'lucide-react-native/icons/heart';
import type { ComponentProps } from 'react';
import type { HeaderControl } from './DetailsHeader';

const FilledHeart = (props: ComponentProps<typeof Heart>) => <Heart {...props} fill={props.color} />;

/** The heart in the header of what can be followed. */
export const followControl = (isFollowed: boolean, onPress: () => unknown): HeaderControl => ({
  icon: isFollowed ? FilledHeart : Heart,
  label: isFollowed ? '取消关注' : '关注',
  onPress,
  color: isFollowed ? '#E64340' : undefined,
});
