import { isCode } from '@/core/utils/isCode';
import type { WrittenEntrustPaper } from '@/services/paperReviewRecords';
import { SignedFile } from './SignedFile';

/** How records call an agreement that is a file. */
export const SIGNED_FILE = 7;

/** The file of an agreement that was signed online; one on paper has photos. */
export const signedFileOf = ({ certificateType, houseDetail, perSignStatus, delegatePdfUrl }: WrittenEntrustPaper) =>
  isCode(certificateType, SIGNED_FILE) ? (
    <SignedFile
      houseId={houseDetail?.houseId}
      isSale={isCode(houseDetail?.houseType, 1)}
      perSignStatus={perSignStatus}
      delegatePdfUrl={delegatePdfUrl}
    />
  ) : undefined;
