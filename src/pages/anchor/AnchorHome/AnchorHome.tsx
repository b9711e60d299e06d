import { events } from '@/core/events';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { Workbench } from '../parts/Workbench';

/** What the opener was told to show; there is one page. */
interface Params {
  routerKey?: unknown;
  urlParams?: string;
}

function openTab(page: string) {
  NavigationService.goPage({}, 'RootPage');
  events.emit('moreButtonSwitch', { page });
}

/** The same, opened from a message or from outside the app. */
export default function AnchorHome(_props: ScreenProps<Params>) {
  return <Workbench openTab={openTab} hasBack />;
}
