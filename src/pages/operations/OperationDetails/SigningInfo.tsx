/*
 * Lays out a signing or sale as cards: the property with its amounts, the draft contract, the
 * online registration and the sale papers. `hasVoucher` decides whether a contract card appears,
 * and `Voucher` draws both sorts from the same rows under different names.
 */
import { yuan } from '@/component/shared/newHomes/OrderCard';
import { PaperPictures } from '@/component/shared/newHomes/PaperPictures';
import { RecordCard } from '@/component/shared/newHomes/recordCards';
import type { OperationSigningDetail, SigningVoucher } from '@/services/operationsRecords';
import { LabelValueRow, NO_DATA } from '../parts/LabelValueRow';
import { Amounts } from './recordBlocks';
import { hasVoucher, roomOf } from './signingRules';

/** What was signed: the project, the contract on paper, its registration and the sale. */
export function SigningInfo({ record }: { record: OperationSigningDetail }) {
  const { draftSignDetailVO: draft, netSignDetailVO: net, sellVO, commission } = record;
  // A missing list counts as empty, and the sale card is then left out altogether.
  const sold = sellVO?.fileList ?? [];
  // The commission belongs to the whole record, so it alone brings up both contract cards: with
  // 5000 and no vouchers, each shows that amount and no contract number. Without pictures the
  // draft card has its empty text only if a list came along, even an empty one, while the
  // registration card has it regardless.
  return (
    <>
      <RecordCard title="楼盘信息">
        <LabelValueRow title="楼盘名称" content={record.newHouseName} />
        <LabelValueRow title="房间" content={roomOf(record)} />
        <LabelValueRow title="建筑面积" content={record.area && `${record.area}m²`} />
        <Amounts record={record} />
      </RecordCard>
      {hasVoucher(draft, commission) && (
        <Voucher name="草签" voucher={draft} commission={commission} emptyText={draft?.fileList && NO_DATA} />
      )}
      {hasVoucher(net, commission) && <Voucher name="网签" voucher={net} commission={commission} emptyText={NO_DATA} />}
      {sold.length > 0 && (
        <RecordCard title="成销单">
          <PaperPictures title="成销单" photos={sold} />
        </RecordCard>
      )}
    </>
  );
}

interface VoucherProps {
  name: string;
  voucher?: SigningVoucher;
  commission?: number;
  /** Where there are no pictures. */
  emptyText?: string;
}

/**
 * `voucher` may be undefined here because a commission is enough to show the card, hence the
 * optional access throughout.
 */
const Voucher = ({ name, voucher, commission, emptyText }: VoucherProps) => (
  <RecordCard title={`${name}信息`}>
    <LabelValueRow title="合同号" content={voucher?.contractNo} />
    <LabelValueRow title={`${name}日期`} content={voucher?.signTime} />
    <LabelValueRow title={`${name}金额`} content={yuan(commission)} />
    <PaperPictures title={`${name}凭证`} photos={voucher?.fileList ?? []} emptyText={emptyText} />
  </RecordCard>
);
