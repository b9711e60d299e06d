import { LoadedPage } from '@/component/shared/page/LoadedPage';
import type { ScreenProps } from '@/core/routes';
import { useSigningRules } from './useSigningRules';
import { type SignedHouse, VerifyForm } from './VerifyForm';

/** Begins a rental contract, in the way of the user's city. */
export default function RentOnlineSignContractVerify({ params }: ScreenProps<SignedHouse>) {
  const rules = useSigningRules();
  return (
    <LoadedPage title="创建合同" load={rules} skeleton="singleLine">
      {(known) => <VerifyForm house={params} rules={known} />}
    </LoadedPage>
  );
}
