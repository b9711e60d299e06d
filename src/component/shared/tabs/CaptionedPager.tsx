import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { SwipePager } from '@/component/shared/tabs/SwipePager';

/** Pages under their captions, turned by a tap or a swipe. */
export function CaptionedPager({ pages }: { pages: { key: string; content: ReactNode }[] }) {
  const [index, setIndex] = useState(0);
  return (
    <>
      <CaptionTabs captions={pages.map(({ key }) => key)} index={index} onChange={setIndex} style={styles.tabs} />
      <SwipePager pages={pages} index={index} onChange={setIndex} />
    </>
  );
}

const styles = StyleSheet.create({ tabs: { backgroundColor: '#FFFFFF' } });
