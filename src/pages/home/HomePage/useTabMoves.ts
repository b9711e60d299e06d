import { useEvent } from '@/core/events';
import type { TabNavigation } from '@/core/routes';
import { houseListActions } from '@/store/actions/houseListActions';
import { useAppDispatch } from '@/store/appStore';

/** The rest of the app asks the home page to move the tabs; this works even while the page is in flight. */
export function useTabMoves({ navigate }: TabNavigation) {
  const dispatch = useAppDispatch();
  useEvent('moreButtonSwitch', ({ page, params = {} }) => {
    if (page) navigate(page, params);
  });
  useEvent('moreButtonSwitchToHousePage', () => navigate('HousePage'));
  useEvent('moreButtonSwitchToCustomerPage', () => navigate('CustomerPage'));
  useEvent('switchToMessagePage', () => navigate('MessagePage'));
  // A house tab that has not been opened yet hears nothing; it begins with the list that the store names.
  useEvent('switchHouseTab', ({ tabIndex }) => dispatch(houseListActions.houseListSwitchTab(tabIndex)));
}
