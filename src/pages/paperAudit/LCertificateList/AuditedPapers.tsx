/*
 * Lists the audited papers of one tab, ten to a page, under the filter it is given. A tap opens
 * the paper's detail page and a swipe on a waiting row offers its rejection. Both pass on what the
 * next page needs in the params, and the list renews itself when a rejection is announced by
 * event.
 */
import { PagedList } from '@/component/shared/lists/PagedList';
import { DELETE_COLOR, SwipeRow } from '@/component/shared/lists/SwipeRow';
import { useOpenRow } from '@/component/shared/lists/useOpenRow';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { certificateTypeEnum, nameOf } from '@/core/entrustDictionaries';
import { useEvent } from '@/core/events';
import { NavigationService } from '@/core/NavigationService';
import { isCode } from '@/core/utils/isCode';
import {
  type CertificateAuditQuery,
  type CertificateAuditRow,
  certificateAuditApi,
} from '@/services/certificateAuditService';
import { auditStatus, REJECTED } from '../parts/auditStatus';
import { AUDIT_ROW, PaperAuditRow } from '../parts/PaperAuditRow';

export type AuditFilter = Pick<CertificateAuditQuery, 'examinationStatus' | 'examinationResult'>;

/**
 * Serves both as the filter's status and as a row's.
 */
const WAITING = 0;
/**
 * Certificate types, both read by the same reader on the detail page.
 */
const [SIGNED_ONLINE, WRITTEN] = [7, 3];

/** One tab of the audits. A waiting paper, swiped open, can be rejected. */
export function AuditedPapers({ filter }: { filter: AuditFilter }) {
  // Shared by all rows, so that a tap can first be claimed by the swiping before it opens a paper.
  const openRow = useOpenRow();
  // The filter is compared as a dependency, so the caller should hand over a lasting object; a new
  // one on every render would start the list again.
  const list = usePagedList(
    (page) => certificateAuditApi.certificateExamination({ ...filter, page, size: 10 }),
    [filter],
  );
  // LCertificateReject emits this after a rejection, so the row leaves the waiting tab.
  useEvent('NotificationList', list.renew);

  const open = (row: CertificateAuditRow) => {
    const { approvalId, businessType, houseId } = row;
    // Looks at the tab's filter, not at the row. On the waiting tab a type 7 is opened as 3; on
    // the tab without a filter it stays 7.
    const isRenamed = filter.examinationStatus === WAITING && Number(row.certificateType) === SIGNED_ONLINE;
    const certificateType = isRenamed ? WRITTEN : row.certificateType;
    // The detail page finds its badge by this very text, so it must be one of the texts in
    // auditStatus; a row without a known state sends an empty one.
    const Status = auditStatus(row)?.text ?? '';
    NavigationService.goPage({ approvalId, certificateType, businessType, Status, houseId }, 'LCertificateDetail');
  };
  const reject = ({ approvalId, certificateType, businessType, houseId }: CertificateAuditRow) =>
    NavigationService.goPage({ approvalId, certificateType, businessType, houseId }, 'LCertificateReject');

  return (
    <PagedList
      list={list}
      skeleton="smallList"
      rowHeight={() => AUDIT_ROW}
      onEndReachedThreshold={0.2}
      showsVerticalScrollIndicator={false}
      renderItem={(row) => {
        const state = auditStatus(row);
        // Rows that are no longer waiting get an empty list of actions.
        return (
          <SwipeRow
            openRow={openRow}
            actions={
              isCode(row.examinationStatus, WAITING)
                ? [{ text: '驳回', color: DELETE_COLOR, onPress: () => reject(row) }]
                : []
            }
          >
            <PaperAuditRow
              photo={row.houseImgId}
              name={row.houseName}
              rooms={`${row.rooms ?? ''}室${row.parlor ?? ''}厅${row.bathroom ?? ''}卫${row.kitchen ?? ''}厨`}
              area={row.houseArea ? `${row.houseArea}m²` : ''}
              price={String(row.housePrice ?? '')}
              priceUnit={isCode(row.businessType, 0) ? '万' : '元'}
              time={row.submitTime}
              paper={nameOf(certificateTypeEnum, row.certificateType)}
              state={state}
              isStruck={state?.text === REJECTED}
              onPress={() => openRow.takesTap() || open(row)}
            />
          </SwipeRow>
        );
      }}
    />
  );
}
