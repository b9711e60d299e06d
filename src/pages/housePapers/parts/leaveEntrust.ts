import { NavigationService } from '@/core/NavigationService';

const OWN = ['WrittenEntrustEdit', 'WrittenEntrustSignatory', 'WrittenEntrustPreviewPdf'];

/** Back to the screen that the entrust was opened from, however many screens it has taken. */
export function leaveEntrust(opener: string) {
  const routes = NavigationService.navigation?.getState().routes ?? [];
  if (routes.some(({ name }) => name === opener)) return NavigationService.goPage({}, opener);
  const below = routes.findLastIndex(({ name }) => !OWN.includes(name));
  NavigationService.closeScreens(routes.length - 1 - below);
}
