/*
 * Lists the stores of one region inside the common unit page. The region comes whole from the
 * route, its id selects the stores, and pressing one opens its page with the store and the path so
 * far.
 */
import StoreIcon from 'lucide-react-native/icons/store';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { type AddressBookUnit, personalCenterApi } from '@/services/personalCenterService';
import { UnitCell } from '../parts/UnitCell';
import { UnitPage } from '../parts/UnitPage';

/** The stores of a region. */
export default function Region({ params: { item } }: ScreenProps<{ item: AddressBookUnit }>) {
  const { id, regionName = '' } = item;
  // Shown as the path here and handed on to the Store page along with the chosen store.
  const levelArr = ['区域大区', regionName];
  // Narrowed by the region alone, hence the null for the name; another id starts the list anew.
  const stores = usePagedList(
    (page) => personalCenterApi.storeAddressList({ page, size: 10, storeName: null, regionId: id }),
    [id],
  );
  return (
    <UnitPage title={regionName} path={levelArr} ledUnit={item}>
      <PagedList
        list={stores}
        skeleton="singleImgeLine"
        renderItem={(store) => (
          <UnitCell
            unit={store}
            icon={StoreIcon}
            onPress={() => NavigationService.goPage({ item: store, levelArr }, 'Store')}
          />
        )}
      />
    </UnitPage>
  );
}
