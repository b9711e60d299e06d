/*
 * Gathers what a rental contract starts from and hands it to the drafting page. The rules decide
 * which cards appear: the quiz, the agent, and the modes on offer. Agent and tenant are chosen on
 * other pages that answer through callbacks, while mode and template come from pickers. The tenant
 * and template cards stay hidden until the quiz is passed, and before going on the company's
 * certification is checked.
 */
import { useState } from 'react';
import { Toast } from '@/component/PQComponent/Toast';
import { AnswerRow, ChoiceRow, InputRow } from '@/component/shared/forms/entryRows';
import { FormCard } from '@/component/shared/forms/FormCard';
import { Page } from '@/component/shared/page/Page';
import { usePickers } from '@/component/shared/pickers/usePickers';
import { AppStorage } from '@/core/AppStorage';
import { useScreen } from '@/core/hooks/useScreen';
import { useWholeScreen } from '@/core/hooks/useWholeScreen';
import { NavigationService } from '@/core/NavigationService';
import { rentOnlineSignApi } from '@/services/onlineSignService';
import type { ContractTemplate } from '@/services/systemEnums';
import type { PickedAgent, TenantInfo } from '../parts/pickedPeople';
import { QuizCard } from './QuizCard';
import { useHouseQuiz } from './useHouseQuiz';
import { type SigningRules, useContractTemplates } from './useSigningRules';

export interface SignedHouse {
  houseId: string;
  houseCode?: string;
  contractId?: string;
}

interface Props {
  house: SignedHouse;
  rules: SigningRules;
}

/**
 * A list with one entry leaves nothing to choose, so that entry counts as chosen. An empty or
 * longer list gives undefined.
 */
const onlyOne = <T,>(list: T[]) => (list.length === 1 ? list[0] : undefined);

/** What a new rental contract needs to begin with: somebody who knows the house, a tenant, and what it is written on. */
export function VerifyForm({ house, rules }: Props) {
  const { isVerification, contractMode, contractSignMode } = rules;
  const { isOnTop } = useScreen();
  useWholeScreen();
  const { pick } = usePickers();
  // Called even if the rules ask for no quiz, because hooks must run in the same order on each
  // render.
  const quiz = useHouseQuiz(house.houseCode ?? '', isVerification);
  const templates = useContractTemplates();
  const [customerInfo, setCustomerInfo] = useState<TenantInfo>();
  const [agent, setAgent] = useState<PickedAgent>();
  const [onlineSignContractMode, setMode] = useState<SigningRules['contractMode'][number]>();
  const [onlineSignContractTemplate, setTemplate] = useState<ContractTemplate>();
  const offered = templates.data ?? [];
  // Derived on each render instead of being stored, so a sole mode or template counts without a
  // tap, even if the templates arrive late.
  const mode = onlineSignContractMode ?? onlyOne(contractMode);
  const template = onlineSignContractTemplate ?? onlyOne(offered);
  const needsAgent = contractSignMode === 2;

  // The agent matters only when `contractSignMode` is 2, and a mode with key 2 does without a
  // template. With key 1 the button waits for one.
  const isReady = quiz.isPassed && customerInfo && (agent || !needsAgent) && mode && (template || mode.key === 2);

  const chooseAgent = () =>
    NavigationService.goPage({ selectdAgent: agent, CallBack: setAgent }, 'SelectRentSignAgent');
  const chooseTenant = () => {
    // The tenant page is given the agent's id, so the agent has to be known first.
    if (needsAgent && !agent) return Toast.show('请先选择经纪人');
    NavigationService.goPage(
      { selectdCustom: customerInfo, contractSignMode, agentId: agent?.traderId, CallBack: setCustomerInfo },
      'SelectTouristSource',
    );
  };
  const chooseMode = async () => {
    if (contractMode.length < 2) return;
    const data = contractMode.map(({ name }) => name);
    const choice = await pick({ title: '选择合同模式', data, selected: [mode?.name ?? ''] });
    if (!choice) return;
    setMode(contractMode[choice.indexes[0]]);
    // The template was picked under the former mode and has to be picked again, unless there is
    // only one.
    setTemplate(undefined);
  };
  const chooseTemplate = async () => {
    // After a failed load the same row serves to try again.
    if (templates.status === 'failed') return templates.reload();
    if (offered.length < 2) return;
    const data = offered.map(({ name }) => name);
    const choice = await pick({ title: '选择签约合同模版', data, selected: [template?.name ?? ''] });
    if (choice) setTemplate(offered[choice.indexes[0]]);
  };

  const goOn = async () => {
    // Store name and phone are only shown in the row, so they are taken out of what is handed on.
    const { agentStoreName, agentPhone, ...agentInfo } = agent ?? {};
    // The company that has to be certified is the agent's if one was chosen, and otherwise the
    // user's own.
    const companyId = needsAgent ? agent?.traderCompanyId : AppStorage.get('CompanyId');
    try {
      // Without a company id no request is made, and the answer counts as not certified.
      const isCertified = companyId && (await rentOnlineSignApi.getRentSignRealNameAuth(companyId));
      if (!isCertified) return Toast.show('请先联系公司负责人进行实名认证或者授权');
    } catch {
      // A failed request ends here, so the message about certification appears only for a real
      // answer or a missing company.
      return;
    }
    // The check takes time, and a user who has left must not be pulled into the draft.
    if (!isOnTop()) return;
    // Replaces the form, so going back from the draft does not return to it. Spreading a missing
    // template or a false `needsAgent` adds no fields.
    NavigationService.replacePage(
      {
        ...house,
        ...customerInfo,
        contractSignMode,
        contractMode: mode?.key,
        ...template,
        ...(needsAgent && { agentInfo }),
      },
      'EditRentOnlineSignContractCustomerInfo',
    );
  };

  return (
    <Page title="创建合同" scroll mainButton={{ text: '下一步', disabled: !isReady, onPress: goOn }}>
      <FormCard>
        <AnswerRow title="业务类型" data={['租赁']} value={0} editable={false} />
      </FormCard>
      <FormCard title="房源信息">
        <InputRow title="房源编号" value={house.houseCode || '-'} editable={false} />
      </FormCard>
      {isVerification && <QuizCard quiz={quiz} />}
      {needsAgent && (
        <FormCard title="经纪人信息">
          <ChoiceRow
            title="经纪人"
            value={agent && [agent.traderName, agent.agentPhone, agent.agentStoreName].join('-')}
            onPress={chooseAgent}
          />
        </FormCard>
      )}
      {quiz.isPassed && (
        <>
          <FormCard title="客源信息">
            <ChoiceRow title="客源编号" value={customerInfo?.customerNo} onPress={chooseTenant} />
            <InputRow title="客源姓名" value={customerInfo?.customerName ?? ''} editable={false} />
          </FormCard>
          <FormCard title="选择签约合同模版">
            <ChoiceRow title="合同模式" value={mode?.name} onPress={contractMode.length > 1 ? chooseMode : undefined} />
            {mode?.key === 1 && (
              <ChoiceRow
                title="签约模版"
                value={template && `租赁${template.name}`}
                onPress={template && offered.length < 2 ? undefined : chooseTemplate}
              />
            )}
          </FormCard>
        </>
      )}
    </Page>
  );
}
