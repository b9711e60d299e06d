/*
 * Edits the people of a rental contract on two swipeable pages, one for each side. `useRentDraft`
 * supplies the draft along with saving and leaving. The parties are derived from that draft on
 * each render and every change is folded back into it, so there is no second copy to keep in step.
 * Going on looks for a fault first, saves unless saving is disabled, and then opens the lease
 * terms. The contract's mode and template code travel along to the save and to the next page.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { Toast } from '@/component/PQComponent/Toast';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { StepsHeader } from '@/component/shared/page/StepsHeader';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { SwipePager } from '@/component/shared/tabs/SwipePager';
import { events, useEvent } from '@/core/events';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR, LINE_COLOR } from '@/core/ThemeTokens';
import { keyboardDismissMode } from '@/device/keyboard';
import { rentOnlineSignApi } from '@/services/onlineSignService';
import { refreshContractPages } from '../parts/refreshContractPages';
import { type ContractMode, DRAFTING_STEPS } from '../parts/rentDraft';
import { type ContractNames, useRentDraft } from '../parts/useRentDraft';
import { type NewContract, newContract } from './newContract';
import { PartiesOfSide, sides } from './PartiesOfSide';
import { PropertyAddress } from './PropertyAddress';
import { faultOfParties, type Parties, partiesOf, withOwner, withParties } from './parties';

/**
 * The names of the contract are optional because a new one has none yet; the form takes a missing
 * `contractNo` to mean a contract just begun.
 */
interface Params extends Partial<ContractNames>, NewContract {
  contractMode?: ContractMode;
  /** Where the contract was opened to be changed. */
  sourcePage?: string;
}

/** The first step of drafting a rental contract: who lets the house, who rents it, and who speaks for them. */
export default function EditRentOnlineSignContractCustomerInfo({ params }: ScreenProps<Params>) {
  // The key remounts the form when another contract number comes in, so the chosen tab and the
  // draft's state start afresh and the effect on mount runs again.
  return <PartiesForm key={params.contractNo} {...params} />;
}

function PartiesForm(params: Params) {
  const { contractMode = 1, contractNo, contractId, houseId, houseCode = '', sourcePage = '' } = params;
  const isSimple = contractMode === 2;
  // Mode 2 carries no template code, even if the params bring one. Otherwise the given code is
  // used, or 'defaultContract' when there is none.
  const contractTemplateCode = isSimple ? undefined : (params.contractTemplateCode ?? 'defaultContract');
  const [side, setSide] = useState(0);
  const { load, names, change, submitContract, saveDisabled, leave, question } = useRentDraft({
    contractNo,
    contractId,
    blank: () => newContract({ ...params, contractTemplateCode }, isSimple),
    // Puts the code worked out above into the draft's base data, replacing whatever the draft
    // held; in mode 2 that means undefined.
    complete: (draft) => ({ ...draft, contractBase: { ...draft.contractBase, contractTemplateCode } }),
    // Lists and pages opened earlier show the contract too, so they are told to refresh.
    onSent() {
      events.emit('refreshRentNotSignedContractList');
      refreshContractPages(sourcePage);
    },
  });
  const parties = load.data && partiesOf(load.data);
  // What counts as a fault depends on the mode. While nothing is loaded there are no parties, and
  // so no fault either; the main button is disabled by the missing parties instead.
  const fault = parties && faultOfParties(parties, contractMode);
  // Lets other pages have this draft loaded again by emitting the event.
  useEvent('refreshRentOnlineSignContractCustomerInfo', () => void load.reload());

  // Takes a function rather than finished parties, so a change is applied to the draft handed over
  // by `change` and not to the one last rendered. `counts` is passed through untouched.
  const changeParties = (changeOf: (held: Parties) => Parties, counts?: boolean) =>
    change((draft) => withParties(draft, changeOf(partiesOf(draft))), counts);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when a contract is begun
  useEffect(() => {
    // Only a new contract in mode 2 gets the owner's name filled in; an existing one keeps the
    // people it has.
    if (!isSimple || contractNo) return;
    // A missing house or name is filled in as an empty text. The change is marked as not counting,
    // because the user did not make it.
    const fill = (house: { ownerName?: string } | null) =>
      changeParties((held) => withOwner(held, house?.ownerName ?? ''), false);
    // A failed request is ignored on purpose of the second argument: the form simply stays without
    // the name and can be filled in by hand.
    rentOnlineSignApi.getOnlineSignedRendHouseInfo(houseCode).then(fill, () => undefined);
  }, []);

  // Without a callback this just saves; with one, the names of the saved contract are passed on to
  // it. The template code is left out altogether when there is none, instead of being sent as
  // undefined.
  const saveContract = (goOn?: (saved: ContractNames) => void) =>
    submitContract(
      { cityType: load.data?.type ?? '', contractMode, ...(contractTemplateCode && { contractTemplateCode }) },
      goOn,
    );
  // The names come as an argument because they may be fresh from a save, before this page has
  // rendered with them.
  const openTerms = (saved: ContractNames) =>
    NavigationService.goPage(
      { ...saved, sourcePage, contractMode, contractTemplateCode },
      'EditRentOnlineSignContractLeaseInfo',
    );
  // This page tests for faults only here, not on 保存, so saving does not wait for the parties to be
  // complete. When saving is disabled, the names already known are enough to go on.
  const nextStep = () => {
    if (fault) return Toast.show(fault);
    return saveDisabled ? openTerms(names) : saveContract(openTerms);
  };

  // The sticky index 1 means the tabs, the second child of the scroll view, so a child added above
  // them must move that index. Tabs and pager share `side`, which keeps a tap and a swipe in step.
  return (
    <Page
      title="在线签约"
      backClick={leave}
      footer={
        <Button
          type="primary"
          line
          text="保存"
          disabled={saveDisabled}
          onPress={() => saveContract()}
          style={styles.button}
        />
      }
      mainButton={{ text: '下一步(租约详情)', isIncomplete: Boolean(fault), disabled: !parties, onPress: nextStep }}
    >
      <LoadedRecord load={{ ...load, data: parties }} skeleton="singleLine">
        {(loaded) => (
          <ScrollView
            stickyHeaderIndices={[1]}
            keyboardShouldPersistTaps="handled"
            keyboardDismissMode={keyboardDismissMode}
          >
            <View style={styles.intro}>
              <StepsHeader steps={DRAFTING_STEPS} currentSteps={0} />
              <PropertyAddress houseId={houseId} />
            </View>
            <CaptionTabs captions={sides.map(({ tab }) => tab)} index={side} onChange={setSide} style={styles.tabs} />
            <SwipePager
              fitsPage
              index={side}
              onChange={setSide}
              pages={sides.map(({ tab, groups }) => ({
                key: tab,
                content: (
                  <PartiesOfSide groups={groups} parties={loaded} mode={contractMode} onChange={changeParties} />
                ),
              }))}
            />
            <View style={styles.end} />
          </ScrollView>
        )}
      </LoadedRecord>
      <ConfirmModal {...question} />
    </Page>
  );
}

const styles = StyleSheet.create({
  /** The gap is not the tabs' own, or it would stay above them once they stick to the top. */
  intro: { paddingBottom: scaleSize(16) },
  tabs: {
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  button: { flex: 1, width: 'auto' },
  end: { height: scaleSize(48) },
});
