/*
 * Offers the reconnect action as a handler that returns nothing.
 */
import { imActions } from '@/im/imActions';
import { useAppDispatch } from '@/store/appStore';
export function useReLogin() {
  const dispatch = useAppDispatch();
  return { reLogin: () => void dispatch(imActions.reconnectImService()) };
}
