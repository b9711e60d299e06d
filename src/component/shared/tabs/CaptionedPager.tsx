import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { PictureSource } from '@/component/PQComponent/Picture';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { SwipePager } from '@/component/shared/tabs/SwipePager';
import { pixelRatio } from '@/core/metrics';
import { LINE_COLOR } from '@/core/ThemeTokens';

interface Props {
  /** Named by their captions; an icon stands before it. */
  pages: { key: string; content: ReactNode; icon?: PictureSource }[];
  /** Where the pager opens. */
  first?: number;
}

/** Pages under their captions, turned by a tap or a swipe. */
export function CaptionedPager({ pages, first = 0 }: Props) {
  const [index, setIndex] = useState(first);
  return (
    <>
      <CaptionTabs
        captions={pages.map(({ key }) => key)}
        icons={Object.fromEntries(pages.map(({ key, icon }) => [key, icon]))}
        index={index}
        onChange={setIndex}
        style={styles.tabs}
      />
      <SwipePager pages={pages} index={index} onChange={setIndex} />
    </>
  );
}

const styles = StyleSheet.create({
  tabs: { borderBottomWidth: pixelRatio(1), borderColor: LINE_COLOR.LINE_EEEEEE, backgroundColor: '#FFFFFF' },
});
