/*
 * Answers what is still owed on a sale or rental contract and makes the codes with which its
 * agency fee is paid. Reading needs only access to the contract, whereas making a code also passes
 * `chargedContract`, then the checks of payer, payment type and amount, before `showPaymentCode`
 * changes the world. Amounts are kept in cents and cross the interface in yuan.
 */
import { DEFAULT_API } from '@/core/api';
import { NO_AMOUNT, refusalOfAmount, takesPayments } from '@/core/feeRules';
import { Validators } from '@/core/Validators';
import type { CollectionRequest } from '@/services/collectionService';
import { type Area, type Call, fail } from '../area';
import { textEntered } from '../entered';
import { entryOf } from '../entryOf';
import { fileAt } from '../fileAddress';
import { receivedOf, statusOf, unpaidBy, unpaidOf } from '../world/contracts';
import { showPaymentCode } from '../world/feeCollection';
import { centsOf, yuan } from '../world/money';
import { contractNamed } from './contract';
import { mayCollectFee } from './contractRows';

const payers = { 1: 'customer', 2: 'owner' } as const;

/** What a code can be paid with; everything else is taken at the counter. */
const SCANNED = [1, 2];

/** One whose fee the user may collect. */
function chargedContract(call: Pick<Call, 'world' | 'user'>, id: unknown) {
  // The first check that fails decides the message: access to the contract, then the right to
  // collect, then its state.
  const contract = contractNamed(call, id, 'sale', 'rent');
  if (!mayCollectFee(contract, call)) fail('您没有收取该合同代理费的权限');
  if (!takesPayments(statusOf(contract), receivedOf(contract))) fail('该合同当前状态不能收取代理费');
  return contract;
}

/** The agency fee, collected by payment codes. */
export const agencyFeeArea: Area = ({ get, post, world }) => {
  const readable = (call: Call) => contractNamed(call, call.id, 'sale', 'rent');

  get(DEFAULT_API.GET_CONTRACT_PAY_TYPE_V2_0, (call) => {
    // Called only for its refusals; the answer is the same for any contract the user can open.
    contractNamed(call, call.query.contractId, 'sale', 'rent');
    return SCANNED.map((payType) => ({ payType }));
  });
  get(DEFAULT_API.GET_AGENCYFEE, (call) => yuan(unpaidOf(readable(call))));
  get(DEFAULT_API.GET_PRICE, (call) => ({
    customerNoPayPrice: yuan(unpaidBy(readable(call), 'customer')),
    ownerNoPayPrice: yuan(unpaidBy(readable(call), 'owner')),
  }));

  post<Partial<CollectionRequest>>(DEFAULT_API.POST_CONTRACT, (call) => {
    const { contractId, price, remark, payRole, payType } = call.body;
    const contract = chargedContract(call, contractId);
    const payer = entryOf(payers, payRole) ?? fail('请选择付款方');
    // The comparison is strict, so a `payType` sent as the text "1" is refused.
    const type = SCANNED.find((each) => each === payType) ?? fail('请选择支付方式');
    if (!Validators.NumberRegular(price)) fail(NO_AMOUNT);
    // The limit is what the whole contract still owes, not the share of the chosen payer, so one
    // side can pay for both.
    const refusal = refusalOfAmount(Number(price), {
      isRental: contract.kind === 'rent',
      received: yuan(receivedOf(contract)),
      unpaid: yuan(unpaidOf(contract)),
    });
    if (refusal) fail(refusal);
    const amount = centsOf(price);
    const link = showPaymentCode(world, contract, { amount, payer, type, remark: textEntered(remark) });
    // The code's content is a full address; encoding keeps its slashes and colon from being read
    // as part of the file's path.
    return fileAt(call, encodeURIComponent(`code-${call.origin}${link}`));
  });
};
