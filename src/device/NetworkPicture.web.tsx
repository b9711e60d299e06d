import { View } from 'react-native';
import type { NetworkPictureProps } from './NetworkPicture';

/** The browser keeps pictures itself, and loads those near the screen first. */
export const NetworkPicture = ({ uri, style, onError, onLoad, isWhole = false, priority }: NetworkPictureProps) => (
  <View style={[{ overflow: 'hidden' }, style]}>
    <img
      src={uri}
      alt=""
      loading="lazy"
      fetchPriority={priority === 'normal' ? 'auto' : priority}
      decoding="async"
      draggable={false}
      onLoad={({ currentTarget: { naturalWidth: width, naturalHeight: height } }) => onLoad?.({ width, height })}
      onError={onError}
      style={{ width: '100%', height: '100%', objectFit: isWhole ? 'contain' : 'cover', display: 'block' }}
    />
  </View>
);
