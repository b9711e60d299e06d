/*
 * Lets the user tick one agent to take over a quota and returns the choice through a callback in
 * the route parameters. A tick only changes local state; nothing is handed back until it is
 * confirmed.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { TickedRow } from '@/component/shared/lists/TickedRow';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { useLoad } from '@/core/hooks/useLoad';
import { useScreen } from '@/core/hooks/useScreen';
import type { ScreenProps } from '@/core/routes';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import { isSameId } from '@/core/utils/isSameId';
import { callCenterQuotaService } from '@/services/callCenterQuotaService';
import type { QuotaAgent, QuotaTaker } from '@/services/callCenterRecords';

interface Params {
  /** Whose quota is to move. */
  changeBindAgent: QuotaAgent;
  /**
   * Ticked at the start, if given, and can then be confirmed at once.
   */
  defaultAgent?: QuotaTaker;
  goBack: (agent: QuotaTaker) => void;
}

/** Picks who takes over a quota. */
export default function ChooseQuotaAgent({ params }: ScreenProps<Params>) {
  const { changeBindAgent, defaultAgent, goBack } = params;
  const { closeScreen } = useScreen();
  const [chosen, setChosen] = useState(defaultAgent);
  // An empty list becomes null, so LoadedRecord sees it as no record and not as a list without
  // rows.
  const agents = useLoad(async () => {
    const found = await callCenterQuotaService.getStoreAgentList(changeBindAgent.userId);
    return found?.length ? found : null;
  }, []);

  // Without a choice nothing happens, which the grey title shows. The screen closes before goBack
  // runs, so the caller's work starts after this screen was told to leave.
  const confirm = () => {
    if (!chosen) return;
    closeScreen();
    goBack(chosen);
  };

  return (
    <Page
      title="选择经纪人"
      rightTitle="确定"
      rightTitleStyle={{ color: chosen ? TEXT_COLOR.THEME : TEXT_COLOR.T_CCC }}
      rightClick={confirm}
    >
      <LoadedRecord load={agents} skeleton="companyList">
        {(found) => (
          <ScrollView>
            {found.map((agent) => (
              <TickedRow
                key={agent.userId}
                text={agent.userName}
                isChosen={isSameId(agent.userId, chosen?.userId)}
                onPress={() => setChosen(agent)}
              />
            ))}
          </ScrollView>
        )}
      </LoadedRecord>
    </Page>
  );
}
