/*
 * Lists the houses of a partner on two pages, for sale and for rent, with the counts beside the
 * chips. The kind is held by the screen, as it is part of the name of the search. Each list loads
 * its own pages and reports its counts upward with each reply that still fits the search. The bar
 * then shows the count of the open kind beside the shared total.
 */
import { useRef, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { FilterBar } from '@/component/shared/filters/FilterBar';
import {
  PreciseSearchRentCell as HouseForRent,
  PreciseSearchPreOwnedCell as HouseForSale,
} from '@/component/shared/houseCards/PreciseSearchCells';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { TabPages } from '@/component/shared/tabs/TabPages';
import { useIsShown } from '@/core/hooks/useIsShown';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { PartnerAgentService } from '@/services/partnerService';
import { ChipTabs } from '../parts/ChipTabs';
import { ProgrammeList } from '../parts/ProgrammeList';
import { ownId } from '../parts/useRealName';

interface Props {
  customerId: string;
  kind: number;
  onKindChange: (kind: number) => void;
  searchOf: (kind: number) => { text: string };
}

/**
 * A place in kinds, not a houseType: houses for sale have place 0 and houseType 1.
 */
const FOR_SALE = 0;
const kinds = [
  { name: '二手', houseType: 1 },
  { name: '租赁', houseType: 2 },
];

/** The houses that the partner has brought. */
export function HousesPage({ customerId, kind, onKindChange, searchOf }: Props) {
  /** By kind, once they are known. */
  const [found, setFound] = useState<Record<number, number>>({});
  // Held once for both kinds, so the latest counted reply sets it. With 12 found and a total of 40
  // the bar reads "共12/40套"; before the first reply it reads "共-/0套".
  const [total, setTotal] = useState(0);

  return (
    <FilterBar
      filters={[]}
      left={<ChipTabs names={kinds.map(({ name }) => name)} index={kind} onChange={onKindChange} />}
      right={<Text style={styles.count}>{`共${found[kind] ?? '-'}/${total}套`}</Text>}
    >
      <TabPages
        index={kind}
        pages={kinds.map(({ name }, place) => ({
          key: name,
          content: (
            <HouseList
              customerId={customerId}
              kind={place}
              search={searchOf(place)}
              onCounted={(count, all) => {
                // Builds on the latest known counts, so that replies of the two lists arriving
                // close together do not wipe out each other's entry.
                setFound((known) => ({ ...known, [place]: count }));
                setTotal(all);
              }}
            />
          ),
        }))}
      />
    </FilterBar>
  );
}

interface ListProps extends Pick<Props, 'customerId' | 'kind'> {
  search: { text: string };
  onCounted: (found: number, total: number) => void;
}

function HouseList({ customerId, kind, search, onCounted }: ListProps) {
  // Renewed at each render, so a request still under way can compare the search it was started
  // with to the one that now applies.
  const newestSearch = useRef(search);
  newestSearch.current = search;
  const list = usePagedList(
    async (page) => {
      const reply = await PartnerAgentService.getAgentHouseList({
        page,
        size: 10,
        customerId,
        brokerId: ownId(),
        search: search.text,
        houseType: kinds[kind].houseType,
        tradeHouseStatus: 0,
        rentHouseStatus: 0,
        status: 0,
      });
      // A slow reply to an earlier search would otherwise overwrite the counts of the newer one.
      // The comparison is by object, not by text. The reply itself is returned either way; this
      // check guards the counts alone.
      if (newestSearch.current === search) onCounted(reply?.totalRecords ?? 0, reply?.houseCount ?? 0);
      return reply;
    },
    [search],
    { isWaiting: !useIsShown() },
  );
  const Cell = kind === FOR_SALE ? HouseForSale : HouseForRent;
  return <ProgrammeList list={list} skeleton="companyList" renderItem={(house) => <Cell houseData={house} />} />;
}

const styles = StyleSheet.create({
  count: { alignSelf: 'center', fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_999 },
});
