/*
 * Lists house or customer clues as cards, with paging, search and filter. One generic list does
 * the work, and the two exported components supply what differs: the clue type, its kind from
 * clueKinds, the empty text and the facts on a card. Cards offer the actions that fit the clue's
 * state, and a press opens the details.
 */
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { NothingFound } from '@/component/shared/lists/NothingFound';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { useIsShown } from '@/core/hooks/useIsShown';
import { NavigationService } from '@/core/NavigationService';
import type { ClueType, CustomerClue, HouseClue } from '@/services/callCenterRecords';
import { type ClueFilter, type ClueKind, clueKinds, isFiltered } from '@/services/clueKinds';
import { type CardFact, ClueCard, clueCardHeight } from '../parts/ClueCard';
import { clueActions } from '../parts/clueActions';
import type { useClueConversion } from '../parts/useClueConversion';
import { useCallEnd, useOwnerCall } from '../parts/useOwnerCall';

interface Props {
  search: string;
  filter: ClueFilter;
  convert: ReturnType<typeof useClueConversion>;
}

interface ListProps<Clue> extends Props {
  clueType: ClueType;
  kind: ClueKind<Clue>;
  emptyText: string;
  /**
   * Feeds both the card and its computed height, so it must give the same facts for the same clue.
   */
  factsOf: (clue: Clue) => CardFact[];
}

/**
 * A new filter or search text changes the list's dependencies, and the end of a call renews it.
 * The dialog from useOwnerCall has to be rendered here, next to the list, as `open` belongs to it.
 */
function ClueList<Clue extends { id: string; name?: string }>(props: ListProps<Clue>) {
  const { clueType, kind, emptyText, factsOf, search, filter, convert } = props;
  const list = usePagedList((page) => kind.list(filter, { page, size: 10, name: search }), [filter, search], {
    isWaiting: !useIsShown(),
  });
  const { open, dialog } = useOwnerCall(clueType);
  useCallEnd(list.renew);

  return (
    <>
      <PagedList
        list={list}
        skeleton="companyList"
        onEndReachedThreshold={0.1}
        rowHeight={(clue) => clueCardHeight(factsOf(clue))}
        empty={
          search ? (
            <NothingFound keyword={search} />
          ) : (
            <EmptyStates Type="emptyData" StatesText={isFiltered(filter) ? '暂无数据' : emptyText} _Flex />
          )
        }
        renderItem={(clue) => (
          <ClueCard
            title={clue.name}
            facts={factsOf(clue)}
            actions={clueActions(kind.stateOf(clue), {
              // The action supplies only the target; clue type and id are bound here.
              convert: (into) => convert(clueType, into, clue.id),
              call: () => open(clue.id),
            })}
            onPress={() => NavigationService.goPage({ clueType, id: clue.id }, 'CallCenterDetails')}
          />
        )}
      />
      {dialog}
    </>
  );
}

/**
 * The address skips a missing area, so no dash is left over. An absent rent is shown as '0',
 * whereas an absent sale price is passed on as it is.
 */
const houseFacts = (clue: HouseClue): CardFact[] => [
  ['地址:', [clue.countryAreaName, clue.tradeAreaName].filter(Boolean).join('-'), 'wide'],
  ['房源联系状态：', clue.houseLinkStatusName],
  ['我的联系状态：', clue.userStatusName],
  ['房源状态：', clue.houseStatusName],
  ['售价(万)：', clue.salePrice, 'price'],
  ['租价(元/月)：', clue.rentPrice || '0', 'price'],
  ['导入日期：', clue.entryTime],
];

export const HouseClues = (props: Props) => (
  <ClueList
    {...props}
    clueType="house"
    kind={clueKinds.house}
    emptyText="请在web中导入潜在房源信息"
    factsOf={houseFacts}
  />
);

/**
 * Only the type fact is marked 'wide', and no fact is marked as a price, unlike for houses.
 */
const customerFacts = (clue: CustomerClue): CardFact[] => [
  ['类型:', clue.typeStr, 'wide'],
  ['客源联系状态：', clue.contactStatusStr],
  ['我的联系状态：', clue.myContactStatusStr],
  ['客源状态：', clue.customerStatusStr],
  ['导入日期：', clue.createTime],
];

export const CustomerClues = (props: Props) => (
  <ClueList
    {...props}
    clueType="customer"
    kind={clueKinds.customer}
    emptyText="请在web中导入潜在客源信息"
    factsOf={customerFacts}
  />
);
