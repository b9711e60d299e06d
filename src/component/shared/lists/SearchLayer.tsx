import { useRef } from 'react';
import type { TextInput } from 'react-native';
import { PQModalBox } from '@/component/PQComponent/PQModalBox';
import { usePending } from '@/core/hooks/usePending';
import { StatusBarSpacer } from '../page/StatusBarSpacer';
import { SearchBar } from './SearchBar';

interface Props {
  isOpen: boolean;
  placeholder: string;
  /** What the field opens with. */
  text: string;
  /** The search key; the list closes the layer. */
  onSearch: (text: string) => void;
  /** The cross in the field, where it ends the search at once; the layer stays open. */
  onClear?: () => void;
  /** "取消", the back key or a tap beside the field. Whether the list keeps what was typed is its own affair. */
  onCancel: (typed: string) => void;
  /** The back key or a tap beside the field, where they do something else than "取消". */
  onDismiss?: () => void;
}

/** The search field over a list. */
export function SearchLayer({ isOpen, placeholder, text, onSearch, onClear, onCancel, onDismiss }: Props) {
  const input = useRef<TextInput>(null);
  const [typed, setTyped] = usePending(isOpen, text);
  const cancel = () => onCancel(typed.trim());
  const dismiss = onDismiss ?? cancel;

  return (
    <PQModalBox
      isOpen={isOpen}
      onOpened={() => input.current?.focus()}
      onClosed={() => isOpen && dismiss()}
      position="top"
      entry="top"
      coverScreen
      animationDuration={200}
      contentView={
        <>
          <StatusBarSpacer />
          <SearchBar
            ref={input}
            value={typed}
            onChangeText={setTyped}
            onSubmit={() => onSearch(typed.trim())}
            onClear={onClear}
            onCancel={cancel}
            placeholder={placeholder}
          />
        </>
      }
    />
  );
}
