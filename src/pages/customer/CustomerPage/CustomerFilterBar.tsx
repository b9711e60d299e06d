/*
 * Draws the filter bar above the customer lists and opens the panels that belong to the one on
 * show. A table gives each list its panels, and flags in the store say which is open, so opening,
 * closing and switching lists all go through dispatched actions. Before a panel opens, the choices
 * it needs are requested and its selection is set to the filters in force. The second and third
 * tabs also get a switch between their two lists.
 */
import Funnel from 'lucide-react-native/icons/funnel';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { type Filter, FilterBar, type FilterPanelProps } from '@/component/shared/filters/FilterBar';
import { useWords } from '@/component/shared/houseFilters/useWords';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { kindFilter } from '@/core/customerFilters/sections';
import { scaleSize, windowSize } from '@/core/metrics';
import { appActions } from '@/store/actions/appActions';
import { type CustomerPanel, customerListActions } from '@/store/actions/customerListActions';
import { type AsyncAction, appStore, useAppDispatch, useAppSelector } from '@/store/appStore';
import { type CustomerListName, shownList } from './customerLists';
import { InvitationsButton } from './InvitationsButton';
import { barTexts } from './listChips';
import { RegionPanel } from './RegionPanel';
import { SectionsPanel } from './SectionsPanel';
import { SortPanel } from './SortPanel';

const { customerListChangePara, customersPoolListSwitchTab, hideCustomerModal } = customerListActions;

const kindFilters = () => ({ prefix: '', sections: kindFilter });

/**
 * One button of the bar with its panel. Within a list the label must be unique, as it finds both
 * the panel to open and the text on the button.
 */
interface Panel {
  label: string;
  /**
   * The field of the customer list state that is truthy while this panel is open.
   */
  flag: CustomerPanel;
  /** Sets the opening panel to what applies. */
  proof?: () => AsyncAction<void>;
  icon?: Filter['icon'];
  content: (panel: FilterPanelProps) => ReactNode;
}

/**
 * A list without panels, such as the leads, keeps an empty entry, so lookups by list name always
 * find an array.
 */
const panels: Record<CustomerListName, Panel[]> = {
  own: [
    {
      label: '需求',
      flag: 'requirementTypeModalVisible',
      proof: customerListActions.proofRequirementTypeFilterIndex,
      content: (panel) => <SectionsPanel {...panel} list="own" filters={kindFilters} height={scaleSize(320)} />,
    },
    {
      label: '区域',
      flag: 'regionModalVisible',
      proof: customerListActions.proofCustomerAreaIndex,
      content: (panel) => <RegionPanel {...panel} />,
    },
    { label: '排序', flag: 'orderModalVisible', content: (panel) => <SortPanel {...panel} /> },
    {
      label: '筛选',
      flag: 'filterModalVisible',
      proof: customerListActions.proofCustomerFilterIndex,
      content: (panel) => <OwnFilterPanel {...panel} />,
    },
  ],
  source: [
    {
      label: '筛选',
      flag: 'sourceFilterModalVisible',
      proof: customerListActions.proofSourceFilterIndex,
      icon: Funnel,
      content: (panel) => <SectionsPanel {...panel} list="source" height={scaleSize(720)} />,
    },
  ],
  leads: [],
  undistributed: [],
  allocated: [
    {
      label: '筛选',
      flag: 'customerPoolModalVisible',
      // Wrapped in a function because this action takes an argument, while proof is called with
      // none.
      proof: () => customerListActions.proofCustomerPoolFilterIndex(1),
      icon: Funnel,
      content: (panel) => <SectionsPanel {...panel} list="allocated" height={scaleSize(720)} />,
    },
  ],
};

/** Customers of one kind are told apart by what they look for too. */
function OwnFilterPanel(panel: FilterPanelProps) {
  // A component of its own, since the height depends on the store and the hook cannot be called
  // from the table above.
  const hasKind = useAppSelector(({ customerList }) => Boolean(customerList.requirementType));
  // With a kind chosen, the panel takes three quarters of the window less a fixed part: at a
  // height of 800 that is 600 minus scaleSize(176). Otherwise it is scaleSize(900) whatever the
  // window.
  const height = hasKind ? 0.75 * windowSize().height - scaleSize(176) : scaleSize(900);
  return <SectionsPanel {...panel} list="own" height={height} />;
}

/** The bar of the list on show, with its panels over the lists. */
export function CustomerFilterBar({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  const list = useAppSelector(({ customerList }) => shownList(customerList));
  // If several flags were set, the first panel in the order of the table would win; with none set,
  // the bar is closed.
  const open = useAppSelector(({ customerList }) => panels[list].find(({ flag }) => customerList[flag])?.label);
  // Compared as a string, so the bar renders again only when a text differs.
  const texts = JSON.parse(useAppSelector((state) => JSON.stringify(barTexts(list, state))));

  // The filter words are requested only while the store has none. The store is read when this
  // function runs and not through a selector, so their arrival causes no render here.
  const loadMissing = useWords(() => [
    () => dispatch(customerListActions.getCustomerRegionData()),
    ...(Object.keys(appStore.getState().app.HouseFilterEnum).length
      ? []
      : [() => dispatch(appActions.getHouseListFilterEnum())]),
  ]);

  // Without a label no panel is found, so nothing is loaded or set and the last dispatch closes
  // whatever was open. With one, proof is dispatched ahead of the flag, so that the panel opens on
  // the filters that apply and not on a choice left unconfirmed.
  const show = (label: string | undefined) => {
    if (label) loadMissing();
    const panel = panels[list].find((each) => each.label === label);
    if (panel?.proof) dispatch(panel.proof());
    dispatch(hideCustomerModal(panel?.flag));
  };

  return (
    <FilterBar
      open={open}
      onOpen={show}
      filters={panels[list].map(({ label, icon, content }) => ({ label, icon, text: texts[label], panel: content }))}
      left={list !== 'own' && <Halves list={list} />}
      right={<InvitationsButton isShown={list === 'own'} />}
    >
      {children}
    </FilterBar>
  );
}

/** The two lists of the second and of the third tab. */
function Halves({ list }: { list: Exclude<CustomerListName, 'own'> }) {
  const dispatch = useAppDispatch();
  // Tells the pool, with its waiting and allocated customers, from the cooperation lists; the
  // captions and the action to dispatch follow from it.
  const isPool = list === 'undistributed' || list === 'allocated';
  const show = (index: number) => {
    // Closes any panel first, because its flag belongs to the list being left.
    dispatch(hideCustomerModal());
    // The cooperation index is stored reversed: the first caption, 联动客源, is saved as 1 and the
    // second as 0. The pool saves the index as it is.
    if (isPool) dispatch(customersPoolListSwitchTab(index));
    else dispatch(customerListChangePara('cooperateTabIndex', index === 0 ? 1 : 0));
  };
  return (
    <CaptionTabs
      captions={isPool ? ['待分配', '已分配'] : ['联动客源', '验真线索']}
      index={list === 'allocated' || list === 'leads' ? 1 : 0}
      onChange={show}
      style={styles.halves}
    />
  );
}

const styles = StyleSheet.create({ halves: { width: scaleSize(360) } });
