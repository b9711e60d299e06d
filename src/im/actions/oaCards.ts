import { actionTypes } from '@/core/actionTypes';
import { FAILED, imService } from '@/services/imService';
import type { AsyncAction } from '@/store/appStore';
import type { ChatItem } from '../chatItem';
import type { ImAction, OaCardStatus } from '../imReducer';
import { OA_CARD_TYPE } from '../messageTypes';

const WAITING = 1;
const WAITING_TEXT = '待审核';

/** The approval cards of the open chat; one whose approval cannot be asked about shows the status it came with. */
export const addOaCards =
  (items: ChatItem[]): AsyncAction<void> =>
  (dispatch, getState) => {
    const { oaNotAuditCard } = getState().im;
    const known = new Set(oaNotAuditCard.map(({ msgId }) => msgId));
    const added = items.flatMap((item) =>
      item.msgType === OA_CARD_TYPE && !known.has(item.msgId) ? { ...item, hasAgainAsk: !item.callbackUrl } : [],
    );
    if (!added.length) return;
    dispatch<ImAction>({
      type: actionTypes.UPDATE_OA_NOT_AUDIT_CARD_MSG,
      oaNotAuditCard: [...oaNotAuditCard, ...added],
    });
  };

const changeCard =
  (msgId: string | undefined, fields: Partial<OaCardStatus>): AsyncAction<void> =>
  (dispatch, getState) =>
    dispatch<ImAction>({
      type: actionTypes.UPDATE_OA_NOT_AUDIT_CARD_MSG,
      oaNotAuditCard: getState().im.oaNotAuditCard.map((card) =>
        card.msgId === msgId ? { ...card, ...fields } : card,
      ),
    });

/** The chat opening whose cards are being asked about; cards that join meanwhile are asked in the same round. */
let asking: number | undefined;

/** Asks for the present status of the cards that may still be waiting, one after another. */
export const refreshOaCardStatus = (): AsyncAction => async (dispatch, getState) => {
  const { opening } = getState().im.sessionInfo;
  if (opening === undefined || asking === opening) return;
  asking = opening;
  for (let index = 0; getState().im.sessionInfo.opening === opening; index += 1) {
    const card = getState().im.oaNotAuditCard.at(index);
    if (!card) break;
    if (card.hasAgainAsk) continue;
    if (card.statusType && card.statusType !== WAITING) {
      dispatch(changeCard(card.msgId, { hasAgainAsk: true }));
      continue;
    }
    try {
      const reply = await imService.getOAMessageStatus({ targetId: card.targetId }, card.callbackUrl);
      // Neither a refusal nor an empty reply names a status.
      const { status = WAITING, statusName = WAITING_TEXT } = reply === FAILED || !reply ? {} : reply;
      dispatch(changeCard(card.msgId, { hasAgainAsk: true, statusType: status, status: statusName }));
    } catch {
      // Asked again with the next page.
    }
  }
  if (asking === opening) asking = undefined;
};
