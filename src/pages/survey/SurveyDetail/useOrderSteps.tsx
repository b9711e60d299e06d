/*
 * Builds the handlers behind an order's buttons, together with the status and the busy flag that
 * the page shows. Requests that move the order on go through `send`, which on success shows a
 * toast, emits `refreshSurveyList` and runs the step's own ending. Ending the shoot, making the
 * tour and giving up close the screen, starting stays on it, and cancelling leaves after a pause.
 * `giveUp` and `cancel` ask first, while `move` and `feedback` only navigate.
 */
import { useState } from 'react';
import { Toast } from '@/component/PQComponent';
import { usePageQuestion } from '@/component/shared/overlays/usePageQuestion';
import { AppStorage } from '@/core/AppStorage';
import { events } from '@/core/events';
import { useBusy } from '@/core/hooks/useBusy';
import { useScreen } from '@/core/hooks/useScreen';
import { NavigationService } from '@/core/NavigationService';
import { GIVE_UP, type GiveUpType, SURVEY_STATUS, SURVEY_STEP, type SurveyStep } from '@/core/surveyStatus';
import { isSameId } from '@/core/utils/isSameId';
import { type SurveyClaimDetail, surveyApi } from '@/services/surveyService';
import { GiveUpReasons } from './GiveUpReasons';
import type { OrderAction } from './rules';

const TIME_TO_READ = 2000;

/** What moves an order on. Each step is told to the lists at the moment of its success; the client tells of failures. */
export function useOrderSteps(order: SurveyClaimDetail | undefined, role: string) {
  const { closeScreen, leaveAfter } = useScreen();
  const [isBusy, run] = useBusy();
  const ask = usePageQuestion();
  const [isLeaving, setLeaving] = useState(false);
  /** Begun on this visit: the order that was loaded does not know of it. */
  const [begun, setBegun] = useState<string>();

  const send = (request: () => Promise<unknown>, message: string, done: () => void) =>
    run(async () => {
      try {
        await request();
      } catch {
        // Ends the step before the toast, the event and `done`, so after a failure the screen
        // stays open and the order can be tried again.
        return;
      }
      Toast.show(message);
      events.emit('refreshSurveyList');
      done();
    });

  // Has to stay below the hooks above: React needs them called in the same order on every render,
  // also while the order is still loading.
  if (!order) return undefined;
  const { surveyClaimId, surveyInfoId, houseId, houseAddress, canChangeSurveyClaim } = order;

  const step = (status: SurveyStep, message: string, done = closeScreen) =>
    send(() => surveyApi.surveyChangeClaimDetail({ surveyClaimId, status }), message, done);

  const giveUp = (giveUpType: GiveUpType) =>
    send(
      () => surveyApi.surveyGiveUpOrGiveSK({ surveyClaimId, giveUpType }, role),
      '退单成功',
      () => {
        const applyUserId = AppStorage.get('Id') ?? '';
        const applyUserName = AppStorage.get('Name') ?? '';
        // Sent only once the order has been given up. It is not awaited and its failure is
        // swallowed, so it can neither delay nor prevent the closing of the screen.
        surveyApi.surveyChargebackMarkLog({ applyUserId, applyUserName, houseId, fromType: 1 }).catch(() => undefined);
        closeScreen();
      },
    );

  const steps: Record<OrderAction, () => void> = {
    move: () =>
      NavigationService.goPage(
        { id: surveyInfoId, isFirstTime: canChangeSurveyClaim, surveyClaimId, houseAddress },
        'SurveyAdd',
      ),
    start: () => step(SURVEY_STEP.start, '请开始拍摄', () => setBegun(surveyClaimId)),
    end: () => step(SURVEY_STEP.end, '已结束拍摄'),
    makeVr: () => step(SURVEY_STEP.makeVr, '已生成VR'),
    giveUp() {
      // A plain variable is enough, as it is read only on confirmation and nothing here is drawn
      // from it. Confirming before `onChange` has reported a choice sends `ownerAway`.
      let reason: GiveUpType = GIVE_UP.ownerAway;
      ask({
        contentComponent: (
          <GiveUpReasons
            onChange={(chosen) => {
              reason = chosen;
            }}
          />
        ),
        onConfirm: () => giveUp(reason),
      });
    },
    cancel: () =>
      ask({
        title: '提示',
        content: '确认取消该实勘订单吗？',
        leftText: '再想想',
        onConfirm: () =>
          send(
            () => surveyApi.surveyGiveUpOrGiveSKM(surveyClaimId),
            '退单成功',
            () => {
              // Keeps the buttons off during the pause, when the request itself is already over.
              setLeaving(true);
              leaveAfter(TIME_TO_READ);
            },
          ),
      }),
    feedback: () => NavigationService.goPage({ id: surveyInfoId }, 'SurveyFbAdd'),
  };

  // Counts only for the same order and only while its record still says booked. After a start the
  // status is shooting; once a reload brings any other status, the loaded one is used again.
  const isBegun = isSameId(begun, surveyClaimId) && order.claimStatus === SURVEY_STATUS.booked;
  return { steps, status: isBegun ? SURVEY_STATUS.shooting : order.claimStatus, isOff: isBusy || isLeaving };
}
