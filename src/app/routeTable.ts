import type { Routes } from '@/core/routes';
import { demoRoutes } from '@/pages/demo/routes';
import { homeRoutes } from '@/pages/home/routes';
import { houseRoutes } from '@/pages/house/routes';
import { mapRoutes } from '@/pages/map/routes';
import { registerRoutes } from '@/pages/register/routes';
import { sessionRoutes } from '@/pages/session/routes';

/** Every screen of the app by route name. Names also arrive as data, so a name may be missing here. */
export const routeTable: Routes = {
  LaunchPage: () => import('./LaunchPage/LaunchPage'),
  RootPage: () => import('./RootPage/RootPage'),
  ...sessionRoutes,
  ...houseRoutes,
  ...registerRoutes,
  ...homeRoutes,
  ...mapRoutes,
  ...demoRoutes,
};

export const hasRoute = (name: string) => Object.hasOwn(routeTable, name);
