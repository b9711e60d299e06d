import type { OperationSigningDetail, SigningVoucher } from '@/services/operationsRecords';

type Room = Pick<OperationSigningDetail, 'block' | 'blockCell' | 'floor' | 'roomNumber'>;

/** As "3幢-2单元-15层-1502"; what is unknown reads "--". */
export function roomOf({ block, blockCell, floor, roomNumber }: Room) {
  const part = (value: string | undefined, unit: string) => (value ? value + unit : '--');
  return part(block, '幢-') + part(blockCell, '单元-') + part(floor, '层-') + part(roomNumber, '');
}

/** Something is known of the signing, be it only what it earned. */
export const hasVoucher = (voucher?: SigningVoucher, commission?: number) =>
  Boolean(voucher?.contractNo || voucher?.signTime || voucher?.fileList || commission);
