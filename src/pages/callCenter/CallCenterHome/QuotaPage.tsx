/*
 * Lets quotas be opened, moved to another agent or closed, in a list of the store's agents under a
 * card of statistics. Every change runs through one helper that sends it, reports success and
 * emits an event. The page listens to that same event and then renews the list and reloads the
 * statistics, so both stay in step.
 */
import { StyleSheet, Text } from 'react-native';
import { Toast } from '@/component/PQComponent/Toast';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { usePickers } from '@/component/shared/pickers/usePickers';
import { events, useEvent } from '@/core/events';
import { useBusy } from '@/core/hooks/useBusy';
import { useLoad } from '@/core/hooks/useLoad';
import { NavigationService } from '@/core/NavigationService';
import { surroundings } from '@/core/surroundings';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { callCenterQuotaService } from '@/services/callCenterQuotaService';
import type { QuotaAgent } from '@/services/callCenterRecords';
import { type CardFact, ClueCard, clueCardHeight } from '../parts/ClueCard';
import { termText } from '../parts/termText';
import { QuotaHead } from './QuotaHead';

/**
 * The status of an agent without a quota. It decides the buttons, the colour of the state and
 * whether a term is shown.
 */
const WITHOUT_QUOTA = 1;

/** Who of the store may call owners, which its owner decides. */
export function QuotaPage() {
  const statistics = useLoad(() => callCenterQuotaService.getStoreQuotaStatistics(), []);
  const list = usePagedList(
    (page) => callCenterQuotaService.getStoreQuotaConfigureAgentList({ page, size: 10, name: '' }),
    [],
  );
  const [, run] = useBusy();
  const { pick } = usePickers();
  // Takes the place of the list's own refresh below, so that the statistics are reloaded along
  // with the rows.
  const refresh = () => {
    list.refresh();
    statistics.reload();
  };
  useEvent('refreshStoreQuotaConfigure', () => {
    list.renew();
    statistics.reload();
  });

  // Does not reject when `send` fails: it just ends, without the success message and without the
  // event, so nothing is reloaded.
  const change = async (send: () => Promise<unknown>) => {
    try {
      await send();
    } catch {
      return;
    }
    Toast.show('操作成功');
    events.emit('refreshStoreQuotaConfigure');
  };
  // An undefined result, as after a failed request, ends quietly. An empty list or null gets a
  // message instead, as there is nothing to choose from.
  const open = ({ userId }: QuotaAgent) =>
    run(async () => {
      const free = await callCenterQuotaService.getStorePurchasedQuotaList().catch(() => undefined);
      if (free === undefined) return;
      if (!free?.length) return Toast.show('暂无可用配额');
      const choice = await pick({ title: '选择配额', data: free.map((quota) => termText(quota)) });
      if (!choice) return;
      // The picker's rows were made from `free` in the same order, so its index fits: choosing the
      // second row gives index 1 and thus free[1].
      const { quotaId } = free[choice.indexes[0]];
      await change(() => callCenterQuotaService.submitOpenQuota({ userId, quotaId }));
    });
  // The function travels as a route parameter and is called by the chooser with the agent picked
  // there. `agent` stays the present holder, and the picked userId becomes newUserId.
  const move = (agent: QuotaAgent) =>
    NavigationService.goPage(
      {
        changeBindAgent: agent,
        goBack: ({ userId: newUserId }) =>
          run(() =>
            change(() => callCenterQuotaService.submitChangeBindAgentQuota({ userId: agent.userId, newUserId })),
          ),
      },
      'ChooseQuotaAgent',
    );
  // Nothing is sent until the user confirms. An agent without a name is called '该经纪人' in the
  // question.
  const close = ({ userId, name }: QuotaAgent) =>
    surroundings.ask(`确认关闭${name ?? '该经纪人'}的呼叫中心配额吗？`, () =>
      run(() => change(() => callCenterQuotaService.closeAgentQuota({ type: 1, userId }))),
    );

  const actionsOf = (agent: QuotaAgent) =>
    agent.status === WITHOUT_QUOTA
      ? [{ text: '开通', type: 'primary' as const, onPress: () => open(agent) }]
      : [
          { text: '换绑', type: 'primary' as const, line: true, onPress: () => move(agent) },
          { text: '关闭', type: 'primary' as const, onPress: () => close(agent) },
        ];

  return (
    <PagedList
      list={{ ...list, refresh }}
      header={<QuotaHead statistics={statistics.data} />}
      skeleton="companyList"
      rowHeight={(agent) => clueCardHeight(factsOf(agent))}
      keyExtractor={({ userId }) => userId}
      empty={<EmptyStates Type="emptyData" StatesText="暂无数据" _Flex />}
      renderItem={(agent) => (
        <ClueCard
          title={agent.name}
          state={
            <Text style={[styles.state, agent.status === WITHOUT_QUOTA && styles.without]}>
              {agent.statusDesc || '-'}
            </Text>
          }
          facts={factsOf(agent)}
          actions={actionsOf(agent)}
        />
      )}
    />
  );
}

/**
 * The term is left out for agents without a quota. The row height is computed from these same
 * facts, so it follows the missing line.
 */
const factsOf = (agent: QuotaAgent): CardFact[] => [
  ['店组:', agent.groupName],
  ['联系电话:', agent.cellPhone],
  ...(agent.status === WITHOUT_QUOTA ? [] : ([['有效期:', termText(agent), 'wide']] as const)),
];

const styles = StyleSheet.create({
  state: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
  without: { color: TEXT_COLOR.TEXT_ORANGE_COLOR },
});
