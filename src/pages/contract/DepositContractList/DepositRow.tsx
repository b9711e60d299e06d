/*
 * Draws one deposit of the list as a card that opens its detail page when pressed.
 */
import { ContractRowCard } from '@/component/shared/contracts/ContractRowCard';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import type { DepositContractRow } from '@/services/depositContractService';
import { depositStatusText } from '../parts/depositStatus';

/** Design units. */
export const DEPOSIT_ROW = 340;

export function DepositRow({ row }: { row: DepositContractRow }) {
  const { advanceContractId, advanceStatus, createTime } = row;
  // Status -1 is struck through and greyed, 99 is only greyed, and others keep the normal look.
  const isInvalid = advanceStatus === -1;
  const isPast = isInvalid || advanceStatus === 99;
  // Spreading false adds nothing, so a current deposit gets no color here. The look is spread last
  // in each text below, which lets the grey replace the red of the amount once the deposit is
  // past.
  const look = { isStruck: isInvalid, ...(isPast && { color: TEXT_COLOR.T_CCC }) };
  return (
    <ContractRowCard
      height={DEPOSIT_ROW}
      onPress={() => NavigationService.goPage({ advanceContractId }, 'DepositContractDetail')}
      title={{ text: row.estateName, ...look }}
      status={depositStatusText(advanceStatus)}
      lines={[
        [
          { text: '定金编号', ...look },
          { text: row.advanceContractNo, ...look },
        ],
        [
          { text: '定金金额', ...look },
          { text: `￥${row.advancePrice ?? 0}`, color: TEXT_COLOR.T_FF3B30, ...look },
        ],
        [{}, { text: createTime, ...look }],
      ]}
      agent={{
        photo: row.agentPhoto,
        name: row.agentName,
        phone: row.agentPhone,
        question: { text: '是否拨打: ' },
      }}
    />
  );
}
