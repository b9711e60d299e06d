/*
 * Draws the parts of an order's detail pages: the status line with any rejection, and the cards
 * for the report, the take-look, the subscription and the amounts. `Status` works from the whole
 * loaded order, while the cards take one record each. `Amounts` is shared with the signing card,
 * so a change to it shows for subscriptions and deals alike.
 */
import { StyleSheet, View } from 'react-native';
import { yuan } from '@/component/shared/newHomes/OrderCard';
import { PaperPictures } from '@/component/shared/newHomes/PaperPictures';
import { RecordCard, StatusLine } from '@/component/shared/newHomes/recordCards';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import type {
  OperationReportDetail,
  OperationSubscriptionDetail,
  OperationTakeLookDetail,
} from '@/services/operationsRecords';
import { CallPhoneButton } from '../parts/CallPhoneButton';
import { LabelValueRow, NO_DATA } from '../parts/LabelValueRow';
import { remarksOf, SUBSCRIPTION, statusColorOf } from '../parts/orderKinds';
import type { LoadedOrder } from './loadOrder';

/** How the order stands, and why it was sent back. */
export function Status({ kind, order }: { kind: number; order: LoadedOrder }) {
  const { reportDetail, takeLookDetail, signingDetail, subscriptionDetail } = order;
  // Takes the furthest step, which is the order's own record. A signing is loaded together with
  // its subscription and its report, so turning this sequence round would show the status of an
  // earlier step under the kind of the later one.
  const record = signingDetail ?? subscriptionDetail ?? takeLookDetail ?? reportDetail;
  // Nothing was loaded that could have a status.
  if (!record) return null;
  // The codes differ by kind: a subscription is sent back at 1, the others at 2. So status 2 opens
  // the rejection block for a take-look but not for a subscription.
  const isSentBack = record.status === (kind === SUBSCRIPTION ? 1 : 2);
  return (
    <View>
      <StatusLine
        status={record.statusName || NO_DATA}
        color={statusColorOf(kind, record.status)}
        remarks={remarksOf(record)}
      />
      {isSentBack && (
        <View style={styles.decision}>
          <LabelValueRow title="驳回时间" content={record.checkTime || ' '} />
          <LabelValueRow title="驳回原因" content={record.checkRemark} numberofLine={10} />
        </View>
      )}
    </View>
  );
}

/**
 * The default lets the card appear with its titles when the report could not be loaded. It covers
 * undefined only, not null.
 */
export const ReportInfo = ({ record = {} }: { record?: Partial<OperationReportDetail> }) => (
  <RecordCard title="报备信息">
    <LabelValueRow title="报备单号" content={record.reportNum} />
    <LabelValueRow title="客源姓名" content={record.customName} />
    <LabelValueRow title="楼盘名称" content={record.estateName} />
    <LabelValueRow title="楼盘地址" content={record.estateAddress} numberofLine={2} />
    <LabelValueRow title="报备时间" content={record.createTime} />
    <LabelValueRow title="预计到访时间" content={record.expectArriveTime} />
    <LabelValueRow title="报备保护期" content={record.protectEndTime} />
    <LabelValueRow
      title="报备人"
      content={record.userName}
      rightView={record.userPhone && <CallPhoneButton cellPhone={record.userPhone} />}
    />
    <LabelValueRow title="报备门店" content={record.storeName} />
  </RecordCard>
);

/**
 * Has no default record, so the caller must check that there is one. The blue style and the call
 * button both depend on a phone number being there. An empty picture list brings the empty text, a
 * missing one does not.
 */
export const TakeLookInfo = ({ record }: { record: OperationTakeLookDetail }) => (
  <RecordCard title="带看信息">
    <LabelValueRow title="带看人" content={record.userName} />
    <LabelValueRow
      title="带看人电话"
      content={record.userPhone}
      contentsStyle={record.userPhone && styles.phone}
      rightView={record.userPhone && <CallPhoneButton cellPhone={record.userPhone} />}
    />
    <LabelValueRow title="带看门店" content={record.storeName} />
    <LabelValueRow title="带看保护期" content={record.protectEndTime} />
    <LabelValueRow title="带看时间" content={record.takeLookTime} />
    <PaperPictures title="带看单" photos={record.urlList ?? []} emptyText={record.urlList && NO_DATA} />
  </RecordCard>
);

/**
 * `type` is matched strictly against the attachments' own type, and the order here is the order on
 * the card. An attachment of a type not listed here is not shown.
 */
const papers = [
  { type: 0, title: '认购书' },
  { type: 1, title: '客户证件' },
  { type: 2, title: '交款凭证' },
];

/**
 * May be drawn without a record, since the subscription behind a deal can be missing. Attachments
 * are sorted into the three papers by type: with types 0, 0 and 2 there are two pictures under the
 * first title, the empty text under the second and one picture under the third.
 */
export const SubscriptionInfo = ({ record = {} }: { record?: Partial<OperationSubscriptionDetail> }) => (
  <RecordCard title="认购信息">
    <View style={styles.pair}>
      <LabelValueRow title="楼栋" content={record.block} contain={styles.half} />
      <LabelValueRow title="单元" content={record.blockCell} contain={styles.half} />
    </View>
    <View style={styles.pair}>
      <LabelValueRow title="楼层" content={record.floor} contain={styles.half} />
      <LabelValueRow title="房间号" content={record.roomNumber} contain={styles.half} />
    </View>
    <LabelValueRow title="建筑面积" content={record.buildingArea && `${record.buildingArea}m²`} />
    <Amounts record={record} />
    <LabelValueRow title="认购备注" content={record.remark} numberofLine={10} />
    <LabelValueRow title="认购时间" content={record.subscribeTime} />
    {papers.map(({ type, title }) => (
      <PaperPictures
        key={type}
        title={title}
        photos={(record.attachmentList ?? []).filter((paper) => paper.type === type).map(({ path }) => path)}
        emptyText={NO_DATA}
      />
    ))}
  </RecordCard>
);

/**
 * Asks only for the two amounts, so subscription and signing records both fit, as does a partial
 * one.
 */
export const Amounts = ({ record }: { record: { commission?: number; dealPrize?: number } }) => (
  <>
    <LabelValueRow title="成交佣金" content={yuan(record.commission)} />
    <LabelValueRow title="成交奖" content={yuan(record.dealPrize)} />
  </>
);

/**
 * `half` makes two rows share the width of a `pair` equally.
 */
const styles = StyleSheet.create({
  decision: {
    marginTop: scaleSize(20),
    paddingTop: scaleSize(8),
    paddingBottom: scaleSize(24),
    paddingHorizontal: scaleSize(28),
    borderRadius: scaleSize(20),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  phone: { color: TEXT_COLOR.TEXT_BLUE_VV_COLOR },
  pair: { flexDirection: 'row' },
  half: { flex: 1 },
});
