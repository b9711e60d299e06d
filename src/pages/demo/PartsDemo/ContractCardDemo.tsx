/*
 * Draws one contract card from fixed sample data, giving it both the contract and its review.
 */
import { ContractCard } from '@/component/shared/contracts/ContractCard';

const contract = {
  contractNo: 'MM2026120417',
  contractType: 1,
  saler: '沈女士',
  buyer: '陆先生',
  contractRealPrice: 3_865_400,
  estateName: '湖滨四季花园',
  contractAddress: '工业园区星湖街218号3幢2单元1201室',
  refId: 101,
};

/**
 * Starts from all the contract's fields, so the two objects agree on number, parties and price.
 */
const review = {
  ...contract,
  examineResult: 1,
  examineCreateBy: '陆远',
  submitterCellPhone: '13800000000',
  signTime: '2026-12-04',
  groupName: '湖东店 一组',
  examiner: '傅明远',
};

export const ContractCardDemo = () => <ContractCard contract={contract} review={review} />;
