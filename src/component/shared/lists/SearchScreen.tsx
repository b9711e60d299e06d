import { Fragment, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import { StatusBarSpacer } from '../page/StatusBarSpacer';
import { WatermarkContainer } from '../page/WatermarkContainer';
import { SearchBar } from './SearchBar';
import { useFocus } from './useFocus';

interface Props {
  placeholder: string;
  /** What is found; it stays until the next search, which begins anew also for the same word. */
  children: (keyword: string) => ReactNode;
}

/** A screen that only searches, each time the keyboard's search key is pressed. */
export function SearchScreen({ placeholder, children }: Props) {
  const [text, setText] = useState('');
  const [search, setSearch] = useState({ keyword: '', count: 0 });
  return (
    <View style={styles.page}>
      <StatusBarSpacer />
      <SearchBar
        ref={useFocus()}
        value={text}
        onChangeText={setText}
        onSubmit={() => text.trim() !== '' && setSearch({ keyword: text.trim(), count: search.count + 1 })}
        placeholder={placeholder}
      />
      <WatermarkContainer>
        {search.count > 0 && <Fragment key={search.count}>{children(search.keyword)}</Fragment>}
      </WatermarkContainer>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR } });
