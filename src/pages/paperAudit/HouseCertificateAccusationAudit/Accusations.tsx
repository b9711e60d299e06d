/*
 * Loads the accusations of one status in pages of ten and draws each as an audit row that opens
 * its detail screen with the whole record. The list starts over for another status, and the
 * refresh event renews it from outside.
 */
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { useEvent } from '@/core/events';
import { NavigationService } from '@/core/NavigationService';
import { isCode } from '@/core/utils/isCode';
import { accusationAuditApi } from '@/services/accusationAuditService';
import { CertificateStateTab } from '../parts/auditStatus';
import { AUDIT_ROW, PaperAuditRow } from '../parts/PaperAuditRow';

/** As accusations name the papers. */
const paperNames: Record<number, string | undefined> = {
  0: 'VIP委托协议',
  2: '钥匙委托凭证',
  3: '书面委托协议',
  4: '契税票',
  5: '原始购房合同',
  8: '房产证',
};

/** The accusations of one status. */
export function Accusations({ status }: { status: number }) {
  const list = usePagedList(
    (page) => accusationAuditApi.getCertificateAccusationList({ status, page, size: 10 }),
    [status],
  );
  // Every mounted list listens, so one event renews the lists of several statuses.
  useEvent('refreshHouseCertificateAccusationAuditList', list.renew);

  // Missing room counts read as 0, so three rooms and nothing else give 3室0厅0卫0厨, while a missing
  // area or price shows a dash. A houseType of 0 is priced in 万元, others in 元/月. A paper type
  // without a name gives an empty text.
  return (
    <PagedList
      list={list}
      skeleton="smallList"
      rowHeight={() => AUDIT_ROW}
      renderItem={(row) => (
        <PaperAuditRow
          photo={row.imgUrl}
          name={row.estateName}
          rooms={`${row.rooms ?? 0}室${row.parlor ?? 0}厅${row.bathroom ?? 0}卫${row.kitchen ?? 0}厨`}
          area={`${row.area ?? '-'}m²`}
          price={String(row.salePrice ?? '-')}
          priceUnit={isCode(row.houseType, 0) ? '万元' : '元/月'}
          time={row.createTime}
          paper={paperNames[row.certificateType] ?? ''}
          state={CertificateStateTab[row.status]}
          onPress={() => NavigationService.goPage({ certificatDetails: row }, 'HouseCertificateAccusationAuditDetail')}
        />
      )}
    />
  );
}
