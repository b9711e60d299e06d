/*
 * Maps a contract record onto the shared contract card and adds rows for the fee, numbers, signing
 * time and agent. The agent comes from a separate load, so his row shows 暂无数据 until it arrives,
 * and his phone icon dials the number from that same load.
 */
import Phone from 'lucide-react-native/icons/phone';
import { Cell } from '@/component/PQComponent/Cell';
import { callNumber } from '@/component/shared/contact/callNumber';
import { ContractCard } from '@/component/shared/contracts/ContractCard';
import type { ContractDetailRecord } from '@/services/contractRecords';
import type { UserCardInfo } from '@/services/personalCenterService';

interface Props {
  contract: ContractDetailRecord;
  isRental: boolean;
  /** Its agent, once he is known. */
  creator?: UserCardInfo;
}

const NO_DATA = '暂无数据';

/** What was agreed, about which house, with whom. */
export function ContractFacts({ contract, isRental, creator }: Props) {
  const { contractNo, saler, buyer, salePrice, estateName, propertyAddress, refId, revenue } = contract;
  // Titles double as keys, so they must differ. An absent or empty value is shown as 暂无数据.
  const facts: [string, string | undefined][] = [
    ['代理费：', `${revenue}元`],
    ['房源编号：', contract.houseNo],
    ['客源编号：', contract.customerNo],
    ['签约时间：', contract.signTime],
  ];
  // The card has its own field names: salePrice goes in as contractRealPrice, propertyAddress as
  // contractAddress, and the type is 2 for a rental, 1 for a sale.
  const card = {
    contractNo,
    contractType: isRental ? 2 : 1,
    saler,
    buyer,
    contractRealPrice: salePrice,
    estateName,
    contractAddress: propertyAddress,
    refId,
  };
  return (
    <ContractCard contract={card}>
      {facts.map(([title, value]) => (
        <Cell key={title} title={title} content={value || NO_DATA} />
      ))}
      <Cell
        title="经纪人："
        content={creator ? `${creator.userName} ${creator.phone}` : NO_DATA}
        icon={Phone}
        onIconPress={() => callNumber(creator?.phone)}
      />
    </ContractCard>
  );
}
