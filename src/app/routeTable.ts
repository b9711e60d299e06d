import type { Routes } from '@/core/routes';
import { chatRoutes } from '@/pages/chat/routes';
import { commonRoutes } from '@/pages/common/routes';
import { demoRoutes } from '@/pages/demo/routes';
import { homeRoutes } from '@/pages/home/routes';
import { houseRoutes } from '@/pages/house/routes';
import { mapRoutes } from '@/pages/map/routes';
import { messageRoutes } from '@/pages/message/routes';
import { registerRoutes } from '@/pages/register/routes';
import { searchRoutes } from '@/pages/search/routes';
import { sessionRoutes } from '@/pages/session/routes';

/** Every screen of the app by route name. Names also arrive as data, so a name may be missing here. */
export const routeTable: Routes = {
  LaunchPage: () => import('./LaunchPage/LaunchPage'),
  RootPage: () => import('./RootPage/RootPage'),
  MessageCategory: () => import('./messageTab'),
  ...sessionRoutes,
  ...houseRoutes,
  ...searchRoutes,
  ...registerRoutes,
  ...homeRoutes,
  ...mapRoutes,
  ...chatRoutes,
  ...messageRoutes,
  ...commonRoutes,
  ...demoRoutes,
};

export const hasRoute = (name: string) => Object.hasOwn(routeTable, name);
