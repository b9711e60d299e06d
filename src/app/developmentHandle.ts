import { config } from '@/core/config';
import { events } from '@/core/events';
import { NavigationService } from '@/core/NavigationService';
import { appStore } from '@/store/appStore';

/** Outside production the browser's console and the tests reach the app: `app.NavigationService.pushPage({}, 'Login')`. */
export function offerDevelopmentHandle() {
  if (config.APP_ENV !== 'prod') Object.assign(globalThis, { app: { NavigationService, appStore, events } });
}
