/*
 * Shows a recommended lead on two pages, its remark and the houses of interest. The remark arrives
 * ready with the route params, while the houses are fetched page by page for the customer id.
 * LeadPages receives both as finished elements and only switches between them, so loading and
 * empty states are settled here.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Text } from '@/component/PQComponent/Text';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { scaleSize, setSpText } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import type { CustomRecord } from '@/services/customerRecords';
import { customerApi } from '@/services/customerService';
import { LeadPages } from '../parts/LeadPages';
import { WANTED_HOUSE_ROW, WantedHouseRow } from '../parts/WantedHouseRow';

interface Params {
  /**
   * Only the remark is used, so an opener need not hand over a whole record. Without one, or with
   * an empty one, the empty state is shown.
   */
  custom?: Pick<CustomRecord, 'llcRemark'>;
  customerId?: string;
}

/**
 * Sent with each page request, so that page boundaries stay the same from one request to the next.
 */
const SIZE = 20;

/** All that is known of a recommended lead. */
export default function FlowPoolCustomerClue({ params: { custom, customerId = '' } }: ScreenProps<Params>) {
  // The request closes over customerId, which is why the id is also listed as a dependency. A
  // missing id becomes an empty string.
  const list = usePagedList((page) => customerApi.llcFollowHouseList({ customerId, page, size: SIZE }), [customerId]);
  return (
    <Page title="推荐线索">
      <LeadPages
        fillsPlace
        remark={
          custom?.llcRemark ? (
            <ScrollView>
              <Text style={styles.remark}>{custom.llcRemark}</Text>
            </ScrollView>
          ) : (
            <EmptyStates Type="emptyData" _Flex />
          )
        }
        houses={
          <PagedList
            list={list}
            rowHeight={() => WANTED_HOUSE_ROW}
            onEndReachedThreshold={0.2}
            renderItem={(house) => <WantedHouseRow house={house} />}
          />
        }
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  remark: { fontSize: setSpText(28), lineHeight: scaleSize(44), color: TEXT_COLOR.T_666 },
});
