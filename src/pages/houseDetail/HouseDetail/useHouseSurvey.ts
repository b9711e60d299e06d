/*
 * Builds the entries for booking a photographer and for opening the order, and puts the upload
 * entries behind them. The booking state waits for the house's record and is loaded again whenever
 * surveys or the house change.
 */
import CalendarPlus from 'lucide-react-native/icons/calendar-plus';
import Camera from 'lucide-react-native/icons/camera';
import { useEvent } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { NavigationService } from '@/core/NavigationService';
import { type HouseSurveyState, surveyApi } from '@/services/surveyService';
import type { MoreEntry } from '../parts/HouseMoreModal';
import type { House } from './useHouse';
import { useSurveyUploads } from './useSurveyUploads';

/** Photographers are booked from here for houses for sale alone. */
const NO_SURVEY: HouseSurveyState = {
  isSurveyBooker: false,
  isSurveyUser: false,
  isSurveyOld: false,
  saleStatus: 0,
};

/** Books a photographer for the house, opens the order that he has, or puts own photos on record. */
export function useHouseSurvey(house: House): MoreEntry[] {
  const { id, codes, record, user } = house;
  // A house for rent asks nothing of the platform and gets NO_SURVEY, as does an empty reply; the
  // default covers the time before there is data. In all these cases both entries are disabled.
  const { data: survey = NO_SURVEY, reload } = useLoad(
    async () => (codes.isForSale && (await surveyApi.surveyStatusByHouseId(id))) || NO_SURVEY,
    [],
    { isWaiting: !record },
  );
  useEvent('refreshSurveyList', reload);
  useEvent('refreshWeihuDetail', reload);
  const uploads = useSurveyUploads(house);

  const { address = '', buildNum = '', cell = '', doorplate } = record ?? {};
  // Address A路, building 3栋, cell 2单元 and doorplate 501 give "A路 3栋2单元501室"; without a doorplate
  // the 室 goes, too.
  const houseAddress = `${address} ${buildNum}${cell}${doorplate ? `${doorplate}室` : ''}`;
  const { isSurveyBooker, surveyClaimId } = survey;
  return [
    {
      name: '预约实勘',
      icon: CalendarPlus,
      tone: 'violet',
      isDisabled: !isSurveyBooker,
      onPress: () => NavigationService.goPage({ id, houseType: 0, houseAddress }, 'SurveyAdd'),
    },
    {
      name: '实勘订单',
      icon: Camera,
      tone: 'sky',
      isDisabled: !surveyClaimId,
      onPress: () => surveyClaimId && NavigationService.goPage({ id: surveyClaimId, role: user.role }, 'SurveyDetail'),
    },
    ...uploads,
  ];
}
