/*
 * Lays out one contract as a card: address and state at the top, then number, kind and approval
 * time, and the fee mark beside the creation time. Texts and colours come from helpers that look
 * at the row, so the component holds no state.
 */
import { ContractRowCard, contractNumber } from '@/component/shared/contracts/ContractRowCard';
import { contractStatusNames } from '@/core/contractStatus';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import { isCode } from '@/core/utils/isCode';
import type { ContractListRow } from '@/services/contractRecords';
import { RowButton } from './RowButton';
import { drafterOf, feeMark, isPast, statusColor } from './rowTexts';

interface Props {
  row: ContractListRow;
  onPress: () => void;
  /**
   * Left out when the row offers no action; the card then gets no button element.
   */
  button?: { text: string; onPress: () => void };
}

/** A contract of the user or his store. */
export function ContractRow({ row, onPress, button }: Props) {
  const { contractStatus, createTime } = row;
  // Used twice: as a text of its own, and for its isStruck, which strikes the creation time out
  // along with it. A past state only pales that time.
  const mark = feeMark(row);
  return (
    <ContractRowCard
      height={CONTRACT_ROW}
      onPress={onPress}
      title={{ text: row.houseAddress }}
      status={{ text: contractStatusNames[contractStatus], color: statusColor(contractStatus) }}
      lines={[
        [{ text: contractNumber(row) }],
        [{ text: isCode(row.businessType, 1) ? '租赁' : '二手买卖' }, { text: row.approvalTime }],
        [
          mark,
          {
            text: createTime,
            color: isPast(contractStatus) ? TEXT_COLOR.T_CCC : TEXT_COLOR.T_999,
            isStruck: mark.isStruck,
          },
        ],
      ]}
      agent={drafterOf(row)}
      button={button && <RowButton {...button} />}
    />
  );
}

/** Design units. */
export const CONTRACT_ROW = 364;
