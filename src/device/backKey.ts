import { BackHandler } from 'react-native';

/** The phone's back key; the handler that was added last is asked first. On iOS there is none. */
export function addBackKeyHandler(handler: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}
