import { SkeletonScreen } from '@/component/PQComponent/skeleton/SkeletonScreen';
import { LoadFailed } from '@/component/shared/page/LoadFailed';
import { Page } from '@/component/shared/page/Page';
import { useLoad } from '@/core/hooks/useLoad';
import type { ScreenProps } from '@/core/routes';
import { houseApi } from '@/services/houseService';
import { SurveyForm } from './SurveyForm';
import { picturesOf } from './surveyPictures';

export interface SurveyParams {
  houseId: string;
  /** "修改实勘" goes on with the saved photos. */
  title: '上传实勘' | '修改实勘';
  /** The house is for sale. */
  houseType: boolean;
  minSurveyNum?: number;
  /** For houses for sale alone. */
  maxSurveyNum?: number;
  /** The floor plan that shows. */
  houseTypeImgUrl?: string;
  uploadSuccessCallback?: () => void;
}

/** A rental's least number where the network has set none. */
const RENT_LEAST = 8;

const rentLeast = () =>
  houseApi.getSurveyMinSurveyNum().then(
    (reply) => reply?.rentSurveyMinNum ?? RENT_LEAST,
    () => 0,
  );

/** The photos and the floor plan of a house. Without the saved ones it does not open, or saving would lose them. */
export default function UploadSurveyInfo({ params }: ScreenProps<SurveyParams>) {
  const { houseId, title, houseType, minSurveyNum = 0, maxSurveyNum, houseTypeImgUrl = '' } = params;
  const isChange = title === '修改实勘';

  const load = useLoad(
    async () => {
      const [tree, saved, least] = await Promise.all([
        houseApi.getSurveyDescribe(),
        isChange ? houseApi.getHouseSurveyPicList(houseId, houseType, true) : [],
        houseType ? 0 : rentLeast(),
      ]);
      const rooms = tree ?? [];
      const { pictures, plan = houseTypeImgUrl } = picturesOf(saved ?? [], rooms);
      return { tree: rooms, pictures, plan, least: Math.max(minSurveyNum, least) };
    },
    [houseId],
    { isOnce: true },
  );

  if (load.data) {
    return <SurveyForm params={params} isChange={isChange} most={houseType ? maxSurveyNum : 0} {...load.data} />;
  }
  return (
    <Page title={title}>
      {load.status === 'failed' ? <LoadFailed onRetry={load.reload} /> : <SkeletonScreen _Type="companyList" />}
    </Page>
  );
}
