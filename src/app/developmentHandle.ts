import { events } from '@/core/events';
import { NavigationService } from '@/core/NavigationService';
import { appStore } from '@/store/appStore';

/** In development the browser's console reaches the app: `app.NavigationService.pushPage({}, 'Login')`. */
export function offerDevelopmentHandle() {
  if (__DEV__) Object.assign(globalThis, { app: { NavigationService, appStore, events } });
}
