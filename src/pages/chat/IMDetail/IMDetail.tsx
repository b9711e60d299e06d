import type { ScreenProps } from '@/core/routes';
import type { HouseShareInfo } from '@/im/actions/opening';
import type { SessionInfo } from '@/im/imReducer';
import { Conversation } from './Conversation';

interface Params {
  /** `isCreate`: the group was made just now and has no history. */
  sessionInfo: SessionInfo & { isCreate?: boolean };
  /** The house that the chat was opened from, to be offered as a card. */
  house?: HouseShareInfo;
}

/** One open chat. The screen may be shown another one while it is open: that one starts afresh. */
export default function IMDetail({ params: { sessionInfo, house } }: ScreenProps<Params>) {
  return <Conversation key={sessionInfo.opening} opened={sessionInfo} house={house} />;
}
