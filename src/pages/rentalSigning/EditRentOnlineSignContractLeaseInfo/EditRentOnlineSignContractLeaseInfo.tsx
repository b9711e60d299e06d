/*
 * Lets the terms of a rental contract be entered, saved and turned into the contract. useRentDraft
 * holds the draft; rows and sheets send their changes to it through changeValues or changeBase,
 * and the draft that comes back is drawn by sectionsOf. Saving takes the terms as they are, while
 * generating first needs faultOfTerms and isFeeEnough to be content. Mode 2 is the simple form,
 * with fewer rows, no tabs and no clauses on breach.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { Toast } from '@/component/PQComponent/Toast';
import { DetailsPage, type DetailsSection } from '@/component/shared/details/DetailsPage';
import type { SectionLeader } from '@/component/shared/details/SectionTabs';
import { FormCard } from '@/component/shared/forms/FormCard';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { StepsHeader } from '@/component/shared/page/StepsHeader';
import { events } from '@/core/events';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { refreshContractPages } from '../parts/refreshContractPages';
import { type BaseInfo, type ContractMode, DRAFTING_STEPS, type RentDraft, withBaseInfo } from '../parts/rentDraft';
import { type ContractNames, useRentDraft } from '../parts/useRentDraft';
import { BreachClauses } from './BreachClauses';
import { LeaseGuide } from './LeaseGuide';
import { LeaseRow } from './LeaseRow';
import { isFeeEnough, withAmounts } from './leaseAmounts';
import { faultOfTerms, leaseSections, RENT_TAB } from './leaseFields';
import { useLeaseChoices } from './useLeaseChoices';

interface Params extends ContractNames {
  contractMode?: ContractMode;
  contractTemplateCode?: string;
  sourcePage?: string;
}

/**
 * The operateType values that submitContract is given: one keeps the draft, the other makes the
 * contract.
 */
const SAVE = 1;
const GENERATE = 2;

/** The second step of drafting a rental contract: its terms, until it is a PDF. */
export default function EditRentOnlineSignContractLeaseInfo({ params }: ScreenProps<Params>) {
  // The key gives another contract a fresh form, so that no state of the one before is carried
  // over.
  return <TermsForm key={params.contractNo} {...params} />;
}

function TermsForm({ contractNo, contractId, contractMode = 1, contractTemplateCode, sourcePage = '' }: Params) {
  const isSimple = contractMode === 2;
  const leader = useRef<SectionLeader>(null);
  // withAmounts supplies what follows from the terms, such as the amounts in capitals and the
  // prices in expandInfo.
  const { load, change, submitContract, saveDisabled, leave, question } = useRentDraft({
    contractNo,
    contractId,
    complete: withAmounts,
    onSent() {
      events.emit('refreshRentOnlineSignContractCustomerInfo');
      refreshContractPages(sourcePage);
    },
  });
  const draft = load.data;
  // Worked out anew on each render, so the main button always knows whether something is missing.
  const fault = draft && faultOfTerms(draft, contractMode);
  // Merges into the draft held at that moment, not the one last drawn, so that two quick changes
  // do not undo each other.
  const changeValues = (values: RentDraft['value']) =>
    change((held) => ({ ...held, value: { ...held.value, ...values } }));
  const choices = useLeaseChoices(draft, {
    changeValues,
    // The district is kept in the base info of the contract, not among its values, and needs a way
    // of its own.
    changeBase: (baseInfo) => change((held) => withBaseInfo(held, baseInfo)),
  });

  // Unlike generating, this asks for no complete terms.
  const saveContract = () => submitContract({ operateType: SAVE, contractMode });
  // The simple form ends at the list of contracts; the other goes on to the preview, with the
  // names handed over after sending.
  const openContract = (names: ContractNames) =>
    isSimple
      ? NavigationService.redirectPage({}, 'RentContractList', 'RootPage')
      : NavigationService.goPage({ ...names, sourcePage }, 'RentOnlineSignContractPreviewPdf');
  const previewAndCreateContract = () => {
    if (!draft) return;
    // Comes before the fees, because isFeeEnough reads an amount never entered as 0.
    if (fault) return Toast.show(fault);
    // With a rent of 5000, fees of 1000 and 1500 just suffice: twice 2500 is 5000. With 1000 and
    // 1499.99 the toast appears.
    if (!isFeeEnough(draft.value)) {
      Toast.show('租赁合同佣金和必须大于等于标准价的50%');
      return leader.current?.lead(RENT_TAB);
    }
    // Left out altogether where there is no code to send, rather than sent as undefined.
    const template: BaseInfo = !isSimple && contractTemplateCode ? { contractTemplateCode } : {};
    return submitContract({ operateType: GENERATE, contractMode, ...template }, openContract);
  };

  const sectionsOf = (held: RentDraft): DetailsSection[] => {
    // Only the first card of a section bears the title. The first term of a card serves as its
    // key, so no two cards of a section may begin with the same one.
    const sections = leaseSections[contractMode].map(({ tab, cards }) => ({
      tab: isSimple ? undefined : tab,
      content: cards.map((names, index) => (
        <FormCard key={names[0]} title={index ? undefined : tab}>
          {names.map((name) => (
            <LeaseRow key={name} name={name} draft={held} choices={choices} onChange={changeValues} />
          ))}
        </FormCard>
      )),
    }));
    if (isSimple) return sections;
    const breach = <BreachClauses value={held.value} onChange={changeValues} />;
    // c12 is in none of the leaseSections, so its row is added here by hand; being optional, it
    // has no check.
    const others = (
      <FormCard>
        <LeaseRow name="c12" draft={held} choices={choices} onChange={changeValues} />
      </FormCard>
    );
    // The last section has no tab and simply follows the clauses.
    return [...sections, { tab: '退租/违约', content: breach }, { content: others }];
  };

  // Counted from 0, so 1 is the second step. The simple form pins the steps, the other puts them
  // in the intro.
  const steps = <StepsHeader steps={DRAFTING_STEPS} currentSteps={1} />;
  return (
    <>
      <DetailsPage
        title="在线签约"
        backClick={leave}
        load={load}
        leader={leader}
        pinned={isSimple && steps}
        intro={() => !isSimple && steps}
        sections={sectionsOf}
        footer={
          <>
            <Button
              type="primary"
              line
              text="保存"
              disabled={saveDisabled}
              onPress={saveContract}
              style={styles.button}
            />
            <Button type="primary" line text="上一步" onPress={leave} style={styles.button} />
          </>
        }
        mainButton={{
          text: isSimple ? '生成合同' : '预览/生成合同',
          isIncomplete: Boolean(fault),
          disabled: !draft,
          onPress: previewAndCreateContract,
        }}
      />
      {draft && <LeaseGuide />}
      <ConfirmModal {...question} />
    </>
  );
}

const styles = StyleSheet.create({ button: { width: scaleSize(160) } });
