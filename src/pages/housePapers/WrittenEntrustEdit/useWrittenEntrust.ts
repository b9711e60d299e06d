/*
 * Holds the state behind the mandate form and derives from it what is shown and sent. The loaded
 * house narrows the modes and suggests one; the user's choice goes before that suggestion. Typed
 * entries of the paper and the online agreement are kept apart, so switching the mode loses
 * neither. The agreements are put together anew on each render from the defaults, the house and
 * what was typed.
 */
import { useState } from 'react';
import { useFormLeaving } from '@/component/shared/forms/useFormLeaving';
import { usePhotos } from '@/component/shared/photos/usePhotos';
import { EntrustmentTypeEnum, SIGNED_ONLINE } from '@/core/entrustDictionaries';
import { useLoad } from '@/core/hooks/useLoad';
import { codeOf, codesOf } from '@/core/utils/labels';
import { baseApi } from '@/services/baseService';
import type { OnlineEntrustment, PaperEntrustment } from '@/services/entrustRecords';
import { entrustApi } from '@/services/entrustService';
import { houseKindCodes } from '@/services/houseKindCodes';
import { type DocumentParams, MOST_PHOTOS } from '../parts/useDocument';

export interface WrittenEntrustParams extends DocumentParams {
  /** An agreement that was sent, to be changed. */
  onlineEntrustmentData?: OnlineEntrustment;
  /** 2: it is sent again. */
  onlineEntrustmentOperateType?: number;
}

const FIRST_SENDING = 1;

/** Both agreements of the form; the way of signing decides which one is sent. */
export function useWrittenEntrust(params: WrittenEntrustParams) {
  const { id: houseId = '', type, add = false, onlineEntrustmentData: sent } = params;
  const isSale = type === 'preOwned';
  const houseType = houseKindCodes(isSale).kindNumber;
  /** Until the user chooses, the house says how it is signed; one that was sent stays online. */
  const [chosenMode, setMode] = useState(sent ? SIGNED_ONLINE : undefined);
  const [typedPaper, setPaper] = useState<PaperEntrustment>({});
  // Starts from a copy of the agreement that was sent, so changing it begins with its entries
  // filled in.
  const [typedOnline, setOnline] = useState<Partial<OnlineEntrustment>>({ ...sent });
  const photos = usePhotos({ limit: MOST_PHOTOS, sheet: { tellsLeftOut: true } });

  const house = useLoad(
    async () => {
      const facts = await entrustApi.getWrittenEntrustHouseDetails({ houseId, houseType });
      // Stored photos are put in just when viewing; while adding, the photos are the user's own.
      if (!add) photos.hold(codesOf(facts?.offlineEntrustmentData?.uploadImageIds));
      return facts;
    },
    [],
    { isOnce: true },
  );
  const { data: switches } = useLoad(async () => {
    const key = 'certificate_delegate_type';
    return (await baseApi.getConfigByKeys([key]))[key];
  }, []);
  // Stays false until the switch has loaded, and for anything but true.
  const canChooseType = switches?.available === true;

  const { noChooseReson, delegateType, offlineEntrustmentData: stored } = house.data ?? {};
  // A reason given by the house takes online signing away, except for an agreement that was
  // already sent online.
  const modes = EntrustmentTypeEnum.filter(({ key }) => key !== SIGNED_ONLINE || !noChooseReson || sent);
  // Tries the user's choice, then the house's mode, then the single mode left, and takes the first
  // that is allowed. If the house says online but online was taken away and one mode remains, that
  // one is used; with several left it is undefined.
  const mode = [chosenMode, codeOf(delegateType), modes.length === 1 ? modes[0].key : undefined].find((wanted) =>
    modes.some(({ key }) => key === wanted),
  );

  // The default type 1 stands before the typed entries, so a choice replaces it. When viewing,
  // typed entries play no part.
  const paper: PaperEntrustment = add ? { ...(canChooseType && { type: 1 }), ...typedPaper } : { ...stored };
  // Order matters: a sent agreement's own houseId and houseCode replace those above the spread,
  // while houseType and operateType below it can't be overridden by old values.
  const online: OnlineEntrustment = {
    houseId,
    houseCode: house.data?.houseCode,
    ...typedOnline,
    houseType,
    operateType: params.onlineEntrustmentOperateType ?? FIRST_SENDING,
  };

  // When viewing, the leaving check gets an empty object, as there are no entries to lose.
  return {
    houseId,
    isSale,
    add,
    house,
    modes,
    mode,
    setMode,
    canChooseType,
    paper,
    // Merges into the latest held entries, so two changes in a row don't undo each other.
    changePaper: (entries: PaperEntrustment) => setPaper((held) => ({ ...held, ...entries })),
    online,
    changeOnline: (entries: Partial<OnlineEntrustment>) => setOnline((held) => ({ ...held, ...entries })),
    photos,
    leaving: useFormLeaving(add ? { chosenMode, typedPaper, typedOnline, photos: photos.ids } : {}),
  };
}
