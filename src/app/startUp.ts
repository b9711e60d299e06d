import { useEvent } from '@/core/events';
import { updateDeviceInfo } from '@/device/deviceInfo';

/** The first screen can do without the services, so they come when the first of them is needed. */
const withServices = (run: (services: typeof import('./services')) => unknown) => {
  import('./services').then(run).catch(() => undefined);
};

/** Runs at a start that finds a stored session. */
export const onStoredSession = () => withServices((services) => services.startWithSession());

let hasRun = false;

/** What needs the user's consent; runs once a run, at the start or when the consent is given. */
export function onAppInIt() {
  if (hasRun) return;
  hasRun = true;
  updateDeviceInfo();
  withServices((services) => services.startWithConsent());
}

/** What the sign-in, the sign-out and the phone itself ask of the services. */
export function useServiceEvents() {
  useEvent('ConsentAgreement', onAppInIt);
  useEvent('notificationPermission', () => withServices((services) => services.applyNotificationPermission()));
  useEvent('PushToken', (token) => withServices((services) => services.keepPushToken(token)));
  useEvent('registerAndriodPush', (user) => withServices((services) => services.androidNotification(user)));
  useEvent('registerDevicePush', () => withServices((services) => services.registerDevice()));
  useEvent('gotoRNPage', (request) => withServices((services) => services.gotoRNPage(request)));
  useEvent('startKwcCustomerPushListener', () => withServices((services) => services.startKwcCustomerPush()));
  useEvent('stopKwcCustomerPushListener', () => withServices((services) => services.stopKwcCustomerPush()));
  useEvent('SignedOut', () => withServices((services) => services.stopKwcCustomerPush()));
}
