/*
 * Draws a contract as a card, compact or full, and opens its detail page on a press. The contract
 * status drives most of it: it selects the status text, the colour, the stamp and whether the card
 * can be pressed. The layout is left to ContractRowCard, which gets its height in advance, so
 * lines and height have to change together.
 */
import { StyleSheet } from 'react-native';
import { ContractRowCard, contractNumber } from '@/component/shared/contracts/ContractRowCard';
import { ReviewStamp } from '@/component/shared/details/ReviewStamp';
import { CONTRACT_STATUS, type ContractStatus, contractStatusNames } from '@/core/contractStatus';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import type { ContractListRow } from '@/services/contractRecords';

interface Props {
  item: ContractListRow;
  /** 0 a purchase, 1 a rental. */
  dealHouseType: 0 | 1;
  /** 0 the compact card, any other value the full one. */
  type: number;
}

/**
 * Statuses without an entry, such as 3, take the fallback '#3CB298' in the component. The brackets
 * are needed because a negative number cannot be a plain property name.
 */
const colors: Partial<Record<ContractStatus, string>> = {
  1: '#FF6010',
  2: '#337DE0',
  4: '#F5A623',
  5: '#F5A623',
  [-1]: '#CCCCCC',
  99: '#FFCCC7',
  [-2]: '#E64340',
  100: '#CCCCCC',
};

const { drafted, inReview } = CONTRACT_STATUS;

/** What the full card is stamped with. */
const stamps: typeof contractStatusNames = {
  ...contractStatusNames,
  [drafted]: undefined,
  [inReview]: undefined,
  3: '已通过',
  6: '已通过',
  7: '已过户',
};

/** A contract that the customer has signed or is about to. */
export function CustomerDealCard({ item, dealHouseType, type }: Props) {
  const { contractStatus } = item;
  const isRental = dealHouseType === 1;
  const isFull = type !== 0;
  const status = contractStatusNames[contractStatus];
  // The stamp can differ from the status text in the head. Status 7 is stamped 已过户, and its colour
  // is the fallback; a drafted contract or one in review has no stamp at all.
  const stamp = stamps[contractStatus];
  const color = colors[contractStatus] ?? '#3CB298';

  // Not handed to the card while the contract is drafted, so a draft does not react to a press.
  const open = () =>
    NavigationService.goPage(
      {
        id: item.orderContractId,
        HouseId: item.houseId,
        HouseName: item.houseName,
        contractType: isRental ? '租赁' : '二手',
      },
      'CustomerDealDetailTradeRent',
    );

  // The full card is 326 units high against 278, which leaves 48 for the address line that only it
  // shows. FULL_DEAL_CARD is declared further down, which works because it is read when the card
  // renders, after the module has loaded.
  return (
    <ContractRowCard
      height={isFull ? FULL_DEAL_CARD : 278}
      onPress={contractStatus === drafted ? undefined : open}
      title={{ text: item.houseName }}
      status={{ text: status, color }}
      lines={[
        [{ text: contractNumber(item) }],
        ...(isFull ? [[{ text: item.houseAddress }] as [{ text: string }]] : []),
        [
          { text: `${isRental ? '租赁' : '二手买卖'} ￥${item.surplusCommission}`, color: TEXT_COLOR.TEXT_PRICE_COLOR },
          { text: item.createTime },
        ],
      ]}
      agent={{
        photo: item.onePhotoId || item.photoId,
        name: item.createName || item.createBy || '',
        phone: item.phone,
      }}
    >
      {isFull && stamp && <ReviewStamp text={stamp} color={color} style={styles.stamp} />}
    </ContractRowCard>
  );
}

/** Design units. */
const FULL_DEAL_CARD = 326;

/**
 * Positioned absolutely, so the stamp lies over the lines and takes no room from the fixed height.
 */
const styles = StyleSheet.create({ stamp: { position: 'absolute', right: scaleSize(120), top: scaleSize(60) } });
