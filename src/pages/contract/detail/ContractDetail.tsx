/*
 * Loads one contract and spreads it over three tabs: facts with the main body, progress, and the
 * shares. The loads from useContract and the photographed pages from useMainBody are held here and
 * passed down, so the sections and the footer work on the same data. Sections report back through
 * callbacks, which reload the contract and tell the lists by an event. The footer's actions are
 * worked out anew on each render from what has loaded so far. Leaving runs through useFormLeaving,
 * which knows the pages.
 */
import { useState } from 'react';
import { RefreshControl, ScrollView, StyleSheet } from 'react-native';
import { ContractFacts } from '@/component/shared/contracts/ContractFacts';
import { type ContractStep, ContractSteps } from '@/component/shared/contracts/ContractSteps';
import { ContractTabThree } from '@/component/shared/contracts/ContractTabThree';
import { SigningProgressPanel } from '@/component/shared/contracts/SigningProgressPanel';
import { LoadedCard } from '@/component/shared/details/LoadedCard';
import { useFormLeaving } from '@/component/shared/forms/useFormLeaving';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { useRoomBelow } from '@/component/shared/page/PageFooter';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { TabPages } from '@/component/shared/tabs/TabPages';
import { AppStorage } from '@/core/AppStorage';
import { events } from '@/core/events';
import { listOf } from '@/core/hooks/useLoad';
import { useScreen } from '@/core/hooks/useScreen';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import type { ContractDetailRecord } from '@/services/contractRecords';
import { ActionBar, openBackupFiles } from './ActionBar';
import { ContractChange } from './ContractChange';
import { type ContractAction, contractActions } from './contractActions';
import { MainBodySection } from './MainBodySection';
import { useContract } from './useContract';
import { useMainBody } from './useMainBody';

export interface ContractParams {
  id: string;
  /** "租赁" for a rental. */
  contractType?: string;
  HouseId?: string;
  HouseName?: string;
  /** "Pending" or "Processed" where a reviewer comes from. */
  fwStatus?: string;
  /** 1: from the order of its transfer, where it is only read. */
  whichPageFrom?: number | string;
}

/**
 * The tab index selects a caption here and a page in TabPages, so both must keep the same order.
 */
const captions = ['合同详情', '合同进度', '业绩分配'];
/** The store reads what was handed in a moment later. */
const UNTIL_STORED = 2000;
/**
 * Contract statuses for which a poster can be offered; hasPoster adds who may make it.
 */
const withPoster = [5, 6, 7, 99];

/** One contract: its terms and papers, how far it has come, and what is to be done next. */
export function ContractDetail({ params, isOfCustomer = false }: { params: ContractParams; isOfCustomer?: boolean }) {
  const { id, fwStatus } = params;
  // Taken from the opener's parameters and not from the loaded record, because the loads
  // themselves need it.
  const isRental = params.contractType === '租赁';
  const [tabIndex, setTabIndex] = useState(0);
  const [isSigningShown, setSigningShown] = useState(false);
  const loads = useContract({ id, isRental, ignoresMode: isOfCustomer });
  const { contract, progress, reload } = loads;
  const mainBody = useMainBody(id, isRental);
  // Pages are compared by uid only. Until they are loaded the value is undefined and not an empty
  // list, so that pages arriving from the store can be told from pages added by hand.
  const { leave, saved, question } = useFormLeaving(mainBody.pages && { pages: mainBody.pages.map(({ uid }) => uid) });
  const { leaveAfter } = useScreen();

  // useRoomBelow is a hook and must run on every render, so the padding is computed here and
  // shared by the three tabs instead of inside their conditional content.
  const cards = [styles.cards, { paddingBottom: useRoomBelow({ footer: true }, true) }];

  const rights = AppStorage.get('Authenticate') ?? {};
  const roleNum = AppStorage.get('RoleNum') ?? '';

  // Which buttons the footer gets, checked from the strictest case down.
  const actionsOf = (record: ContractDetailRecord): ContractAction[] => {
    const { isSimple, cancel, receipts, isActionKnown } = loads;
    // A contract opened from its transfer, or whose termination was approved, can only be
    // previewed, and a simple one not even that. This comes before the check below, since it needs
    // no further knowledge of the contract's state.
    if (params.whichPageFrom === 1 || cancel.data?.cancelStatusDesc === '审核通过') return isSimple ? [] : ['preview'];
    // Showing nothing until the loads are settled avoids offering an action that the next answer
    // would take away.
    if (!isActionKnown) return [];
    return contractActions({
      contract: record,
      received: receipts.data,
      isRental,
      isSimple,
      fwStatus,
      rights,
      roleNum,
    });
  };
  // Without a record there are no actions, and with no actions the page gets no footer.
  const actions = contract.data ? actionsOf(contract.data) : [];

  // Only the step 备件审核通过 gets a link, and only once it is reached and the record says that photos
  // were uploaded. A contract still loading has no record and so no link either. Type 查看 opens the
  // papers for reading.
  const linksOf = ({ name, isOk }: ContractStep) => {
    const record = contract.data;
    if (name !== '备件审核通过' || !isOk || !record?.isUploadPhoto) return [];
    return [{ text: '查看', onPress: () => openBackupFiles(record, { fwStatus, type: '查看' }) }];
  };

  // After the signing time was entered: the contract is read again at once, and the lists are told
  // to refresh.
  const changed = () => {
    reload();
    events.emit('RefreshContractList', {});
  };
  // Unlike changed, this doesn't reload at once: an immediate read could still miss the pages just
  // handed in. So reload goes to leaveAfter together with the delay.
  const handIn = () =>
    mainBody.handIn(() => {
      // Marks the pages as saved before the screen is left, so they no longer count as unsaved
      // work.
      saved();
      events.emit('RefreshContractList', {});
      leaveAfter(UNTIL_STORED, reload);
    });

  // Status 0 stands in until the record is there. It isn't in withPoster, so no poster is offered
  // before then.
  const { contractStatus = 0, isSelf } = contract.data ?? {};
  // With status 5, the contract's own agent (isSelf 1) or role 001 gets the poster; with status 4
  // neither does.
  const hasPoster = withPoster.includes(contractStatus) && (isSelf === 1 || roleNum === '001');
  // The signing panel and the leaving question are siblings of the page, so they work whichever
  // tab is in view.
  return (
    <>
      <Page
        title={isRental ? '租赁合同' : '买卖合同'}
        backClick={leave}
        rightTitle={hasPoster ? '生成喜报' : undefined}
        rightClick={() => NavigationService.goPage({ data: contract.data }, 'CreatePosters')}
        footer={
          contract.data &&
          actions.length > 0 && (
            <ActionBar
              contract={contract.data}
              actions={actions}
              isRental={isRental}
              fwStatus={fwStatus}
              onSigning={() => setSigningShown(true)}
            />
          )
        }
      >
        <CaptionTabs captions={captions} index={tabIndex} onChange={setTabIndex} style={styles.tabs} />
        <TabPages
          index={tabIndex}
          pages={[
            {
              key: 'facts',
              content: (
                <LoadedRecord load={contract} skeleton="renderContractDetail">
                  {(record) => (
                    <ScrollView
                      contentContainerStyle={cards}
                      refreshControl={<RefreshControl refreshing={contract.status === 'loading'} onRefresh={reload} />}
                    >
                      <ContractFacts
                        contract={record}
                        isRental={isRental}
                        creator={loads.creator.data}
                        received={loads.receipts.data}
                      />
                      <ContractChange
                        contract={record}
                        change={loads.change}
                        cancel={loads.cancel}
                        isRental={isRental}
                      />
                      <MainBodySection
                        contract={record}
                        flow={progress.flow}
                        flowLoad={loads.flow}
                        mainBody={mainBody}
                        isRental={isRental}
                        fwStatus={fwStatus}
                        isOfCustomer={isOfCustomer}
                        onSigned={changed}
                        onHandIn={handIn}
                      />
                    </ScrollView>
                  )}
                </LoadedRecord>
              ),
            },
            {
              key: 'progress',
              content: (
                <ScrollView contentContainerStyle={cards}>
                  <LoadedCard title="进度" load={{ ...loads.flow, data: listOf(loads.flow) }}>
                    {() => <ContractSteps steps={progress.steps} linksOf={linksOf} />}
                  </LoadedCard>
                </ScrollView>
              ),
            },
            {
              key: 'shares',
              content: (
                <ScrollView contentContainerStyle={cards}>
                  <ContractTabThree contractId={id} />
                </ScrollView>
              ),
            },
          ]}
        />
      </Page>
      <SigningProgressPanel
        contractId={id}
        signingProgressModalVisible={isSigningShown}
        closeSigningProgressModal={() => setSigningShown(false)}
      />
      <ConfirmModal {...question} />
    </>
  );
}

/**
 * The bottom padding is missing here because it depends on the room measured at run time.
 */
const styles = StyleSheet.create({
  tabs: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  cards: { gap: scaleSize(16), paddingTop: scaleSize(16) },
});
