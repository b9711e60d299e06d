import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ShownContext, useIsShown } from '@/core/hooks/useIsShown';

interface Props {
  pages: { key: string | number; content: ReactNode }[];
  /** The page shown. */
  index: number;
}

/** Pages in one place, which no swipe turns. A page is built when it is first shown; then it keeps all it holds. */
export function TabPages({ pages, index }: Props) {
  const [built, setBuilt] = useState(() => new Set([index]));
  if (!built.has(index)) setBuilt(new Set([...built, index]));
  const isShown = useIsShown();

  return pages.map(({ key, content }, position) => (
    <View key={key} style={[styles.page, position !== index && styles.hidden]}>
      <ShownContext.Provider value={isShown && position === index}>
        {built.has(position) && content}
      </ShownContext.Provider>
    </View>
  ));
}

const styles = StyleSheet.create({ page: { flex: 1 }, hidden: { display: 'none' } });
