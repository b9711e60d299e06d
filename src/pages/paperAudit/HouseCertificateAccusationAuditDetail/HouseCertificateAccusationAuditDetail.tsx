/*
 * Shows one accusation with its house, its reasons and photos, and the accused paper, and lets a
 * waiting one be decided. The accusation arrives whole in the route's params, and only the paper
 * is loaded here. The action bar opens once the status is waiting and the paper's load has ended,
 * well or badly. A pass is confirmed and sent from this page, while a rejection hands the same
 * record on to the page that asks for the reason.
 */
import { StyleSheet, View } from 'react-native';
import { ApprovalActionBar } from '@/component/shared/approval/ApprovalActionBar';
import { LoadedCard } from '@/component/shared/details/LoadedCard';
import { HouseStatusCard } from '@/component/shared/houseCards/HouseStatusCard';
import { Page } from '@/component/shared/page/Page';
import { AccusationCard } from '@/component/shared/papers/AccusationCard';
import { AccusedPaper } from '@/component/shared/papers/AccusedPaper';
import type { PaperWords } from '@/component/shared/papers/accusedRows';
import { getCertificateReportInfo } from '@/component/shared/papers/getCertificateReportInfo';
import { useBusy } from '@/core/hooks/useBusy';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { surroundings } from '@/core/surroundings';
import { isCode } from '@/core/utils/isCode';
import { photoAddress } from '@/core/watermark';
import type { AccusationRecord } from '@/services/accusationAuditService';
import { CertificateStateTab } from '../parts/auditStatus';
import { useAccusationDecision } from '../parts/useAccusationDecision';

/**
 * The paper's loading, the accusation card and the accused paper all take this one set, so a
 * wording changed here changes in all three.
 */
const words: PaperWords = { colon: ':', vip: 'VIP委托协议', photos: '照片协议', none: '' };
/**
 * Must agree with CertificateStateTab, whose entry 0 is the waiting state.
 */
const WAITING = 0;

/** An accusation against a paper of a house, with the paper itself. */
export default function HouseCertificateAccusationAuditDetail({
  params: { certificatDetails },
}: ScreenProps<{ certificatDetails: AccusationRecord }>) {
  // The status is the one the page was opened with; sending a decision does not alter it here.
  const { id, houseId, houseType, certificateType, status, reportReason, createTime } = certificatDetails;
  const paper = useLoad(
    () => getCertificateReportInfo(certificatDetails, words),
    [houseId, houseType, certificateType],
  );
  /** A paper that cannot be read any more must not keep the accusation waiting. */
  const isPaperSettled = paper.data !== undefined || paper.status === 'failed';
  // No way to leave is given, unlike on the rejection page, so what follows a pass is up to
  // useSend.
  const decide = useAccusationDecision();
  // The promise of decide lasts through the reading time, so the bar stays off until then and a
  // second decision cannot be pressed meanwhile.
  const [isBusy, run] = useBusy();

  return (
    <View style={styles.screen}>
      <Page title="证件举报详情" scroll style={styles.page}>
        <HouseStatusCard house={reviewedHouse(certificatDetails)} status={CertificateStateTab[status]} />
        <AccusationCard
          title="审核信息"
          reason={reportReason}
          time={createTime}
          photos={(certificatDetails.attachmentList ?? []).map((photo) => photoAddress(photo, ''))}
          words={words}
        />
        <LoadedCard title="证件信息" load={paper}>
          {(parts) => <AccusedPaper accusation={certificatDetails} parts={parts} words={words} />}
        </LoadedCard>
      </Page>
      <View style={isBusy && styles.off}>
        <ApprovalActionBar
          canExamine={isCode(status, WAITING) && isPaperSettled}
          onPressReject={() => NavigationService.goPage({ certificatDetails }, 'HouseCertificateAccusationReject')}
          onPressPass={() => surroundings.ask('是否确认通过', () => run(() => decide({ houseId, id, status: 1 })))}
        />
      </View>
    </View>
  );
}

/**
 * An empty name or code becomes "-" too, but the counts fall back only on null or undefined, so a
 * true 0 stays: rooms 3, parlor 1, no bathroom and kitchen 0 give [3, 1, "-", 0].
 */
const reviewedHouse = ({ rooms, parlor, bathroom, kitchen, ...house }: AccusationRecord) => ({
  photo: house.imgUrl,
  name: house.estateName || '-',
  code: house.houseCode || '-',
  rooms: [rooms, parlor, bathroom, kitchen].map((count) => count ?? '-'),
  area: house.area ?? '-',
  price: house.salePrice ?? '-',
  priceUnit: isCode(house.houseType, 0) ? '万元' : '元/月',
});

/**
 * Dimming alone would leave the buttons pressable, hence pointerEvents in off.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { gap: scaleSize(16) },
  off: { opacity: 0.5, pointerEvents: 'none' },
});
