/*
 * Lists the shares from a partner's deals, with one page for each kind of split. The kind comes
 * from the screen, while the chosen state is held here and passed to the lists of all kinds. Each
 * list loads ten rows at a time by its own search and the common state. The kind of a list also
 * decides which row it draws and whether that row gets a press handler here.
 */
import Funnel from 'lucide-react-native/icons/funnel';
import { useState } from 'react';
import { ChoicePanel } from '@/component/shared/filters/ChoicePanel';
import { FilterBar } from '@/component/shared/filters/FilterBar';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { TabPages } from '@/component/shared/tabs/TabPages';
import { useIsShown } from '@/core/hooks/useIsShown';
import { NavigationService } from '@/core/NavigationService';
import { PartnerAgentService, type ProfitType } from '@/services/partnerService';
import { ChipTabs } from '../parts/ChipTabs';
import { ProgrammeList } from '../parts/ProgrammeList';
import { SplitGuestRow, SplitHouseRow } from '../parts/SplitRow';
import { ALL_STATES, splitKinds, splitStates } from '../parts/splitStates';
import { ownId } from '../parts/useRealName';

interface Props {
  customerId: string;
  kind: number;
  onKindChange: (kind: number) => void;
  /**
   * Gives the search by kind, so a text searched under one chip does not narrow the list of
   * another.
   */
  searchOf: (kind: number) => { text: string };
}

/** What the user earns on the deals of the partner. */
export function SplitsPage({ customerId, kind, onKindChange, searchOf }: Props) {
  // Kept above the lists, so it survives a change of chip and applies to the next kind as well.
  const [status, setStatus] = useState(ALL_STATES);
  return (
    <FilterBar
      left={<ChipTabs names={splitKinds.map(({ name }) => name)} index={kind} onChange={onKindChange} />}
      filters={[
        {
          label: '筛选',
          text: status === ALL_STATES ? '' : '筛选',
          icon: Funnel,
          // A confirmation without a value falls back to ALL_STATES, which also takes the mark off
          // the button.
          panel: (panel) => (
            <ChoicePanel
              {...panel}
              title="分成状态"
              column={3}
              options={splitStates}
              all={ALL_STATES}
              value={status}
              onConfirm={(next = ALL_STATES) => setStatus(next)}
            />
          ),
        },
      ]}
    >
      <TabPages
        index={kind}
        pages={splitKinds.map(({ name, key }, place) => ({
          key: name,
          content: <SplitList customerId={customerId} profitType={key} status={status} search={searchOf(place)} />,
        }))}
      />
    </FilterBar>
  );
}

interface ListProps {
  customerId: string;
  profitType: ProfitType;
  status: number;
  search: { text: string };
}

function SplitList({ customerId, profitType, status, search }: ListProps) {
  // The kind is missing from the dependencies because it is fixed for each list: every entry of
  // splitKinds has its own page and its own SplitList. A page that is not shown holds its request
  // back.
  const list = usePagedList(
    (page) =>
      PartnerAgentService.getAgentDivideList({
        page,
        size: 10,
        customerId,
        brokerId: ownId(),
        search: search.text,
        profitType,
        status,
      }),
    [status, search],
    { isWaiting: !useIsShown() },
  );
  // Guest rows open the customer's details; a split without a customId passes an empty id. Splits
  // of other kinds use the house row, which is told that it stands in a partner's list.
  return (
    <ProgrammeList
      list={list}
      skeleton="companyList"
      renderItem={(split) =>
        profitType === 'guest' ? (
          <SplitGuestRow
            split={split}
            onPress={() =>
              NavigationService.goPage({ id: split.customId ?? '', referer: 'ContractAgentDataList' }, 'CustomerDetail')
            }
          />
        ) : (
          <SplitHouseRow split={split} isOfPartner />
        )
      }
    />
  );
}
