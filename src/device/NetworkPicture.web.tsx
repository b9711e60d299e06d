/*
 * Shows a picture in an `img` that fills a View; the View takes the caller's style and cuts off
 * what reaches beyond it.
 */
import { View } from 'react-native';
import type { NetworkPictureProps } from './NetworkPicture';
import { usePictureAttempts } from './usePictureAttempts';

/** The browser keeps pictures itself, and loads those near the screen first. */
export const NetworkPicture = ({
  uri,
  style,
  onError: onBroken,
  onLoad,
  isWhole = false,
  priority,
}: NetworkPictureProps) => {
  // `attempt` is the key of the `img`: a new value mounts a new element, which loads the same
  // address again. While `isMissing` is set the element is hidden but keeps its box, so the layout
  // does not jump.
  const { attempt, isMissing, onError } = usePictureAttempts(uri, onBroken);
  return (
    <View style={[{ overflow: 'hidden' }, style]}>
      <img
        key={attempt}
        src={uri}
        alt=""
        loading="lazy"
        fetchPriority={priority === 'normal' ? 'auto' : priority}
        decoding="async"
        draggable={false}
        onLoad={({ currentTarget: { naturalWidth: width, naturalHeight: height } }) => onLoad?.({ width, height })}
        onError={onError}
        style={{
          width: '100%',
          height: '100%',
          objectFit: isWhole ? 'contain' : 'cover',
          display: 'block',
          visibility: isMissing ? 'hidden' : 'visible',
        }}
      />
    </View>
  );
};
