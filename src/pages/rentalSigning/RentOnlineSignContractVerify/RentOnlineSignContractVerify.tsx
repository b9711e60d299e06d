import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import type { ScreenProps } from '@/core/routes';
import { useSigningRules } from './useSigningRules';
import { type SignedHouse, VerifyForm } from './VerifyForm';

/** Begins a rental contract, in the way of the user's city. */
export default function RentOnlineSignContractVerify({ params }: ScreenProps<SignedHouse>) {
  const rules = useSigningRules();
  if (rules.data) return <VerifyForm house={params} rules={rules.data} />;
  return (
    <Page title="创建合同">
      <LoadedRecord load={rules} skeleton="singleLine">
        {() => null}
      </LoadedRecord>
    </Page>
  );
}
