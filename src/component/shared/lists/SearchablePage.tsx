import Search from 'lucide-react-native/icons/search';
import { useState } from 'react';
import { FilterChips } from '../houseFilters/FilterChips';
import { Page, type PageProps } from '../page/Page';
import { SearchLayer } from './SearchLayer';

interface Props extends PageProps {
  placeholder: string;
  /** What the list is searched for; empty for all of it. */
  searchText: string;
  onSearch: (text: string) => void;
  /** The cross in the field, where it ends the search at once. */
  onClear?: () => void;
  /** The panels of the list's filters have to close. */
  onOpenSearch: () => void;
}

/** A page whose list is searched from its header and says what for; "取消" keeps the search that applies. */
export function SearchablePage({ placeholder, searchText, onSearch, onClear, onOpenSearch, children, ...page }: Props) {
  const [isSearching, setSearching] = useState(false);
  return (
    <Page
      rightIcon={Search}
      rightIconLabel="搜索"
      isRightIconActive={searchText !== ''}
      rightClick={() => {
        onOpenSearch();
        setSearching(true);
      }}
      {...page}
    >
      <FilterChips
        chips={searchText ? [{ key: 'searchText', value: searchText }] : []}
        onRemove={() => (onClear ? onClear() : onSearch(''))}
      />
      {children}
      <SearchLayer
        isOpen={isSearching}
        placeholder={placeholder}
        text={searchText}
        onSearch={(text) => {
          setSearching(false);
          onSearch(text);
        }}
        onClear={onClear}
        onCancel={() => setSearching(false)}
      />
    </Page>
  );
}
