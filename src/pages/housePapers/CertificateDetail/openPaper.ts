/*
 * Leads from a row of the papers page to the screen for that paper. The kind of the row picks the
 * screen, and the states of the entrustment and the survey, which the caller has already loaded,
 * decide between viewing and editing. Reporting uses one screen for every kind.
 */
import { CERTIFICATE_KIND } from '@/core/entrustDictionaries';
import { NavigationService } from '@/core/NavigationService';
import type { SurveyInfoState, WrittenEntrustState } from '@/services/entrustRecords';
import { houseKindCodes } from '@/services/houseKindCodes';
import { type HubParams, isOnline, type PaperRow } from './paperRows';

interface Hub {
  params: HubParams;
  delegate: WrittenEntrustState;
  survey?: SurveyInfoState;
}

/**
 * Called without its object from here on, so goPage must not rely on this.
 */
const { goPage } = NavigationService;

/** Opens the form of a paper, or the paper itself. */
export function openPaper({ kind, add }: PaperRow, { params: { id, type, estateId = '' }, delegate, survey }: Hub) {
  const form = { id, type, add };
  switch (kind) {
    case CERTIFICATE_KIND.entrust: {
      if (!isOnline(delegate)) return goPage(form, 'WrittenEntrustEdit');
      const { perSignStatus, delegatePdfUrl } = delegate;
      return goPage({ houseId: id, houseType: type, perSignStatus, delegatePdfUrl }, 'WrittenEntrustPreviewPdf');
    }
    case CERTIFICATE_KIND.key:
      return goPage({ ...form, estateId }, 'KeyEntrustEdit');
    case CERTIFICATE_KIND.vip:
      return goPage({ id, add }, 'VIPEntrustEdit');
    case CERTIFICATE_KIND.deedTax:
      return goPage(form, 'DeedTaxEdit');
    case CERTIFICATE_KIND.certificate:
      return goPage({ id, type }, 'HouseCertificateAndIdentityEdit');
    case CERTIFICATE_KIND.contract:
      return goPage(form, 'HouseContractEdit');
    // Any kind not named above is taken for the survey, so a new kind needs a case of its own.
    default: {
      const detailKind = type === 'preOwned';
      // Only 0 and 1 open the survey for viewing; another status, or no survey at all, leads to
      // its form.
      const isThere = survey?.status === 0 || survey?.status === 1;
      if (isThere) return goPage({ houseId: id, whichPage: 1, detailKind }, 'CertificateSurveyInfoExamine');
      return goPage({ houseId: id, detailKind }, 'CertificateSurveyInfoEdit');
    }
  }
}

/** The screen on which a paper is reported. */
export function reportPaper({ kind }: PaperRow, { id, type }: HubParams) {
  const { businessType } = houseKindCodes(type === 'preOwned');
  goPage({ certificateType: kind, houseId: id, houseType: businessType }, 'CertificateReport');
}
