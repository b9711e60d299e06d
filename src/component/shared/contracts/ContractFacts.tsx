import Phone from 'lucide-react-native/icons/phone';
import { StyleSheet } from 'react-native';
import { Cell } from '@/component/PQComponent/Cell';
import { takesPayments } from '@/core/feeRules';
import { setSpText } from '@/core/metrics';
import type { ContractDetailRecord } from '@/services/contractRecords';
import type { UserCardInfo } from '@/services/personalCenterService';
import { callNumber } from '../contact/callNumber';
import { ContractCard } from './ContractCard';

interface Props {
  contract: ContractDetailRecord;
  isRental: boolean;
  /** Its agent, once he is known. */
  creator?: UserCardInfo;
  /** What has come of the agency fee, in 元, where the page tells what is still due. */
  received?: number;
}

const NO_DATA = '暂无数据';

/** The fee, and what of it is still due while the contract takes payments. */
function feeText({ contractStatus, revenue }: ContractDetailRecord, received?: number) {
  if (revenue === undefined) return undefined;
  if (received === undefined || !takesPayments(contractStatus, received)) return `${revenue}元`;
  const rest = Number((revenue - received).toFixed(2));
  return `${revenue}元（${rest > 0 ? `待收${rest}元` : '已收齐'}）`;
}

/** What was agreed, about which house, with whom. */
export function ContractFacts({ contract, isRental, creator, received }: Props) {
  const { contractNo, saler, buyer, salePrice, estateName, propertyAddress, refId } = contract;
  const facts: [string, string | undefined][] = [
    ['代理费：', feeText(contract, received)],
    ['房源编号：', contract.houseNo],
    ['客源编号：', contract.customerNo],
    ['签约时间：', contract.signTime],
  ];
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
        <Cell key={title} title={title} titleStyle={styles.label} content={value || NO_DATA} />
      ))}
      <Cell
        title="经纪人："
        titleStyle={styles.label}
        content={[creator?.userName, creator?.phone].filter(Boolean).join(' ') || NO_DATA}
        icon={Phone}
        iconLabel="拨打经纪人电话"
        onIconPress={() => callNumber(creator?.phone, { confirmText: '确认' })}
      />
    </ContractCard>
  );
}

/** As wide as the card's other labels, which have five characters. */
const styles = StyleSheet.create({ label: { minWidth: 5 * setSpText(28) } });
