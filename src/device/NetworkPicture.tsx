import { Image } from 'expo-image';
import { useId } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { pictureArrived, usePictureUnderWay } from './picturesUnderWay';
import { usePictureAttempts } from './usePictureAttempts';

export interface NetworkPictureProps {
  uri: string;
  style?: StyleProp<ViewStyle>;
  onError?: () => void;
  /** It is there, in its own size. */
  onLoad?: (size: { width: number; height: number }) => void;
  /** Shows the whole picture instead of filling the box with it. */
  isWhole?: boolean;
  /** Of several pictures those with a higher one come first. */
  priority?: 'high' | 'normal' | 'low';
}

/** A picture from the network, kept on the phone once it has been loaded. */
export const NetworkPicture = ({
  uri,
  style,
  onError: onBroken,
  onLoad,
  isWhole = false,
  priority,
}: NetworkPictureProps) => {
  const { attempt, onError } = usePictureAttempts(uri, onBroken);
  const id = `${useId()} ${uri}`;
  usePictureUnderWay(id);
  return (
    <Image
      key={attempt}
      source={uri}
      style={style as StyleProp<object>}
      contentFit={isWhole ? 'contain' : 'cover'}
      cachePolicy="disk"
      priority={priority}
      recyclingKey={uri}
      transition={120}
      onLoad={({ source }) => onLoad?.(source)}
      onDisplay={() => pictureArrived(id)}
      onError={() => {
        pictureArrived(id);
        onError();
      }}
    />
  );
};
