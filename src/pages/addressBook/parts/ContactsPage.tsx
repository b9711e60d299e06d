import { PickerControls } from '@/component/shared/organization/PickerControls';
import { Page, type PageProps } from '@/component/shared/page/Page';
import { NavigationService } from '@/core/NavigationService';

/** A page below the address book; the cross leads back to it past all levels. */
export const ContactsPage = (props: PageProps) => (
  <Page leftView={<PickerControls onLeave={() => NavigationService.goPage({}, 'Contact')} />} {...props} />
);
