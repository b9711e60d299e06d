/*
 * Lists the groups of one store, ten to a page, under the card of whoever leads it. The route
 * hands in the store's record and the levels above it, and a tap on a group goes on with the path
 * grown by this store.
 */
import UsersRound from 'lucide-react-native/icons/users-round';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { type AddressBookUnit, personalCenterApi } from '@/services/personalCenterService';
import { UnitCell } from '../parts/UnitCell';
import { UnitPage } from '../parts/UnitPage';

interface Params {
  item: Partial<AddressBookUnit>;
  /** The levels above, for who has come through them. */
  levelArr?: string[];
  /** Stand in for name and id where the record has none. */
  title?: string;
  Id?: string;
}

/** The groups of a store. */
export default function Store({ params: { item, levelArr, title = '', Id = '' } }: ScreenProps<Params>) {
  // These defaults step in for undefined only; a null or an empty string in the record stays.
  const { id = Id, name = title } = item;
  // ['A', 'B'] and the name 'C' give ['A', 'B', 'C'] as a new array; without levelArr there is no
  // breadcrumb here or further down.
  const path = levelArr && [...levelArr, name];
  const groups = usePagedList((page) => personalCenterApi.storeGroupAddressList({ page, size: 10, storeId: id }), [id]);
  return (
    <UnitPage title={name} path={path} ledUnit={{ ...item, id, name }}>
      <PagedList
        list={groups}
        skeleton="renderContactList"
        renderItem={(group) => (
          <UnitCell
            unit={group}
            icon={UsersRound}
            onPress={() => NavigationService.goPage(path ? { item: group, levelArr: path } : { item: group }, 'Group')}
          />
        )}
      />
    </UnitPage>
  );
}
