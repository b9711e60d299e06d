/*
 * Turns the keyword that `SearchScreen` hands down into results, in one of two ways picked by
 * `type`: a single load that joins two requests, or a list that is fetched page by page. Both
 * depend on the keyword, so a new one asks anew, and both pass it on to what they draw.
 */
import { NothingFound } from '@/component/shared/lists/NothingFound';
import { PagedList } from '@/component/shared/lists/PagedList';
import { SearchScreen } from '@/component/shared/lists/SearchScreen';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { ContactCell } from '@/component/shared/organization/ContactCell';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { useLoad } from '@/core/hooks/useLoad';
import { whatCame } from '@/core/http/request';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { contactsApi } from '@/services/contactsService';
import { FoundContacts } from '../parts/FoundContacts';
import { TOP } from '../parts/trail';

interface Params {
  /** 1 where the organisation has groups; else everybody stands in one list. */
  type?: number | '';
}

/** Colleagues by name, and groups where there are any. */
export default function ContactSearch({ params: { type } }: ScreenProps<Params>) {
  // Refers to one of two components that exist once in the module, so its identity stays the same
  // from render to render and React need not remount the results for a new keyword. 0, '' and
  // undefined lead to `FoundInCity`.
  const Results = type ? FoundInGroups : FoundInCity;
  return <SearchScreen placeholder="搜索">{(keyword) => <Results keyword={keyword} />}</SearchScreen>;
}

/** Those who belong to no group are asked for by themselves; what only one request has found shows, too. */
function FoundInGroups({ keyword }: { keyword: string }) {
  const found = useLoad(async () => {
    // Both calls are made while the array is built, so they run side by side. Either result may be
    // missing, hence the fallbacks below.
    const [nodes, ungrouped] = await whatCame([
      contactsApi.getContactLists({ name: keyword, parentId: '' }),
      contactsApi.postNotUserContactList({ page: 1, size: 1000, name: keyword }),
    ]);
    // Keeps the order of the requests: three nodes and two ungrouped people give five entries,
    // people last; without a second reply the three nodes stand alone.
    return [...(nodes ?? []), ...(ungrouped?.data ?? [])];
  }, [keyword]);

  return (
    <LoadedRecord load={found} skeleton="smallList">
      {(nodes) => (
        <FoundContacts
          nodes={nodes}
          keyword={keyword}
          onOpen={({ id, name, type }) =>
            NavigationService.goPage({ id, route: name, type, routeList: [TOP] }, 'ContactList')
          }
        />
      )}
    </LoadedRecord>
  );
}

function FoundInCity({ keyword }: { keyword: string }) {
  // The callback closes over the keyword, so it has to be among the dependencies; otherwise pages
  // of an earlier search could stay on show.
  const list = usePagedList((page) => contactsApi.postUserContactList({ page, size: 15, name: keyword }), [keyword]);
  return (
    <PagedList
      list={list}
      skeleton="singleImgeLine"
      onEndReachedThreshold={0.2}
      keyExtractor={({ userId, id }) => userId ?? id ?? ''}
      empty={<NothingFound keyword={keyword} most={Infinity} />}
      renderItem={(contact) => <ContactCell contact={contact} keyword={keyword} />}
    />
  );
}
