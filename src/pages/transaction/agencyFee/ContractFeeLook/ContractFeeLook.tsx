/*
 * Lists the payments received for one contract's agency fee under a header with their total and
 * the account name. One loader starts both requests: the records feed the paged list, while the
 * total goes into state of its own. The names of the ways to pay are loaded separately and handed
 * to each card as text, so a card shows "-" until its name is known.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { config } from '@/core/config';
import { scaleSize } from '@/core/metrics';
import { onlyPage } from '@/core/paging/pageLoader';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR, FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { contractCollectionApi } from '@/services/contractService';
import { usePayTypes } from '../usePayTypes';
import { ReceiptCard } from './ReceiptCard';

/** What was paid of a contract's agency fee, payment by payment. */
export default function ContractFeeLook({ params: { contractId } }: ScreenProps<{ contractId: string }>) {
  // Undefined until the first total arrives; the header then has just the plus sign.
  const [received, setReceived] = useState<number>();
  const { getPayType } = usePayTypes();
  const list = usePagedList(async () => {
    // Not awaited, so a slow total does not hold up the list. A failure is swallowed here and
    // leaves the former figure standing, whereas a failure of the records below rejects the loader
    // and reaches the list. Since the call sits in the loader, loading the list again also renews
    // the total.
    contractCollectionApi.totalReceipts(contractId).then(setReceived, () => undefined);
    return onlyPage(await contractCollectionApi.contractCollectionRecord(contractId));
  }, [contractId]);

  return (
    <Page title="查看收款记录">
      <PagedList
        list={list}
        skeleton="feeList"
        empty={null}
        header={
          <View style={styles.summary}>
            <Text style={styles.total}>+{received}</Text>
            <Text style={styles.caption}>收款总额</Text>
            <View style={styles.account}>
              <Text style={styles.caption}>开户名</Text>
              <Text style={styles.company}>{config.feeCompany}</Text>
            </View>
          </View>
        }
        keyExtractor={({ id }, index) => `${id}${index}`}
        renderItem={(receipt) => <ReceiptCard receipt={receipt} payType={getPayType(receipt.payType)} />}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  summary: {
    alignItems: 'center',
    gap: scaleSize(12),
    paddingTop: scaleSize(48),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  total: { fontSize: TEXT_FONTSIZE.TEXT_24_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TEXT_FF6010_COLOR },
  caption: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_999 },
  account: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: scaleSize(28),
    padding: scaleSize(32),
    borderTopWidth: 1,
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  company: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
});
