import { useState } from 'react';
import { useFormLeaving } from '@/component/shared/forms/useFormLeaving';
import { useCertificateAndIdentity } from '@/component/shared/papers/useCertificateAndIdentity';
import { usePhotos } from '@/component/shared/photos/usePhotos';
import { useLoad } from '@/core/hooks/useLoad';
import { codeOf } from '@/core/utils/labels';
import type { OnlineEntrustment, PaperEntrustment } from '@/services/entrustRecords';
import { houseVerificationApi, type VerifyWays } from '@/services/houseVerificationService';
import { CertificaterType, PROOF } from '../parts/verificationDictionaries';

export interface ProofParams {
  /** The task. */
  verifyInfoId: string;
  houseId: string;
  /** 0 sale, any other value rent. */
  businessType: number;
  /** Set for a new house, clear for one from stock. */
  reasonsOfProof?: number;
  /** Of the last rejection. */
  remarks?: string;
}

/** The agreement as it was signed on paper. */
export interface PaperAgreement extends Pick<PaperEntrustment, 'no' | 'startTime' | 'endTime'> {
  exchangeMoney?: string;
  remark_note?: string;
}

const switchOf: Record<number, keyof VerifyWays> = {
  [PROOF.voice]: 'phone',
  [PROOF.smsCode]: 'sms',
  [PROOF.entrust]: 'uploadWrittenAuthorization',
  [PROOF.certificate]: 'uploadHouseRoomAndIdentityInfo',
};

/** From stock only these two are offered. */
const stockWays = CertificaterType.filter(({ key }) => key === PROOF.voice || key === PROOF.smsCode);

const PAPER_PHOTOS = 15;

/** One task with all that can be entered to prove it; the chosen way decides what is sent. */
export function useProof(params: ProofParams) {
  const { verifyInfoId, houseId } = params;
  const businessType = Number(params.businessType);
  const isNew = Boolean(codeOf(params.reasonsOfProof));
  const { data: house } = useLoad(() => houseVerificationApi.getHouseInfo(houseId), [houseId]);
  const switches = useLoad(async () => (isNew ? await houseVerificationApi.getVerifyWayData() : undefined), [isNew]);
  const { data: rejections } = useLoad(
    () => houseVerificationApi.voiceCallRejectionReason({ houseVerifyId: verifyInfoId, page: 1, size: 1 }),
    [verifyInfoId],
  );
  const { data: ownerPhone } = useLoad(
    () => houseVerificationApi.postphoneNumber({ houseId, businessType }),
    [houseId, businessType],
    { isOnce: true },
  );
  const { data: privacyNumber } = useLoad(
    () => houseVerificationApi.privacyNumber({ houseVerifyId: verifyInfoId, houseId, businessType }),
    [verifyInfoId, houseId, businessType],
    { isOnce: true },
  );

  const ways = isNew ? CertificaterType.filter(({ key }) => switches.data?.[switchOf[key]]) : stockWays;
  const [chosenWay, setWay] = useState<number>();
  const way = chosenWay ?? ways[0]?.key;

  const [code, setCode] = useState('');
  const [signing, setSigning] = useState<number>();
  const [paper, setPaper] = useState<PaperAgreement>({});
  const photos = usePhotos({
    limit: PAPER_PHOTOS,
    sheet: { asksForBoth: true, tellsLeftOut: true, takesSeveral: true },
  });
  const [typedOnline, setOnline] = useState<Partial<OnlineEntrustment>>({});
  const opening = {
    roomInputVO: { houseId },
    identityInfoInputVO: {
      houseId,
      sellerTypeText: '个人',
      sellerTypeIdentityText: '身份证',
      nationality: '中国大陆',
    },
  };
  const certificate = useCertificateAndIdentity(opening);

  const online: OnlineEntrustment = {
    ...typedOnline,
    houseId,
    houseCode: house?.houseCode,
    houseType: codeOf(house?.houseType) ?? (businessType === 0 ? 1 : 2),
    operateType: 1,
  };

  return {
    ...params,
    businessType,
    isNew,
    house,
    rejection: rejections?.data?.[0],
    ownerPhone,
    privacyNumber,
    ways,
    /** Where it could not be asked which ways are on. */
    loadWays: switches.status === 'failed' ? switches.reload : undefined,
    way,
    /** What is no longer on show is not kept either. */
    chooseWay(key: number) {
      if (key === way) return;
      setWay(key);
      setOnline({});
      certificate.hold(opening);
    },
    code,
    setCode,
    signing,
    chooseSigning(key: number) {
      if (key === signing) return;
      setSigning(key);
      setOnline({});
    },
    paper,
    changePaper: (entries: PaperAgreement) => setPaper((held) => ({ ...held, ...entries })),
    photos,
    online,
    changeOnline: (entries: Partial<OnlineEntrustment>) => setOnline((held) => ({ ...held, ...entries })),
    certificate,
    leaving: useFormLeaving({ code, paper, photos: photos.ids, typedOnline, certificate: certificate.records }),
  };
}

export type ProofForm = ReturnType<typeof useProof>;
