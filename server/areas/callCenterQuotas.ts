/*
 * Lets the owner of a store see its call quotas and give them to agents, move them or take them
 * back. Each handler first gets the store's account, which refuses every role but S, and then
 * reads or changes the purchases and steps kept there. Changes go through the account before the
 * agents are told, so a change that throws sends no message. The wallet requests share the same
 * account check and the same way of writing a quota's term.
 */
import { DEFAULT_API } from '@/core/api';
import type {
  FreeQuota,
  QuotaAgent,
  QuotaOperation,
  QuotaTaker,
  StoreQuotaStatistics,
} from '@/services/callCenterRecords';
import { type Area, fail, type Paged, pageOf } from '../area';
import { dateTime } from '../dateTime';
import { textEntered } from '../entered';
import { type CallAccount, endOf, type QuotaPurchase } from '../world/callAccounts';
import { callCenter } from '../world/callCenter';
import { groupOfStore } from '../world/organization';
import type { Account, User } from '../world/people';
import { tell } from '../world/tell';
import type { World } from '../world/world';

/**
 * Looked up by the type of a step, so the order matters; the empty first entry makes the names
 * start at 1.
 */
const stepNames = ['', '购买配额', '开通配额', '换绑配额', '关闭配额'];

/**
 * The first ten characters of dateTime are the day, and its dashes become dots.
 */
const dayOf = (moment: number) => dateTime(moment).slice(0, 10).replaceAll('-', '.');

/** From when until when quotas hold. */
export const termOf = (purchase: QuotaPurchase) => ({
  startTime: dayOf(purchase.at),
  endTime: dayOf(endOf(purchase)),
});

/** Quotas and money are for the owner of the store alone. */
export const ownAccount = (world: World, { role, storeId }: User): CallAccount =>
  role === 'S' ? callCenter(world).accountOf(storeId) : fail('暂无权限');

/** Who of a store may call owners. */
export const quotaArea: Area = ({ get, post, world }) => {
  const agentRow = (agent: Account, account: CallAccount): QuotaAgent => {
    const quota = account.quotaOf(agent);
    // Status 2 means the agent holds a quota and 1 that they do not. The term is spread in only
    // with a quota; spreading undefined adds no fields, so the row then has no start or end.
    return {
      userId: agent.id,
      name: agent.name,
      status: quota ? 2 : 1,
      statusDesc: quota ? '已开通' : '未开通',
      groupName: groupOfStore(agent, account.store.id).name,
      cellPhone: agent.phone,
      ...(quota && termOf(quota)),
    };
  };

  post<Paged & { name?: string }>(DEFAULT_API.GET_STORE_QUOTA_CONFIGURE_AGENT_LIST, ({ body, user }) => {
    const account = ownAccount(world, user);
    const found = account.agents.filter(({ name }) => name.includes(textEntered(body.name)));
    return pageOf(found, body, (agent) => agentRow(agent, account));
  });
  get(DEFAULT_API.GET_STORE_QUOTA_STATISITICS, ({ user }): StoreQuotaStatistics => {
    const { store, spentOnCalls, inUse, total } = ownAccount(world, user);
    // "free" carries the sum spent on calls, divided by 100, so 1250 is sent as 12.5. It is money,
    // while "used" and "total" count quotas.
    return { storeName: store.name, free: spentOnCalls / 100, used: inUse, total };
  });
  get(DEFAULT_API.GET_STORE_PURCHASED_QUOTA_LIST, ({ user }): FreeQuota[] => {
    const account = ownAccount(world, user);
    // A purchase with several free quotas is listed once, and one that is fully given out is left
    // out. Its id is what the request to open a quota sends back as quotaId.
    return account.quotas
      .filter((purchase) => account.freeIn(purchase) > 0)
      .map((purchase) => ({ quotaId: purchase.id, ...termOf(purchase) }));
  });
  get(DEFAULT_API.GET_STORE_QUOTA_AGENT_LIST, ({ user }): QuotaTaker[] => {
    const account = ownAccount(world, user);
    // Agents who already hold a quota are left out of the choice.
    return account.agents
      .filter((agent) => !account.quotaOf(agent))
      .map(({ id: userId, name: userName }) => ({ userId, userName }));
  });

  const tellGiven = (agent: Account, by: Account) => {
    const content = '您已可以在呼叫中心拨打业主电话。';
    tell(world, [agent], '系统消息', { title: '呼叫中心配额开通', content }, by);
  };
  const tellTaken = (agent: Account, by: Account) => {
    const content = '您的呼叫中心配额已被收回，暂不能拨打业主电话。';
    tell(world, [agent], '系统消息', { title: '呼叫中心配额关闭', content }, by);
  };

  post<{ userId: string; quotaId: string }>(DEFAULT_API.SUBMIT_STORE_OPEN_AGENT_QUOTA, ({ body, user }) => {
    const account = ownAccount(world, user);
    // The search covers only this store's purchases, so the id of another store's purchase is
    // refused like an unknown one.
    const purchase = account.quotas.find(({ id }) => id === body.quotaId) ?? fail('暂无可用配额');
    const agent = account.agent(body.userId);
    account.openQuota(purchase, agent, user);
    tellGiven(agent, user);
  });
  post<{ userId: string; newUserId: string }>(DEFAULT_API.SUBMIT_CHANGE_BIND_AGENT_QUOTA, ({ body, user }) => {
    const account = ownAccount(world, user);
    // Both agents are looked up before the quota moves, so an id that fails here leaves the old
    // agent's quota alone.
    const [agent, newAgent] = [account.agent(body.userId), account.agent(body.newUserId)];
    account.moveQuota(agent, newAgent, user);
    tellTaken(agent, user);
    tellGiven(newAgent, user);
  });
  post<{ userId: string }>(DEFAULT_API.SUBMIT_STORE_CLOSE_AGENT_QUOTA, ({ body, user }) => {
    const account = ownAccount(world, user);
    const agent = account.agent(body.userId);
    account.closeQuota(agent, user);
    tellTaken(agent, user);
  });

  post<Paged>(DEFAULT_API.GET_STORE_QUOTA_OPERATION_RECORD_LIST, ({ body, user }) => {
    const { steps } = ownAccount(world, user);
    // The id is the position in the account's own order, given before the rows are reversed: three
    // steps appear as 2, 1, 0, and a step added at the end does not renumber the others. A step
    // without an agent shows the size of its purchase, one with an agent counts as a single quota.
    const rows = steps.map(
      ({ type, at, by, purchase, agent, newAgent }, index): QuotaOperation => ({
        id: String(index),
        type,
        typeDesc: stepNames[type],
        agentName: agent?.name,
        newAgentName: newAgent?.name,
        quotaNum: agent ? 1 : purchase.count,
        ...termOf(purchase),
        operatorName: by.name,
        createTime: dateTime(at),
      }),
    );
    // Reversing in place is harmless to the account, since map has made a new array.
    return pageOf(rows.reverse(), body);
  });
};
