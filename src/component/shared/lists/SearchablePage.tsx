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
  /** The page itself puts a `SearchedText` below its filters. */
  ownsSearchedText?: boolean;
}

/** What a list is searched for; its cross ends the search. */
export const SearchedText = ({ text, onClear }: { text: string; onClear: () => void }) => (
  <FilterChips chips={text ? [{ key: 'searchText', value: text }] : []} onRemove={onClear} />
);

/** A page whose list is searched from its header and says what for; "取消" keeps the search that applies. */
export function SearchablePage(props: Props) {
  const { placeholder, searchText, onSearch, onClear, onOpenSearch, ownsSearchedText, children, ...page } = props;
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
      {!ownsSearchedText && <SearchedText text={searchText} onClear={() => (onClear ? onClear() : onSearch(''))} />}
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
