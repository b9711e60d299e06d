/*
 * Answers the calls about commission statements and take-look bonuses. Statement calls go through
 * statementsFor, so a user reaches only what it returns for him. Bonus calls go through partsOf,
 * which checks the right and narrows the orders to the agent's own in the region. The two bonus
 * lists filter and sort those parts, then bonusPage applies the searched name and dates; a claim
 * resolves its ids with ownPart before claimBonuses runs.
 */
import { DEFAULT_API } from '@/core/api';
import type { SettlementQuery } from '@/services/shopSettlementService';
import type { HadApplyQuery, ProjectApplyDTO } from '@/services/takeLookBonusService';
import { type Area, type Call, fail, pageOf } from '../area';
import { need } from '../rights';
import { linesOf, statementsFor } from '../world/commissionStatements';
import type { NewHomeOrder, NewHomeTakeLook } from '../world/newHomeOrders';
import { bonusOf, claimBonuses, DAYS_TO_REGRET } from '../world/takeLookBonuses';
import { bonusDetail, bonusRow, settlementDetail, settlementRow } from './newHomeMoneyRows';
import { isBetween } from './newHomeOrderCalls';

interface Part {
  order: NewHomeOrder;
  takeLook: NewHomeTakeLook;
}

type BonusQuery = Partial<HadApplyQuery>;

/** Commission statements and the take-look bonus. */
export const newHomeMoneyArea: Area = ({ get, post, world }) => {
  const statementOf = (settlementId: string | undefined, { user }: Pick<Call, 'user'>) =>
    statementsFor(world, user).find(({ id }) => id === settlementId) ?? fail('对账单不存在');

  post<Partial<SettlementQuery>>(DEFAULT_API.POST_SHOPSETTLEMENT_LIST, (call) => {
    const { settlementNo = '', startSellTime, endSellTime, auditStatus } = call.body;
    // An empty number or status leaves that filter open. The dates apply to the sales behind the
    // lines: one sale in the range keeps the whole statement, and a statement without lines is
    // dropped even when no dates are given.
    const found = statementsFor(world, call.user)
      .filter(({ no, status }) => no.includes(settlementNo.trim()) && (!auditStatus || status === auditStatus))
      .filter((statement) => linesOf(statement).some(({ sale }) => isBetween(sale.at, startSellTime, endSellTime)));
    return pageOf(found, call.body, settlementRow);
  });
  get(DEFAULT_API.GET_SHOPSETTLEMENT_DETAIL, (call) => settlementDetail(statementOf(call.query.settlementId, call)));
  post<{ settlementId?: string; confirmStatus?: number }>(DEFAULT_API.POST_SHOPSETTLEMENT_UPDATE, (call) => {
    const statement = statementOf(call.body.settlementId, call);
    if (call.body.confirmStatus !== 13) fail('对账单状态有误');
    // Only a statement at 11 can move to 13, so one that already stands at 13 fails here.
    if (statement.status !== 11) fail('该对账单已确认过');
    statement.status = 13;
  });

  /** The agent's own take-looks. */
  function partsOf({ user, region }: Pick<Call, 'user' | 'region'>): Part[] {
    need(user, 'homeModulesfunctionButtonTakeLookBonus');
    return world.newHomeOrders
      .filter(({ agent, project }) => agent.id === user.id && project.area.region === region)
      .flatMap((order) => order.takeLooks.map((takeLook) => ({ order, takeLook })));
  }
  const isWanted = ({ order, takeLook }: Part, { newHouseName, takeLookTimeStart, takeLookTimeEnd }: BonusQuery) =>
    order.project.name.includes(newHouseName?.trim() ?? '') &&
    isBetween(takeLook.at, takeLookTimeStart, takeLookTimeEnd);
  // Filtering keeps the order of the parts, so callers sort them before passing them in.
  const bonusPage = (parts: Part[], { body }: Call<BonusQuery>) => {
    return pageOf(
      parts.filter((part) => isWanted(part, body)),
      body,
      ({ order, takeLook }) => bonusRow(order, takeLook, world),
    );
  };

  post<BonusQuery>(DEFAULT_API.POST_CEN_APPLY_PROJECT_LIST, (call) =>
    bonusPage(
      partsOf(call)
        .filter(({ order, takeLook }) => {
          // Without an offer the default -Infinity fails the comparison below and the take-look is
          // left out. An offer that has run out stays listed up to and including DAYS_TO_REGRET
          // days, with isApply false in its row.
          const { daysLeft = -Infinity } = bonusOf(order, takeLook, world) ?? {};
          return !takeLook.bonus && daysLeft >= -DAYS_TO_REGRET;
        })
        .sort((one, other) => other.takeLook.at - one.takeLook.at),
      call,
    ),
  );
  post<BonusQuery>(DEFAULT_API.POST_HAD_APPLY_PROJECT_LIST, (call) =>
    bonusPage(
      partsOf(call)
        .filter(({ takeLook: { bonus } }) => bonus && (!call.body.isStatus || bonus.status === call.body.isStatus))
        .sort((one, other) => Number(other.takeLook.bonus?.at) - Number(one.takeLook.bonus?.at)),
      call,
    ),
  );

  const ownPart = (id: unknown, call: Pick<Call, 'user' | 'region'>) =>
    partsOf(call).find(({ takeLook }) => takeLook.id === String(id)) ?? fail('带看单不存在');

  post<ProjectApplyDTO[]>(DEFAULT_API.POST_APPLY_TAKE_LOOK_BONUS, (call) => {
    const entries = Array.isArray(call.body) ? call.body : [];
    // An id named twice is claimed once. A null entry puts undefined in the set, which passes the
    // size check and is then looked up as the text 'undefined'.
    const ids = new Set(entries.map((entry) => entry?.takeLookId));
    if (!ids.size) fail('请选择带看');
    // The ids are all resolved before claimBonuses is called, so one that isn't found stops the
    // request before anything is claimed.
    claimBonuses(
      [...ids].map((id) => ownPart(id, call)),
      world,
    );
  });
  get(DEFAULT_API.POST_TAKE_LOOK_PROJECT_DETAIL, (call) => {
    const { order, takeLook } = ownPart(call.id, call);
    return takeLook.bonus ? bonusDetail(order, takeLook, takeLook.bonus, call) : fail('该带看还没有申请带看奖');
  });
};
