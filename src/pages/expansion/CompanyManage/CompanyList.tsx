/*
 * Loads the companies page by page for the text and state that CompanyManage holds for this tab,
 * and draws a card for each. A new question or the event refreshOrgCompanyList makes it load anew.
 * What an empty list shows depends on whether anything was asked for.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { useRenewal } from '@/component/shared/lists/useRenewal';
import { useIsShown } from '@/core/hooks/useIsShown';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { type CompanyRow, expansionApi } from '@/services/expansionService';
import { useIsSpecialist } from '../parts/useIsSpecialist';
import type { Asked } from './asked';
import { CompanyCard } from './CompanyCard';

interface Props {
  asked: Asked;
  /** Shows the stores of a company, in the tab of that number. */
  queryCompanyOwnershipStore: (company: CompanyRow, tab: number) => void;
}

/** The companies that join the network, and those that have. */
export function CompanyList({ asked, queryCompanyOwnershipStore }: Props) {
  const { searchText, state } = asked;
  const isSpecialist = useIsSpecialist();
  // Depends on the asked object as a whole: CompanyManage replaces it when this tab's question
  // changes and leaves it alone when another tab's does. The list waits while its page is not
  // shown, so a tab that nobody opens needs no request.
  const list = usePagedList(
    (page) => expansionApi.getCompanyList({ page, size: 10, name: searchText, auditStatus: state }, true),
    [asked],
    { isWaiting: !useIsShown() },
  );
  useRenewal(list.renew, 'refreshOrgCompanyList');

  // An empty result of a search or filter says that nothing was found; without either there is no
  // company yet, and the user is invited to add one. The state is compared with null, not just
  // tested, so that a state of 0 would still count as a filter. The 1 handed to onShowStores is
  // the place of the store tab in CompanyManage.
  return (
    <PagedList
      list={list}
      skeleton="companyList"
      onEndReachedThreshold={0.2}
      showsVerticalScrollIndicator={false}
      empty={
        searchText || state !== null ? (
          <EmptyStates key="found" Type="searchEmptyData" _Flex />
        ) : (
          <NoCompany key="all" />
        )
      }
      renderItem={(company) => (
        <CompanyCard
          company={company}
          isSpecialist={isSpecialist}
          onShowStores={() => queryCompanyOwnershipStore(company, 1)}
        />
      )}
    />
  );
}

/**
 * Opens the form with an empty object, that is, for a new company.
 */
const NoCompany = () => (
  <View style={styles.empty}>
    <EmptyStates Type="noUpload" StatesText="暂无公司信息" _Height={scaleSize(560)} reduceHeight={0} />
    <Button
      type="primary"
      text="上传公司信息"
      onPress={() => NavigationService.goPage({}, 'AddCompanyInfo')}
      style={styles.add}
    />
  </View>
);

/**
 * The padding below lifts the centred picture and button a little above the middle.
 */
const styles = StyleSheet.create({
  empty: { flex: 1, justifyContent: 'center', paddingBottom: scaleSize(160) },
  add: { alignSelf: 'center', width: scaleSize(400) },
});
