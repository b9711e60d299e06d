import { NavigationService } from '@/core/NavigationService';

/** Back to the list that the task was opened from: the message centre's own screen, or the message tab. */
export function backToApprovals() {
  const isOpen = NavigationService.navigation?.getState().routes.some(({ name }) => name === 'MessageCategory');
  if (isOpen) NavigationService.goPage({}, 'MessageCategory');
  else NavigationService.goPage({}, 'RootPage');
}
