import { isSameId } from '@/core/utils/isSameId';
import type { WrittenEntrustPaper } from '@/services/paperReviewRecords';
import { SignedFile } from './SignedFile';

/** How records call an agreement that is a file. */
export const SIGNED_FILE = 7;

/** The file of an agreement that was signed online; one on paper has photos. */
export const signedFileOf = ({ certificateType, houseDetail, perSignStatus, delegatePdfUrl }: WrittenEntrustPaper) =>
  isSameId(certificateType, SIGNED_FILE) ? (
    <SignedFile
      houseId={houseDetail?.houseId}
      isSale={isSameId(houseDetail?.houseType, 1)}
      perSignStatus={perSignStatus}
      delegatePdfUrl={delegatePdfUrl}
    />
  ) : undefined;
