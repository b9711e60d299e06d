/*
 * Draws one contract as a card that can be pressed: its number in a band, below it a block for
 * each brand, and within that a block for each store. Nothing is loaded here; the contract comes
 * in whole and is handed down piece by piece. A tap passes the same record on to the details page
 * together with its id, so that page has data at hand from the start. A contract without brands
 * still gets its card, with an empty list of facts.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { FactList, FactRow } from '@/component/shared/details/FactRow';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { BrandFinanceBrand, BrandFinanceContract } from '@/services/brandFinanceService';
import { ContractBand } from '../finance/ContractBand';

/** The fees of a contract, by brand and by store; who had a part in it stands on its page. */
export const ContractFinanceCard = ({ contract }: { contract: BrandFinanceContract }) => (
  <PressableCard
    style={styles.card}
    onPress={() =>
      NavigationService.goPage({ brandData: contract, contractId: contract.contractId }, 'BrandFinanceDataDetails')
    }
  >
    <ContractBand>
      <Text style={styles.number}>{`合同编号：${contract.contractNo || '-'}`}</Text>
    </ContractBand>
    <FactList>
      {contract.brandFins?.map((brand, index) => (
        <Brand key={index} brand={brand} />
      ))}
    </FactList>
  </PressableCard>
);

/**
 * The brand's own four fees fall back to 0, so a fee of null reads as 0 here, whereas the store's
 * values go to their rows just as they come. Stores are keyed by `storeId`, which therefore has to
 * be unique within a brand; without details the block ends after the four fees.
 */
const Brand = ({ brand }: { brand: BrandFinanceBrand }) => (
  <View style={styles.brand}>
    <Text style={styles.name}>{brand.brandName}</Text>
    <FactRow label="品牌费返佣(元):" value={brand.partnerBrandFee || 0} />
    <FactRow label="平台费返佣(元):" value={brand.partnerPlatformFee || 0} />
    <FactRow label="实勘费(元):" value={brand.partnerSurveyFee || 0} />
    <FactRow label="权证费(元):" value={brand.partnerWarrantFee || 0} />
    {brand.details?.map((store) => (
      <View key={store.storeId} style={styles.store}>
        <FactRow label="门店名称:" value={store.storeName} />
        <FactRow label="门店公司:" value={store.companyName} />
        <FactRow label="门店代理费(元):" value={store.storeAgencyFee} />
        <FactRow label="激励返佣(元):" value={store.encourageRebate} />
      </View>
    ))}
  </View>
);

/**
 * The line is drawn on top of each store, the first included, so it also parts the stores from the
 * brand's fees.
 */
const styles = StyleSheet.create({
  card: { marginTop: scaleSize(16), backgroundColor: '#FFFFFF' },
  number: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  brand: { gap: scaleSize(8), paddingHorizontal: scaleSize(32), paddingVertical: scaleSize(24) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  store: {
    gap: scaleSize(8),
    marginTop: scaleSize(12),
    paddingTop: scaleSize(20),
    borderTopWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
});
