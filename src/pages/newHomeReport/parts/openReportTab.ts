import { NavigationService } from '@/core/NavigationService';

/** Goes on to the lists after something was saved; no way leads back into the form. */
export function openReportTab() {
  const { routes = [] } = NavigationService.navigation?.getState() ?? {};
  if (routes.some(({ name }) => name === 'ReportTab')) NavigationService.goPage({}, 'ReportTab');
  else NavigationService.redirectPage({}, 'ReportTab', 'RootPage');
}
