import { useEffect } from 'react';
import { appActions } from '@/store/actions/appActions';
import { useAppDispatch } from '@/store/appStore';

let openScreens = 0;

/** For a screen that needs all of it: the customer service's button stays away while any such screen is open. */
export function useWholeScreen() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    openScreens += 1;
    dispatch(appActions.updateCustomerService(false));
    return () => {
      openScreens -= 1;
      if (!openScreens) dispatch(appActions.updateCustomerService(true));
    };
  }, [dispatch]);
}
