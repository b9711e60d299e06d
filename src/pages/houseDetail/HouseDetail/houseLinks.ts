import type { UploadRules } from '@/component/shared/papers/uploadRules';
import { BURIED_API } from '@/core/BURIED_API';
import { NavigationService } from '@/core/NavigationService';
import { isSameId } from '@/core/utils/isSameId';
import { houseApi } from '@/services/houseService';
import type { House } from './useHouse';

const WINDOW = 7;

/** Who found the house and who looks after it, for screens that ask what the user is to it. */
const personDicOf = ({ record }: House) => ({
  discovererId: record?.discovererId ?? '',
  maintainerId: record?.maintainerId ?? '',
});

/** All notes on the house. */
export function goGenJinPage(house: House, whichPage: number) {
  const { id, codes } = house;
  const action = codes.isForSale ? BURIED_API.PERDETAIL_TXGJ : BURIED_API.RENTDETAIL_TXGJ;
  NavigationService.goPage(
    { id, personDic: personDicOf(house), type: codes.kindWord, whichPage },
    'GenjinDetail',
    action,
  );
}

/** Its maintainer goes on with the house wherever he works today; others learn that they can't before they fill in a form. */
export const changeRefusalOf = ({ record, isMaintainer }: House) => (isMaintainer ? undefined : record?.cityRefusal);

/** What must be known to sell the house, or the form for it of a house to let. */
export async function goWeiHuPage(house: House) {
  const { id, codes, status, isMaintainer, isFree } = house;
  if (codes.isForSale) {
    const relation = { personDic: personDicOf(house), houseResourceStatus: status, isMaintainer, isFree };
    const sale = { id, type: codes.kindWord, cityRefusal: changeRefusalOf(house), ...relation };
    return NavigationService.goPage(sale, 'WeihuDetail', BURIED_API.PERDETAIL_ZDWH);
  }
  const weihuData = await houseApi.getStressMaintainInfo(id, false, true);
  NavigationService.goPage({ id, houseType: false, weihuData }, 'WeihuEdit', BURIED_API.RENTDETAIL_ZDWH);
}

export const uploadRulesOf = ({ record = {}, isMaintainer, user }: House): UploadRules => ({
  createTime: record.createTime ?? '',
  currentTime: record.currentTime ?? '',
  isUploadTag: record.uploadTag,
  isMaintainer,
  isDiscover: isSameId(record.discovererId, user.id),
  limitDay: record.limitDay ?? WINDOW,
  otherDiscoverUploadTag: record.otherDiscoverUploadTag ?? '',
  cityRefusal: record.cityRefusal,
});

/** The house's papers. */
export function goZhengJianPage(house: House) {
  const { id, codes, basis } = house;
  NavigationService.goPage(
    {
      id,
      personDic: personDicOf(house),
      type: codes.kindWord,
      estateId: basis?.estateId ?? '',
      ...uploadRulesOf(house),
    },
    'CertificateDetail',
    codes.isForSale ? BURIED_API.PERDETAIL_SCZJ : BURIED_API.RENTDETAIL_SCZJ,
  );
}

/** How the price has changed, and for its maintainer the way to change it. */
export function goPriceRecords(house: House, changePriceDisable: boolean) {
  const { id, codes, record: { totalPrice = '', rentPrice = '' } = {} } = house;
  NavigationService.goPage(
    { Id: id, personDic: { ...personDicOf(house), totalPrice, rentPrice }, type: codes.kindWord, changePriceDisable },
    'AddAdjustRecord',
  );
}
