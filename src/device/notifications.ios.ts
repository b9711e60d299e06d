import {
  addNotificationResponseReceivedListener,
  addPushTokenListener,
  getDevicePushTokenAsync,
  requestPermissionsAsync,
} from 'expo-notifications';
import type { listenToNotifications as listen } from './notifications';

/** Asks the user, registers the phone, and tells of its token and of each notification that is tapped. */
export const listenToNotifications: typeof listen = ({ onToken, onTap }) => {
  addPushTokenListener(({ data }) => onToken(String(data)));
  addNotificationResponseReceivedListener(({ notification }) => onTap(notification.request.content.data?.key));
  requestPermissionsAsync()
    .then(getDevicePushTokenAsync)
    .then(({ data }) => onToken(String(data)))
    .catch(() => undefined);
};
