import type { HouseShareInfo } from '@/im/actions/opening';
import { imActions } from '@/im/imActions';
import { useAppDispatch } from '@/store/appStore';

type Person = Parameters<typeof imActions.createImSession>[0];

/** Opens the chat with a person, with a house or project to be sent if one is handed over. */
export function useChatWith() {
  const dispatch = useAppDispatch();
  return (person: Person, house?: HouseShareInfo) => dispatch(imActions.createImSession(person, undefined, house));
}
