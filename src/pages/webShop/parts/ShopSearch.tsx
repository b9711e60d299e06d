/*
 * Keeps the typed text and the focus of a search bar, and reports to the parent on submitting,
 * clearing and cancelling, not on each key.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { SearchBar } from '@/component/shared/lists/SearchBar';
import { events } from '@/core/events';

interface Props {
  onSearch: (text: string) => void;
}

/** Finds houses by their community, and projects by name. "取消" shows all of them again. */
export function ShopSearch({ onSearch }: Props) {
  const [text, setText] = useState('');
  const [isFocused, setFocused] = useState(false);
  // The parent gets the empty search before the event goes out.
  const showAll = () => {
    onSearch('');
    events.emit('FilterSubmitted');
  };
  const cancel = () => {
    // Text and focus both have to go, since the bar is idle only without either.
    setText('');
    setFocused(false);
    Keyboard.dismiss();
    showAll();
  };
  return (
    <SearchBar
      value={text}
      onChangeText={setText}
      onFocus={() => setFocused(true)}
      onSubmit={() => onSearch(text.trim())}
      onClear={showAll}
      onCancel={cancel}
      isIdle={!isFocused && text === ''}
      placeholder="楼盘名称"
    />
  );
}
