/*
 * Carries out the work on a house that may need a question first: taking its key, reading its
 * floor, becoming its maintainer, adding films, declaring it invalid. All of it shares one
 * `question`, so a new `ask` replaces what stood there before, and the page has to render it for
 * anything to be seen. Where the platform has a say beforehand, its answer picks between a
 * question, a toast and another screen.
 */
import { Text } from 'react-native';
import { Toast } from '@/component/PQComponent';
import { filmRefusal, hasRoomForFilm } from '@/component/shared/papers/uploadRules';
import { events } from '@/core/events';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import { videoEditor } from '@/device/videoEditor';
import { entrustApi } from '@/services/entrustService';
import { houseApi } from '@/services/houseService';
import { keyService } from '@/services/keyService';
import { maintainerApi } from '@/services/maintainerService';
import { uploadRulesOf } from './houseLinks';
import { showFloor } from './showFloor';
import type { House } from './useHouse';
import { useQuestion } from './useQuestion';

const IN_A_STORE = 1;

/**
 * errorMsg goes before message. A failure with neither gives undefined, and makeFilm then says
 * nothing.
 */
function reasonOf(failure: unknown) {
  const { errorMsg, message } = (failure ?? {}) as { errorMsg?: string; message?: string };
  return errorMsg ?? message;
}

/** What an agent does for a house beside its price and status: its key, its floor, its maintainer, its films. */
export function useHouseWork(house: House, invalidate: () => Promise<unknown>) {
  const { id, codes, record = {}, reload } = house;
  const { isForSale, businessType } = codes;
  const { ask, question } = useQuestion();

  const sureRequisitionkey = async () => {
    // A refusal is read from errorMsg in the reply: it is shown, and the record stays as it is. A
    // reply without one counts as taken, and the reload brings the new state of the key.
    const { errorMsg } = (await keyService.sureBorrowKey({ keyIdList: [record.keyId ?? ''] })) ?? {};
    Toast.show(errorMsg || '领用成功');
    if (!errorMsg) await reload();
  };
  const requisitionKeyClick = () =>
    ask({
      title: '领用钥匙',
      content:
        record.keyType === IN_A_STORE ? (
          <Text>
            该钥匙存放在
            <Text style={{ color: TEXT_COLOR.THEME }}>{record.keyStoreName}</Text>
            ，是否领用该钥匙？
          </Text>
        ) : (
          '密码钥匙看房联系钥匙人'
        ),
      onConfirm: sureRequisitionkey,
    });

  const confirmApplyAuth = async () => {
    await maintainerApi.postApplyAuth({ houseId: id, applyReason: '' }, isForSale);
    Toast.show('您已成为该房源维护人');
    // useHouse answers this by loading the record again, from which isMaintainer and the disabled
    // entries are worked out anew.
    events.emit('refreshWeihuDetail');
    events.emit('refreshHouseListListen');
  };
  const becomeMainerClick = async () => {
    // When the platform grants it at once, a confirmation is enough; otherwise the user goes to
    // the page for applying.
    const isAtOnce = await maintainerApi.postIsApplyAuto({ houseId: id, type: businessType });
    if (isAtOnce) return ask({ content: '确认成为该房源维护人？', onConfirm: confirmApplyAuth });
    NavigationService.goPage({ houseId: id, houseType: isForSale }, 'ApplyBecomeMian');
  };

  // Asked for at each tap and not taken from the papers that useHouse has loaded, so films added
  // since then count.
  const getFilms = async () => (await entrustApi.getHouseCertificates(id, isForSale)).houseDetailVideoInfoVO;
  /** Three films are enough, those that wait for approval included; whoever wants to make another one is told so. */
  const withRoomForFilm = (go: () => unknown) => async () =>
    hasRoomForFilm(await getFilms()) ? go() : ask({ content: '视频数量已达到上限' });
  /** Said before a film is picked and brought, not after. */
  const uploadFilm = async () => {
    const refusal = filmRefusal(uploadRulesOf(house), await getFilms());
    if (refusal) return ask({ content: refusal });
    NavigationService.goPage({ houseId: id, houseType: codes.kindWord }, 'UploadHousePopularizeVideo');
  };

  const makeFilm = async () => {
    // Failures of the share call and of the editor both end here, so the caller sees no rejection
    // from either.
    try {
      const house = { houseId: id, houseType: businessType };
      const { shareId } = (await houseApi.getHouseToZoziShareId(house, true)) ?? {};
      if (!shareId) return void Toast.show('获取失败');
      await videoEditor.publish({ shareId });
    } catch (failure) {
      const reason = reasonOf(failure);
      if (reason) Toast.show(reason);
    }
  };

  return {
    requisitionKeyClick,
    showFloor: () => showFloor(house, ask),
    becomeMainerClick,
    withRoomForFilm,
    uploadFilm,
    makeFilm,
    // The lists are told and the screen is closed inside `invalidate`, which runs only after the
    // user has confirmed.
    wxfyClick: () => ask({ title: '无效房源', content: '确认将该房源设为无效吗？', onConfirm: invalidate }),
    question,
  };
}
