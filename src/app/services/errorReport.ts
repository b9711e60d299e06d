import dayjs from 'dayjs';
import { Platform } from 'react-native';
import { AppStorage } from '@/core/AppStorage';
import { config } from '@/core/config';
import { DeviceInfo } from '@/core/DeviceInfo';
import { NavigationService } from '@/core/NavigationService';
import { onUncaughtError } from '@/device/uncaughtErrors';
import { systemApi } from '@/services/systemService';

interface ExceptionReport {
  msgtype: 'markdown';
  markdown: { title: 'Exception'; text: string };
}

/** What the developers read in their chat. It names the open screens, but not what they show. */
export function exceptionReport(error: unknown): ExceptionReport {
  const { routes, index } = NavigationService.navigation?.getState() ?? {};
  const facts = {
    time: dayjs().format('YYYY-MM-DD HH:mm:ss'),
    env: config.APP_ENV,
    routes: routes ? JSON.stringify(routes.map(({ key, name }) => ({ key, name }))) : '',
    routeIndex: index ?? '',
    userName: AppStorage.get('Name'),
    userId: AppStorage.get('Id'),
    city: AppStorage.get('region'),
    role: AppStorage.get('Role'),
    appVersion: DeviceInfo.version,
    OS: Platform.OS,
    systemVersion: DeviceInfo.systemVersion,
    brand: DeviceInfo.brand,
  };
  const lines = Object.entries(facts).map(([label, value]) => `${label}: ${value}\n\n`);
  return { msgtype: 'markdown', markdown: { title: 'Exception', text: `${lines.join('')}>\n${error}` } };
}

/** Nothing leaves the phone before its user has agreed to that. */
export function reportException(error: unknown) {
  if (__DEV__ || !AppStorage.get('Agree')) return;
  try {
    systemApi.ddJSExceptionHandler(exceptionReport(error), config.APP_ENV).catch(() => undefined);
  } catch {
    // An error that cannot even be written down must not raise the next one.
  }
}

export function setJSExceptionHandler() {
  if (!__DEV__) onUncaughtError(reportException);
}
