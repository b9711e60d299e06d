import { config } from '@/core/config';
import { events } from '@/core/events';
import { NavigationService } from '@/core/NavigationService';
import { appStore } from '@/store/appStore';

/** The chat without its screens. */
const chat = async () => {
  const [actions, groupActions, tracker, database] = await Promise.all([
    import('@/im/imActions'),
    import('@/im/imGroupActions'),
    import('@/im/ReadStatusInstance'),
    import('@/im/imDatabase'),
  ]);
  return { ...actions.imActions, ...groupActions.imGroupActions, ...tracker, database };
};

const services = async () => (await import('./allServices')).services;

/** Outside production the browser's console and the tests reach the app: `app.NavigationService.pushPage({}, 'Login')`. */
export function offerDevelopmentHandle() {
  if (config.APP_ENV !== 'prod')
    Object.assign(globalThis, { app: { NavigationService, appStore, events, chat, services } });
}
