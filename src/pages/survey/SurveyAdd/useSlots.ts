import { useState } from 'react';
import { DateUtils } from '@/core/DateUtils';
import { useLoad } from '@/core/hooks/useLoad';
import { type Photographer, type SurveySlot, type SurveySlots, surveyApi } from '@/services/surveyService';

export type SlotTime = Pick<SurveySlot, 'orderTimeStart' | 'orderTimeEnd'>;

/** The times of the chosen photographer, or of the one whose order is to be moved; that one begins with its own. */
export function useSlots(photographer: Photographer | undefined, movedId: string | undefined) {
  const slots = useLoad<SurveySlots & Partial<SlotTime>>(
    () =>
      movedId ? surveyApi.surveyClaimTime(movedId) : surveyApi.surveyTimeQuantum(photographer?.surveyUserId ?? ''),
    [movedId, photographer],
    { isWaiting: !movedId && !photographer },
  );
  const [picked, setPicked] = useState<SlotTime & { photographer?: Photographer }>();
  const [day, setDay] = useState<number>();

  const { orderTimeStart, orderTimeEnd } = slots.data ?? {};
  const own = orderTimeStart && orderTimeEnd ? { orderTimeStart, orderTimeEnd } : undefined;
  const isTomorrow = own !== undefined && own.orderTimeStart.slice(0, 10) !== DateUtils._format();

  return {
    slots,
    /** 0 today, 1 tomorrow */
    day: day ?? (isTomorrow ? 1 : 0),
    setDay,
    /** Whoever chooses a photographer, be it the same once more, chooses the slot after him. */
    chosen: picked && picked.photographer === photographer ? picked : own,
    /** The order has that time already, and it can be changed only once. */
    isUnchanged: !picked || picked.orderTimeStart === own?.orderTimeStart,
    choose: (slot: SlotTime) => setPicked({ ...slot, photographer }),
  };
}
