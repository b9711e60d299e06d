/*
 * Loads the agents who can sign a rental contract and shows them as rows of equal height. A tap
 * converts the agent's record into the field names that the contract draft uses, passes it to the
 * caller and closes the screen.
 */
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { useScreen } from '@/core/hooks/useScreen';
import { scaleSize } from '@/core/metrics';
import { onlyPage } from '@/core/paging/pageLoader';
import type { ScreenProps } from '@/core/routes';
import { isSameId } from '@/core/utils/isSameId';
import type { SigningAgent } from '@/services/onlineSignRecords';
import { rentOnlineSignApi } from '@/services/onlineSignService';
import { PersonRow } from '../parts/PersonRow';
import { type PickedAgent, pickedAgentOf } from '../parts/pickedPeople';

interface Params {
  /**
   * Just its `traderId` is used here, to tick the row of the agent picked before; without it the
   * screen still works.
   */
  selectdAgent?: Partial<PickedAgent>;
  CallBack?: (agent: PickedAgent) => void;
}

/**
 * Shared by the list and its rows: the height that the list reckons with has to be the one that a
 * row takes.
 */
const ROW_HEIGHT = scaleSize(161);

/** Picks the agent who signs a new contract. */
export default function SelectRentSignAgent({ params: { selectdAgent, CallBack } }: ScreenProps<Params>) {
  const { closeScreen } = useScreen();
  // The request takes no page number, so its whole answer is handed on as the only page.
  const list = usePagedList(async () => onlyPage(await rentOnlineSignApi.getRentSignAgentList()), []);
  const choose = (agent: SigningAgent) => {
    // pickedAgentOf puts the agent's `id` into `traderId`, the field that is compared when the
    // screen opens again.
    CallBack?.(pickedAgentOf(agent));
    closeScreen();
  };

  return (
    <Page title="选择经纪人">
      <PagedList
        list={list}
        rowHeight={() => ROW_HEIGHT}
        skeleton="bigList"
        failureText="加载失败, 点击重新加载"
        renderItem={(agent) => (
          <PersonRow
            name={agent.name}
            phone={agent.phone}
            label="经纪人门店"
            text={agent.storeName}
            height={ROW_HEIGHT}
            isChosen={isSameId(agent.id, selectdAgent?.traderId)}
            onPress={() => choose(agent)}
          />
        )}
      />
    </Page>
  );
}
