/*
 * Shows the accounts of a company as pages to swipe through, with numbered tabs in the head. One
 * index drives both: a tap on a tab or a swipe sets it, and the other follows. The strip of tabs
 * then scrolls by itself to bring the chosen one into sight.
 */
import { useEffect, useRef, useState } from 'react';
import { type ScrollView, StyleSheet, Text, View } from 'react-native';
import { AccountCard } from '@/component/shared/companies/AccountCard';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { LoadedPart } from '@/component/shared/details/LoadedCard';
import { SideScroller } from '@/component/shared/lists/SideScroller';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { SwipePager } from '@/component/shared/tabs/SwipePager';
import type { Load } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { CompanyAccount } from '@/services/expansionService';

/** Where the company is paid, an account a page. */
export function CompanyAccounts({ load }: { load: Load<CompanyAccount[]> }) {
  const [index, setIndex] = useState(0);
  // Empty until the load has data, which keeps tabs and pager away; a company without accounts
  // looks the same in the head.
  const accounts = load.data ?? [];
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <Text style={styles.title} accessibilityRole="header">
          账户信息
        </Text>
        {accounts.length > 0 && <AccountTabs count={accounts.length} index={index} onChange={setIndex} />}
      </View>
      <DividerLine />
      <LoadedPart load={load}>
        {() =>
          accounts.length > 0 && (
            <SwipePager
              fitsPage
              index={index}
              onChange={setIndex}
              pages={accounts.map((account, position) => ({
                key: position,
                content: <AccountCard account={account} kindLabel="账户类型: " />,
              }))}
            />
          )
        }
      </LoadedPart>
    </View>
  );
}

/** Few stand at the right end, many go off to the side. */
function AccountTabs({ count, index, onChange }: { count: number; index: number; onChange: (index: number) => void }) {
  const strip = useRef<ScrollView>(null);
  // A ref and not state, since a new width needs no new render: the effect below reads it when the
  // index changes.
  const width = useRef(0);
  // Treats the tabs as equally wide. With 6 tabs on a strip of 600, index 3 scrolls to 600 / 6 * 3
  // = 300, the left edge of the fourth tab. Before the first measurement the width is 0, so the
  // strip stays at its start.
  useEffect(() => strip.current?.scrollTo({ x: (width.current / count) * index }), [index, count]);
  return (
    <SideScroller
      ref={strip}
      style={styles.tabs}
      onContentSizeChange={(contentWidth) => {
        // Measured again whenever the content changes its size, such as when the number of
        // accounts changes.
        width.current = contentWidth;
      }}
      contentContainerStyle={[styles.strip, count < 4 && styles.few]}
    >
      <CaptionTabs
        isFitted
        captions={Array.from({ length: count }, (_, position) => `账户${position + 1}`)}
        index={index}
        onChange={onChange}
        captionStyle={styles.caption}
      />
    </SideScroller>
  );
}

/**
 * The strip needs flexGrow to fill the window when its tabs are narrower; without it, flex-end in
 * few would have no spare room to push one to three tabs to the right.
 */
const styles = StyleSheet.create({
  section: { backgroundColor: '#FFFFFF' },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(24),
    minHeight: scaleSize(88),
    paddingHorizontal: scaleSize(32),
  },
  title: { flexShrink: 0, fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  tabs: { flex: 1 },
  strip: { flexGrow: 1 },
  few: { justifyContent: 'flex-end' },
  caption: { paddingHorizontal: scaleSize(16) },
});
