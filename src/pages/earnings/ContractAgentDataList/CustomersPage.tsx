/*
 * Lists the customers of a partner, ten to a page, narrowed by the screen's search and by three
 * filter fields. The filter is held here and changes when the panel is confirmed; until then the
 * choices are pending in the panel. A new search or a new filter changes the dependencies of the
 * paged list. The total from that list is shown at the left of the bar.
 */
import Funnel from 'lucide-react-native/icons/funnel';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { CheckBox } from '@/component/PQComponent/CheckBox';
import { CustomerRow } from '@/component/shared/customers/CustomerRow';
import { FilterBar } from '@/component/shared/filters/FilterBar';
import { PendingPanel } from '@/component/shared/filters/PendingPanel';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { customerFilterData } from '@/core/customerFilters/customerFilterData';
import { useIsShown } from '@/core/hooks/useIsShown';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { PartnerAgentService } from '@/services/partnerService';
import { openCustomer } from '../parts/openCustomer';
import { ProgrammeList } from '../parts/ProgrammeList';
import { ownId } from '../parts/useRealName';

interface Props {
  customerId: string;
  /**
   * The object itself is a dependency of the list, not its text, so a new object with the same
   * text counts as a new search.
   */
  search: { text: string };
}

/** An empty text lets everybody through. */
const everybody = { requirementType: '', customerWishes: '', customerStatus: '' } as Record<Field, number | string>;
type Field = 'requirementType' | 'customerWishes' | 'customerStatus';

/**
 * Ties each filter field to its title and options. The panel draws its check boxes from this list,
 * in this order. A further field also needs an entry in everybody and a place in the request.
 */
const fields: [Field, (typeof customerFilterData)['requirementTypeData']][] = [
  ['requirementType', customerFilterData.requirementTypeData],
  ['customerWishes', customerFilterData.customerWishesData],
  ['customerStatus', customerFilterData.customerStatusData],
];

/** The customers whom the partner has brought. */
export function CustomersPage({ customerId, search }: Props) {
  const [filter, setFilter] = useState(everybody);
  const { requirementType, customerWishes, customerStatus } = filter;
  // Waits while the page is not shown, so a page that has not been opened sends nothing. The
  // partner is not among the dependencies because the screen keeps the same one while it is open.
  // Note that customerStatus is sent under the name isDeal.
  const list = usePagedList(
    (page) =>
      PartnerAgentService.getAgentCustomerList({
        page,
        size: 10,
        customerId,
        brokerId: ownId(),
        searchText: search.text,
        requirementType,
        customerWishes,
        isDeal: customerStatus,
      }),
    [search, filter],
    { isWaiting: !useIsShown() },
  );
  // Compares with the empty string and not by truth, so that a chosen status of 0 would still
  // count as a filter. With 0 in one field and empty strings in the others, the button is marked.
  const isFiltered = Object.values(filter).some((value) => value !== '');

  return (
    <FilterBar
      left={<Text style={styles.count}>{`共${list.totalRecords}人`}</Text>}
      filters={[
        {
          label: '筛选',
          text: isFiltered ? '筛选' : '',
          icon: Funnel,
          // A choice changes the pending copy, and onConfirm alone writes it to filter, so the
          // list is not loaded anew at each tap. A choice that is taken back arrives as null or
          // undefined and becomes an empty string, the value that stands for no filter in
          // everybody.
          panel: (panel) => (
            <PendingPanel {...panel} value={filter} empty={everybody} onConfirm={setFilter}>
              {(pending, change) => (
                <ScrollView contentContainerStyle={styles.fields}>
                  {fields.map(([field, { nameCN, value }]) => (
                    <CheckBox<(typeof value)[number], number | string>
                      key={field}
                      title={nameCN}
                      listData={value}
                      fieldNames={{ text: 'name', valueName: 'status' }}
                      value={pending[field]}
                      hasControlled
                      handleChange={(next) => change({ ...pending, [field]: next ?? '' })}
                    />
                  ))}
                </ScrollView>
              )}
            </PendingPanel>
          ),
        },
      ]}
    >
      <ProgrammeList
        list={list}
        skeleton="companyList"
        renderItem={(customer) => (
          <CustomerRow
            customer={customer}
            hasFollowUps={false}
            label="合约经纪人:"
            text={customer.customerName || '-'}
            onPress={() => openCustomer(customer.id, 'ContractAgentDataList')}
          />
        )}
      />
    </FilterBar>
  );
}

const styles = StyleSheet.create({
  count: { marginLeft: scaleSize(16), fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_999 },
  fields: { gap: scaleSize(28), padding: scaleSize(32) },
});
