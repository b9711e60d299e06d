/*
 * Prepares one payment towards a contract's agency fee: it loads what is owed and the usable ways
 * to pay, proposes a payer, a way and an amount, and moves on to the code screen. What the user
 * picks or types is kept apart from the loaded values, so a field left alone follows each reload.
 * Submitting loads the amounts afresh and checks the price against them before asking for the
 * payment. The refreshContractEdit event resets payer and amount, and leaving after a code was
 * shown tells the contract list and detail to refresh.
 */
import { useEffect, useRef, useState } from 'react';
import { Toast } from '@/component/PQComponent/Toast';
import { AnswerRow, NoteRow, NumberRow } from '@/component/shared/forms/entryRows';
import { FormCard } from '@/component/shared/forms/FormCard';
import { Page } from '@/component/shared/page/Page';
import { events, useEvent } from '@/core/events';
import { refusalOfAmount } from '@/core/feeRules';
import { useLoad } from '@/core/hooks/useLoad';
import { useScreen } from '@/core/hooks/useScreen';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { collectionApi } from '@/services/collectionService';
import { CUSTOMER, loadFeeAmounts, OWNER, owedBy, payerOf } from '../feeAmounts';
import { usePayTypes } from '../usePayTypes';
import { FeeCard } from './FeeCard';

interface Params {
  contractId: string;
  /** A rental. */
  type: boolean;
  ContractNo?: string;
  HouseAddress?: string;
  HouseId?: string;
}

/**
 * The order matches the labels 客户 and 业主 in the payer row, so index 1 picks OWNER.
 */
const payRoles = [CUSTOMER, OWNER];

/** Who pays how much of a contract's agency fee now, and how. */
export default function ContractAgencyFee({ params }: ScreenProps<Params>) {
  const { contractId, type: isRental, ContractNo, HouseAddress, HouseId } = params;
  const { isOnTop } = useScreen();
  const fee = useLoad(() => loadFeeAmounts(contractId), [contractId]);
  const payTypes = useLoad(() => collectionApi.usablePaymentType(contractId), [contractId]);
  const { getPayType, isNamed } = usePayTypes();

  const [chosenPayer, setChosenPayer] = useState<number>();
  const [chosenType, setChosenType] = useState<number>();
  const [typed, setTyped] = useState<string>();
  const [remark, setRemark] = useState('');
  const usable = payTypes.data?.map(({ payType }) => payType) ?? [];
  const payType = chosenType ?? usable[0] ?? 1;
  const payRole = chosenPayer ?? (fee.data && payerOf(fee.data));
  const owed = fee.data && payRole && owedBy(fee.data, payRole);
  // Typed text wins even when it is empty. Otherwise the payer's debt fills the field: 400.2 gives
  // "400.2", while 0 or an unknown debt leaves it blank.
  const amount = typed ?? (owed ? String(owed) : '');
  const isAllPaid = fee.data?.unpaid === 0;

  const choosePayer = (role?: number) => {
    setChosenPayer(role);
    setTyped(undefined);
  };
  useEvent('refreshContractEdit', () => {
    choosePayer();
    fee.reload();
  });

  // A ref, because the cleanup below is created in the first render and would see a state value as
  // it was then.
  const wasCodeShown = useRef(false);
  useEffect(
    () => () => {
      if (!wasCodeShown.current) return;
      events.emit('RefreshContractList', {});
      events.emit('RefreshContractDetail');
    },
    [],
  );

  const submit = async () => {
    try {
      // a code shown earlier may have been paid meanwhile
      const known = await loadFeeAmounts(contractId);
      const payer = payRole ?? payerOf(known);
      // With nothing typed, the price follows the fresh amounts, not those on screen.
      const price = Number(typed ?? owedBy(known, payer));
      const refusal = refusalOfAmount(price, { isRental, ...known });
      if (refusal) {
        fee.reload();
        return Toast.show(refusal);
      }
      const payment = { contractId, price, remark, payRole: payer, payType };
      await collectionApi.contractList(payment);
      // The user may have left during the request, and navigating now would pull them to the code
      // from elsewhere.
      if (!isOnTop()) return;
      wasCodeShown.current = true;
      // Both date from before this payment, so the code screen can tell its own receipts from
      // earlier ones.
      const [rentel, restPrice] = [known.received, known.unpaid];
      NavigationService.goPage(
        { ...payment, rentel, restPrice, type: isRental, ContractNo, HouseAddress, HouseId },
        'ContractPayment',
      );
    } catch {
      // the user has read why, and can try again
    }
  };

  return (
    <Page
      title="收代理费"
      scroll
      mainButton={{ text: isAllPaid ? '代理费已收齐' : '生成收款码', disabled: isAllPaid, onPress: submit }}
    >
      <FeeCard load={fee} contractNo={ContractNo} address={HouseAddress} />
      <FormCard>
        <AnswerRow
          title="付款方"
          data={['客户', '业主']}
          value={payRoles.indexOf(payRole ?? CUSTOMER)}
          onChange={(index) => choosePayer(payRoles[index])}
        />
        {isNamed(payType) && (
          <AnswerRow
            title="支付方式"
            data={usable.map(getPayType)}
            value={usable.indexOf(payType)}
            onChange={(index) => setChosenType(usable[index])}
          />
        )}
        <NumberRow title="本次收款" placeholder="请输入金额" rightText="元" value={amount} onChangeText={setTyped} />
        <NoteRow value={remark} onChangeText={setRemark} />
      </FormCard>
    </Page>
  );
}
