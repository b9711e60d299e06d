/*
 * Holds the page with two swipeable tabs, take-looks that can be claimed and those already
 * claimed. Each tab has its own list and filters, while the open panel, the selection and the
 * claim dialog belong to the page. A claim, for one row or several, goes through `claim.ask` and
 * the confirm dialog; its outcome then refreshes both lists.
 */
import { useState } from 'react';
import { SearchablePage } from '@/component/shared/lists/SearchablePage';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { HeaderTabs } from '@/component/shared/tabs/HeaderTabs';
import { SwipePager } from '@/component/shared/tabs/SwipePager';
import { NavigationService } from '@/core/NavigationService';
import { type TakeLookBonusItem, TakeLookBonusService } from '@/services/takeLookBonusService';
import { BonusCard } from './BonusCard';
import { BonusTab } from './BonusTab';
import { ChosenTakeLooks } from './ChosenTakeLooks';
import { ClaimedBonusCard } from './ClaimedBonusCard';
import { SelectionButton } from './SelectionButton';
import { isAmong, selectItemFun } from './selection';
import { useBonusList } from './useBonusList';
import { useClaim } from './useClaim';

const tabs = [{ title: '可申请项目' }, { title: '已申请项目' }];

/** The agent's take-looks that earn a bonus, and what became of those he has claimed. */
export default function ProjectList() {
  const [tabIndex, setTabIndex] = useState(0);
  const [openPanel, setOpenPanel] = useState<string>();
  const can = useBonusList(TakeLookBonusService.getCanProjectList);
  const had = useBonusList((query, isStatus) => TakeLookBonusService.getHadProjectList({ ...query, isStatus }));
  // The search field is shared, so it reads and changes the filter of the tab on show, and each
  // list keeps its own search text.
  const shown = tabIndex === 0 ? can : had;

  // Cancelling ends this mode but leaves `selected` alone, so the ticks are there again on return;
  // a successful claim empties them.
  const [isChooseMore, setChooseMore] = useState(false);
  // The raw choice; display, count and claim go by `selectArray`. There, a row in neither list,
  // say one hidden by a search, stays chosen, while one found only among the claimed drops out.
  const [selected, setSelectArray] = useState<readonly TakeLookBonusItem[]>([]);
  /** Without those that turned out to be claimed already; a refused one may be open again. */
  const selectArray = selected.filter((row) => isAmong(can.list.rows, row) || !isAmong(had.list.rows, row));
  const [isOverview, setOverview] = useState(false);
  // Renews both lists, as a claim moves a row from one to the other.
  const reload = () => {
    can.list.renew();
    had.list.renew();
  };
  const claim = useClaim({
    onClaimed(claimed) {
      setSelectArray([]);
      // Takes the claimed rows out at once, without waiting for the renewed list. The ids are
      // turned into text because `claimed` is looked up by text.
      can.list.changeRows((rows) => rows.filter(({ takeLookId }) => !claimed.has(String(takeLookId))));
      reload();
    },
    onFailed: reload,
  });

  // Tabs and swipes both come through here, so a panel opened on one tab never carries over to the
  // other.
  const switchTab = (index: number) => {
    setOpenPanel(undefined);
    setTabIndex(index);
  };
  // Both tabs have a panel labelled 日期筛选, so the open label goes to the shown tab alone; given to
  // both, it would open two panels.
  const panels = (index: number) => ({
    open: index === tabIndex ? openPanel : undefined,
    onOpen: setOpenPanel,
  });

  // The bottom bar, spread into the page on the first tab only. Outside choice mode its main
  // button merely starts that mode; inside, it claims the choice and is disabled while that is
  // empty.
  const batch = isChooseMore
    ? {
        footer: (
          <SelectionButton
            chosen={selectArray}
            rows={can.list.rows.filter(({ isApply }) => isApply)}
            onChange={setSelectArray}
            onOverview={() => setOverview(true)}
            onCancel={() => setChooseMore(false)}
          />
        ),
        mainButton: { text: '申请', disabled: !selectArray.length, onPress: () => claim.ask(selectArray) },
      }
    : { mainButton: { text: '批量申请', onPress: () => setChooseMore(true) } };

  return (
    <SearchablePage
      midView={<HeaderTabs tabs={tabs} index={tabIndex} onChange={switchTab} />}
      placeholder="请输入项目名称"
      searchText={shown.filter.searchText}
      onSearch={(searchText) => shown.changeFilter({ searchText })}
      onOpenSearch={() => setOpenPanel(undefined)}
      {...(tabIndex === 0 && batch)}
    >
      <SwipePager
        index={tabIndex}
        onChange={switchTab}
        pages={[
          {
            key: 'can',
            content: (
              <BonusTab
                {...can}
                {...panels(0)}
                renderItem={(row) => (
                  <BonusCard
                    row={row}
                    chosen={isChooseMore ? selectArray : undefined}
                    onPress={() =>
                      isChooseMore
                        ? setSelectArray(selectItemFun(selectArray, row))
                        : NavigationService.goPage({ add: false, edit: false, reportData: row }, 'NewTakeEdit')
                    }
                    onClaim={() => claim.ask([row])}
                  />
                )}
              />
            ),
          },
          {
            key: 'had',
            content: (
              <BonusTab
                {...had}
                {...panels(1)}
                hasStatus
                renderItem={(row) => <ClaimedBonusCard row={row} onClaim={() => claim.ask([row])} />}
              />
            ),
          },
        ]}
      />
      <ChosenTakeLooks
        isOpen={isOverview}
        chosen={selectArray}
        onConfirm={setSelectArray}
        onClose={() => setOverview(false)}
      />
      <ConfirmModal type="confirm" content="确认申请带看奖吗?" {...claim.question} />
    </SearchablePage>
  );
}
