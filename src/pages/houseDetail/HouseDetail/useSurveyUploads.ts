/*
 * Offers the upload and the change of a house's photos, each enabled by the button state that the
 * platform reports. That state waits for the record and is loaded again when the house changes.
 * Both entries open the same page, which gets the title and the limits for the number of photos.
 */
import ImagePlus from 'lucide-react-native/icons/image-plus';
import ImageUp from 'lucide-react-native/icons/image-up';
import { BURIED_API } from '@/core/BURIED_API';
import { useEvent } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { orElse } from '@/core/http/request';
import { NavigationService } from '@/core/NavigationService';
import { houseApi } from '@/services/houseService';
import type { MoreEntry } from '../parts/HouseMoreModal';
import type { House } from './useHouse';

/**
 * State 3 stands in both lists and allows both entries; 1 allows only changing, 2 only uploading,
 * and anything else neither.
 */
const CHANGE = ['1', '3'];
const UPLOAD = ['2', '3'];

/** The ways to a house's photos, as far as the user may change them. */
export function useSurveyUploads({ id, codes: { isForSale }, record }: House): MoreEntry[] {
  const { data, reload } = useLoad(
    async () => {
      // Only houses for sale ask for limits. If that call fails, the entries still work, as
      // spreading undefined adds nothing.
      const [{ button }, limits] = await Promise.all([
        houseApi.getSurveyButtonState(id, isForSale),
        isForSale ? orElse(houseApi.getSurveyTrandButtonState(), undefined) : undefined,
      ]);
      // As text, so that a numeric 3 matches the lists as well.
      return { button: String(button), ...limits };
    },
    [],
    { isWaiting: !record },
  );
  useEvent('refreshWeihuDetail', reload);

  // For rent the rooms make the minimum: 2 rooms, 1 parlour, 1 bathroom and 1 kitchen need 5
  // photos.
  const { roomNum = 0, parlorNum = 0, bathroomNum = 0, kitchenNum = 0, houseTypeImgUrl } = record ?? {};
  const open = (title: '上传实勘' | '修改实勘') => () =>
    NavigationService.goPage(
      {
        houseId: id,
        title,
        houseType: isForSale,
        minSurveyNum: isForSale ? data?.minPicNum : roomNum + parlorNum + bathroomNum + kitchenNum,
        maxSurveyNum: data?.maxPicNum,
        houseTypeImgUrl,
      },
      'UploadSurveyInfo',
      title === '上传实勘' ? (isForSale ? BURIED_API.PERDETAIL_YYSK : BURIED_API.RENTDETAIL_YYSK) : undefined,
    );
  const allows = (buttons: string[]) => buttons.includes(data?.button ?? '');

  return [
    {
      name: '上传实勘',
      icon: ImagePlus,
      tone: 'green',
      isDisabled: !allows(UPLOAD),
      onPress: open('上传实勘'),
    },
    {
      name: '修改实勘',
      icon: ImageUp,
      tone: 'amber',
      isDisabled: !allows(CHANGE),
      onPress: open('修改实勘'),
    },
  ];
}
