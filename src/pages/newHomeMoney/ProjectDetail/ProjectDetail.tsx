/*
 * Shows a single bonus claim, loaded by the id of its take-look. The page hands the loading state
 * to `LoadedRecord`, which passes the record on to `BonusDetail`. That draws the status, then a
 * card about the project and the money, then one about the customer and the visit with its photos.
 */
import { StyleSheet, Text, View } from 'react-native';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { InfoRow } from '@/component/shared/details/InfoRow';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { PhotoBlock } from '@/component/shared/photos/PhotoBlock';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { returnTakeLookBonusColor } from '@/core/utils/statusDictionaries';
import { type TakeLookBonusDetail, TakeLookBonusService } from '@/services/takeLookBonusService';
import { CardTitle, cardStyles, StatusCard, SumRow } from '../parts/cards';
import { bonusText, NO_VALUE } from '../parts/moneyFormat';

/** What became of the claim to the bonus of a take-look. */
export default function ProjectDetail({ params: { takeLookId } }: ScreenProps<{ takeLookId: string }>) {
  // The loader closes over the id, so the id is also listed as a dependency; otherwise a changed
  // id could leave the former record on show.
  const load = useLoad(() => TakeLookBonusService.getProjectDetail(takeLookId), [takeLookId]);
  // Scrolling is on only once there is a record, so the skeleton stands still.
  return (
    <Page title="带看奖详情" scroll={load.data !== undefined}>
      <LoadedRecord load={load} skeleton="estateOperationDetail">
        {(detail) => <BonusDetail detail={detail} />}
      </LoadedRecord>
    </Page>
  );
}

/**
 * Relies on a loaded record, so it handles gaps in single fields and not a missing record. The
 * rows use `||`, which turns an empty text into `NO_VALUE` just like an undefined or null one.
 */
function BonusDetail({ detail }: { detail: TakeLookBonusDetail }) {
  // An absent list counts as empty, and the row 带看单 then reads `NO_VALUE`. With photos that row
  // has an empty content, because the pictures follow beneath it in their own block.
  const { urlList: photos = [] } = detail;
  return (
    <>
      <StatusCard>
        <Text style={[styles.status, { color: returnTakeLookBonusColor(detail.status) }]}>{detail.statusDec}</Text>
      </StatusCard>
      <View style={cardStyles.card}>
        <CardTitle text={detail.newHouseName} numberOfLines={2} />
        <DividerLine type={1} style={cardStyles.belowTitle} />
        <InfoRow title={['报备单号']} content={[detail.reportNum || NO_VALUE]} />
        <SumRow title="金额" text={bonusText(detail.lookPrize)} />
        <InfoRow title={['申请时间']} content={[detail.applyTime || NO_VALUE]} />
        <InfoRow title={['打款时间']} content={[detail.paymentTime || NO_VALUE]} />
      </View>
      <View style={cardStyles.card}>
        <CardTitle text="带看信息" />
        <DividerLine type={1} style={cardStyles.belowTitle} />
        <InfoRow title={['客源姓名']} content={[detail.customerName || NO_VALUE]} />
        <InfoRow title={['客源性别']} content={[detail.customerSex || NO_VALUE]} />
        <InfoRow title={['客源电话']} content={[detail.customerPhone || NO_VALUE]} />
        <InfoRow title={['带看时间']} content={[detail.takeLookTime || NO_VALUE]} />
        <InfoRow title={['带看审核时间']} content={[detail.checkTime || NO_VALUE]} />
        <InfoRow title={['带看单']} content={[photos.length ? '' : NO_VALUE]} />
        {photos.length > 0 && (
          <View style={styles.photos}>
            <PhotoBlock photos={photos} />
          </View>
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  status: { textAlign: 'right', fontSize: TEXT_FONTSIZE.TEXT_14_SIZE },
  photos: { marginTop: scaleSize(20), marginHorizontal: scaleSize(24) },
});
