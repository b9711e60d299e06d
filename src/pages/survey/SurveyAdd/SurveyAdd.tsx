/*
 * Serves two tasks with one form: booking a photographer for a house, and moving an order to
 * another time. `isFirstTime` decides which. For a booking the photographer comes first, because
 * the slots are loaded for him; for a move they are loaded by `surveyClaimId`, and type,
 * photographer and note are left out. Both tasks end in `send`, which closes the screen once the
 * request has succeeded.
 */
import Phone from 'lucide-react-native/icons/phone';
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { Toast } from '@/component/PQComponent';
import { TextArea } from '@/component/PQComponent/TextArea';
import { callNumber } from '@/component/shared/contact/callNumber';
import { FormAnswerRow } from '@/component/shared/forms/FormAnswerRow';
import { FormCard } from '@/component/shared/forms/FormCard';
import { FormSelectRow } from '@/component/shared/forms/FormSelectRow';
import { Loading } from '@/component/shared/overlays/Loading';
import { usePageQuestion } from '@/component/shared/overlays/usePageQuestion';
import { LoadFailed } from '@/component/shared/page/LoadFailed';
import { Page } from '@/component/shared/page/Page';
import { events } from '@/core/events';
import { useBusy } from '@/core/hooks/useBusy';
import { useScreen } from '@/core/hooks/useScreen';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { surveyApi } from '@/services/surveyService';
import { hoursText } from '../parts/OrderCard';
import { SlotList } from './SlotList';
import { photographerText, usePhotographer } from './usePhotographer';
import { useSlots } from './useSlots';

interface Params {
  /** The house. */
  id: string;
  /** 0 for sale, 1 for rent */
  houseType?: 0 | 1;
  houseAddress?: string | null;
  /** Changes the time of this order instead of booking one. */
  isFirstTime?: boolean;
  surveyClaimId?: string;
}

/** In the order of the choice, which begins with the tour. */
const types = [
  { text: 'VR实勘', surveyType: 1 },
  { text: '普通实勘', surveyType: 0 },
] as const;

/** Books a photographer for a house, or moves an order that is booked. */
export default function SurveyAdd({ params }: ScreenProps<Params>) {
  const { id: houseId, houseType, houseAddress, isFirstTime = false, surveyClaimId = '' } = params;
  const { closeScreen } = useScreen();
  const [, run] = useBusy();
  const ask = usePageQuestion();
  // An index into `types`, not the `surveyType` that is sent: index 0 stands for 1, and index 1
  // for 0.
  const [type, setType] = useState(0);
  const [orderNote, setOrderNote] = useState('');
  // When an order is moved nobody is loaded or chosen, so `photographer` stays undefined.
  const { photographer, choosePhotographer } = usePhotographer({ houseId, houseType, isSettled: isFirstTime });
  // The order's id goes along only for a move; for a booking undefined makes the hook wait for a
  // photographer.
  const { slots, day, setDay, chosen, isUnchanged, choose } = useSlots(
    photographer,
    isFirstTime ? surveyClaimId : undefined,
  );

  /** The client tells of failures; every choice stays. */
  const send = async <T,>(request: () => Promise<T>, done: (reply: T) => void) => {
    Loading.show();
    try {
      const reply = await request();
      Loading.hidden();
      // Runs before the screen closes, and only after a reply, so the lists are not told to
      // refresh for a request that failed.
      done(reply);
      closeScreen();
    } catch {
      Loading.hidden();
    }
  };

  // Checks in the order in which the form is filled: without a photographer there are no slots to
  // choose from.
  const book = () => {
    if (!photographer) return Toast.show('请选择摄影师');
    if (!chosen) return Toast.show('请选择预约时间段');
    // The defaults stand in for undefined fields only; a null would be sent as it is.
    const { surveyUserId, companyId = '', brandId = '', functionType = '' } = photographer;
    const { orderTimeStart, orderTimeEnd } = chosen;
    const { surveyType } = types[type];
    const time = { orderTimeStart, orderTimeEnd };
    // The photographer's `brandId` goes out under another name, `shooterBrandId`.
    const shooter = { surveyUserId, companyId, shooterBrandId: brandId, functionType };
    return send(
      () => surveyApi.surveyAddClaim({ houseId, ...time, orderNote, surveyType, ...shooter }),
      (message) => {
        Toast.show(message || '预约成功');
        events.emit('refreshSurveyList');
      },
    );
  };

  // Asks before it sends, and the request starts only from `onConfirm`.
  const move = () => {
    // `chosen` alone is not enough here, since it falls back on the time the order already has.
    // Picking that same time again counts as unchanged too.
    if (!chosen || isUnchanged) return Toast.show('请选择预约时间段');
    const { orderTimeStart, orderTimeEnd } = chosen;
    // Start times begin with the date as YYYY-MM-DD, so characters 5 to 9 are MM-DD.
    ask({
      content: `预约时间只能修改一次，确认改为${orderTimeStart.slice(5, 10)} ${hoursText(chosen)}吗？`,
      onConfirm: () =>
        run(() =>
          send(
            () => surveyApi.surveyChange({ surveyClaimId, orderTimeStart, orderTimeEnd }),
            () => {
              Toast.show('修改成功');
              events.emit('refreshSurveyList');
              // A move can change an order whose detail page is open, so that page is told as well
              // as the list.
              events.emit('refreshSurveyDetail');
            },
          ),
        ),
    });
  };

  // The slots appear at once for a move, but for a booking only after a photographer is chosen.
  // While they load, the card has just its title.
  return (
    <Page
      title={isFirstTime ? '修改时间' : '预约实勘'}
      scroll
      mainButton={isFirstTime ? { text: '确认修改', onPress: move } : { text: '立即预约', onPress: book }}
    >
      <FormCard title="房源地址">
        <Text style={styles.address}>{houseAddress || '-'}</Text>
      </FormCard>
      {!isFirstTime && (
        <FormCard>
          <FormAnswerRow
            title="实勘类型"
            required
            answers={types.map(({ text }) => text)}
            chosen={type}
            onChoose={setType}
          />
          <FormSelectRow
            Title="摄影师"
            Require
            placeholder="请选择摄影师"
            defultValue={photographer && photographerText(photographer)}
            Click={choosePhotographer}
            showRightIcon
            {...(photographer?.userPhone && {
              icon: Phone,
              ClickRightButton: () => callNumber(photographer.userPhone, { needsDialler: true }),
            })}
          />
        </FormCard>
      )}
      {(isFirstTime || photographer) && (
        <FormCard title="预约时间">
          {slots.status === 'ready' ? (
            <SlotList slots={slots.data ?? {}} day={day} onDay={setDay} chosen={chosen} onChoose={choose} />
          ) : (
            slots.status === 'failed' && <LoadFailed onRetry={slots.reload} />
          )}
        </FormCard>
      )}
      {!isFirstTime && (
        <FormCard title="备注">
          <TextArea
            value={orderNote}
            onChangeText={setOrderNote}
            placeholder="钥匙、门禁等需要摄影师知道的信息"
            border={false}
          />
        </FormCard>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  address: {
    paddingTop: scaleSize(8),
    paddingBottom: scaleSize(24),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: scaleSize(42),
    color: TEXT_COLOR.T_666,
  },
});
