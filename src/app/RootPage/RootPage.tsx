import { useEffect } from 'react';
import { sessionFlagStore } from '@/core/sessionFlagStore';
import { useAppDispatch } from '@/store/appStore';
import { MainTabs } from './MainTabs';

/** Where a signed-in user lives: the bottom tabs. */
export default function RootPage() {
  sessionFlagStore.setItem('inRoot', true);
  const dispatch = useAppDispatch();
  useEffect(() => {
    import('@/im/imActions').then(({ imActions }) => dispatch(imActions.startChat())).catch(() => undefined);
  }, [dispatch]);

  return <MainTabs />;
}
