import { AuditRow } from '@/component/shared/houseCards/AuditRow';
import { Facts } from '@/component/shared/houseCards/cardParts';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { SurveyAuditRow } from '@/services/surveyExamineService';
import { uploadStates } from '../parts/auditStates';
import { UploadPicture } from '../parts/UploadPicture';
import { areaText, priceUnit, roomsText } from '../parts/uploadTexts';

/** Layout units. */
export const UPLOAD_ROW = scaleSize(282);

/** The photos of one house in the list of their audits. */
export const UploadCard = ({ row }: { row: SurveyAuditRow }) => (
  <AuditRow
    height={UPLOAD_ROW}
    picture={<UploadPicture upload={row} size={scaleSize(210)} subject="实勘图" />}
    name={row.estateName}
    price={String(row.salePrice ?? '')}
    priceUnit={priceUnit(row)}
    time={row.createTime}
    state={uploadStates[row.status]}
    onPress={() => NavigationService.goPage({ surveyId: row.surveyId, houseType: row.type }, 'SurveyExamineDetail')}
  >
    <Facts facts={[roomsText(row), areaText(row)]} />
  </AuditRow>
);
