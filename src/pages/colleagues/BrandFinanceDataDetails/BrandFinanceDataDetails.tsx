/*
 * Shows one contract and how its money is spread over the stores. The head is filled at once from
 * the record in the route params, while Stores loads the rest by contract id. So the facts of the
 * contract are there before, and even without, an answer from the service.
 */
import { StyleSheet, View } from 'react-native';
import { FactRow } from '@/component/shared/details/FactRow';
import { LoadedPart } from '@/component/shared/details/LoadedCard';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { Page } from '@/component/shared/page/Page';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { type BrandFinanceContract, brandFinanceApi } from '@/services/brandFinanceService';
import { ContractBand } from '../finance/ContractBand';
import { DealRoleTable } from '../finance/DealRoleTable';

interface Params {
  /**
   * May be absent or incomplete: the page can also be opened with a contractId alone, and the head
   * then has no values to show.
   */
  brandData?: Partial<BrandFinanceContract>;
  /** Where the record has none. */
  contractId?: string | null;
}

/** What a contract brings each store, and everybody who had a part in it. */
export default function BrandFinanceDataDetails({ params }: ScreenProps<Params>) {
  // The id of the record comes first, then the one in params, then null. The default steps in only
  // where the record's id is undefined: with no brandData and a params.contractId of "7", the
  // result is "7".
  const { contractNo, receivable, address, contractId = params.contractId ?? null } = params.brandData ?? {};
  return (
    <Page title="财务明细" scroll style={styles.page}>
      <View style={styles.contract}>
        <ContractBand>
          <FactRow label="合同编号:" value={contractNo} />
          <FactRow label="合同应收(元):" value={receivable} />
        </ContractBand>
        <FactRow label="房源地址:" value={address} numberOfLines={5} style={styles.address} />
      </View>
      <Stores key={contractId} contractId={contractId} />
    </Page>
  );
}

/**
 * Its key is the contract id, so another contract mounts it afresh and takes nothing over from the
 * one before.
 */
function Stores({ contractId }: { contractId: string | null }) {
  // Asks again when the id changes. The request is also made with a null id.
  const stores = useLoad(() => brandFinanceApi.getBrandFinanceStoreUserList({ contractId }, true), [contractId]);
  return (
    <LoadedPart load={stores}>
      {(all) =>
        all.map(({ storeName, companyName, storeAgencyFee, roleInfos }, index) => (
          <TitledCard key={index} title={storeName || '-'}>
            <View style={styles.facts}>
              <FactRow label="门店公司:" value={companyName || '-'} />
              <FactRow label="门店代理费(元):" value={storeAgencyFee || 0} />
            </View>
            <DealRoleTable roles={roleInfos} />
          </TitledCard>
        ))
      }
    </LoadedPart>
  );
}

const styles = StyleSheet.create({
  page: { gap: scaleSize(16) },
  contract: { backgroundColor: '#FFFFFF' },
  address: { paddingHorizontal: scaleSize(32), paddingVertical: scaleSize(24) },
  facts: { gap: scaleSize(8) },
});
