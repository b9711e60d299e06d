import { Toast } from '@/component/PQComponent';
import { AppStorage } from '@/core/AppStorage';
import { useEvent } from '@/core/events';
import { type Load, useLoad } from '@/core/hooks/useLoad';
import { orElse } from '@/core/http/request';
import { isSameId } from '@/core/utils/isSameId';
import { entrustApi } from '@/services/entrustService';
import { houseKindCodes } from '@/services/houseKindCodes';
import type { HouseDetailRecord, HouseStatusCode } from '@/services/houseRecords';
import { houseApi } from '@/services/houseService';
import { relationTo } from './rules';

export interface HouseParams {
  id: string | number;
  kind: string;
  /** Of the row that was tapped. */
  tags?: (string | number)[] | null;
  /** False hides everything that can be done here. */
  showButton?: boolean;
  /** 1: from a system message. */
  fromMessage?: number;
  /** From the partner programme, outside the app's own screens. */
  isQy?: unknown;
  isEnterFromIM?: boolean;
  /** 1: from the visitors of the user's web shop. */
  whichPage?: number;
  isOpenShop?: boolean;
}

const FOLLOW_UPS = 2;
const [ON_MARKET, DEALT, SUSPENDED, IN_SIGNING]: HouseStatusCode[] = [0, 1, 2, 3];

/** A house with everything its page shows; each part loads by itself. Nobody counts who looks at one of the data bank. */
export function useHouse({ id, kind, fromMessage, isQy, isEnterFromIM }: HouseParams, isBanked = false) {
  const houseId = String(id);
  const codes = houseKindCodes(kind === 'PreOwnedList');
  const { isForSale } = codes;

  const isGated = Boolean(isEnterFromIM || isQy || fromMessage);
  const statusOf = async () => (await houseApi.getHouseStatus(houseId, isForSale))?.status;
  const gate = useLoad(statusOf, [], { isWaiting: !isGated });
  // Who signs or is paid for a house hears of that in messages, and looks it up from there.
  const shown = fromMessage ? [ON_MARKET, DEALT, IN_SIGNING] : [ON_MARKET];
  const isOpen = gate.data !== undefined && shown.includes(gate.data);
  // A house whose state the platform does not tell is none that can be opened.
  const isHidden = !isOpen && (gate.status === 'ready' || gate.data !== undefined);
  const waiting = { isWaiting: isGated && !isOpen };

  const record = useLoad(
    async (isQuiet) => {
      const found = await houseApi.getHouseDetails(houseId, isForSale);
      if (!isBanked && !isQuiet) houseApi.getHouseDetailsMarkLog(houseId, isForSale);
      if (found) return found;
      if (!isQuiet && !isBanked) Toast.show('获取失败');
      throw new Error(`no house ${houseId}`);
    },
    [],
    waiting,
  );
  const survey = useLoad(async () => (await houseApi.getHouseSurveyImg(houseId, isForSale)) ?? {}, [], waiting);
  const followUps = useLoad(
    async () => (await houseApi.getHouseFollowUps({ houseId, page: 1, size: FOLLOW_UPS }, isForSale))?.data ?? [],
    [],
    waiting,
  );
  const status = useLoad(statusOf, [], waiting);
  const basis = useLoad(() => houseApi.getEstateBasisInfo(houseId, isForSale), [], waiting);

  const roles = useLoad(
    async () => {
      const [people, papers] = await Promise.all([
        houseApi.getHousePersons(houseId, isForSale),
        // Without them only the parts that come with a paper are missing.
        orElse(entrustApi.getHouseCertificates(houseId, isForSale), null),
      ]);
      return people && { people, papers: papers ?? {} };
    },
    [],
    waiting,
  );

  useEvent('refreshWeihuDetail', () => {
    if (isHidden) return;
    for (const part of [record, followUps, survey, roles]) void part.reload();
  });
  useEvent('refreshCertificateDetail', () => void (isHidden || roles.reload()));
  useEvent('refreshWeihuDetailEdit', (changed) => void (isHidden || !isSameId(changed.id, houseId) || record.reload()));
  useEvent('refreshHouseDetail', () => {
    if (isHidden) return;
    for (const part of [record, status]) void part.reload();
  });
  useEvent('changeHouseBelongShop', () => void (isHidden || record.reload()));
  useEvent('refreshSurveyImgDetail', () => {
    if (isHidden) return;
    for (const part of [record, survey]) void part.reload();
  });

  const failedGate: Load<HouseDetailRecord> = { data: undefined, status: 'failed', reload: gate.reload };
  const userId = AppStorage.get('Id') ?? '';
  const role = AppStorage.get('Role') ?? '';
  return {
    id: houseId,
    codes,
    /** The house itself, for the page's frame. */
    load: gate.status === 'failed' ? failedGate : record,
    isHidden,
    record: record.data,
    reload: record.reload,
    survey: survey.data,
    followUps,
    status: status.data,
    /** Sold, let, or in the data bank, where all suspended ones are: nobody works on it any more. */
    isOffMarket: status.data === DEALT || status.data === SUSPENDED,
    basis: basis.data,
    /** For the community's card, which can load it again. */
    estate: basis,
    /** Who plays a part for the house, and the papers that some of the parts come with. */
    roles,
    user: { id: userId, name: AppStorage.get('Name') ?? '', role },
    ...relationTo(record.data, status.data, userId, role, AppStorage.get('Authenticate') ?? {}),
  };
}

export type House = ReturnType<typeof useHouse>;
