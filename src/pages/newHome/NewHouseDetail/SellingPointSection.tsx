/*
 * Shows the selling points of a project as a row of tabs with the text and pictures of the chosen
 * one below. The loaded record is turned into display items once per render, and the same items
 * feed the tabs, the decision whether the card has a "more" action, and the full page. Only the
 * chosen tab is state, and it lives in the inner component. Tapping the text opens the full page,
 * tapping a picture strip opens the image viewer.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { Picture } from '@/component/PQComponent/Picture';
import { LoadedCard } from '@/component/shared/details/LoadedCard';
import { SideScroller } from '@/component/shared/lists/SideScroller';
import type { Load } from '@/core/hooks/useLoad';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { watermark } from '@/core/watermark';
import type { SellingPointRecord } from '@/services/newHomeRecords';
import { PictureStrip } from '../gallery/PictureStrip';
import { type SellingPointItem, sellingPointItems } from '../sellingPoints';

/** What speaks for the project, one kind at a time. */
export function SellingPointSection({ load }: { load: Load<SellingPointRecord> }) {
  // Before data arrives the list is empty, so the card has no "more" action and draws no tabs. The
  // same holds for a record that yields no items.
  const estateSellings = load.data ? sellingPointItems(load.data) : [];
  // Passes on the items built here rather than the raw record, so the target page has to
  // understand their shape.
  const openAll = () => NavigationService.goPage({ estateSellings, issale: false }, 'RealeSellingPoint');
  return (
    <LoadedCard
      title="楼盘卖点"
      onMore={estateSellings.length ? openAll : undefined}
      load={load}
      style={!load.data && styles.waiting}
    >
      {() => estateSellings.length > 0 && <Kinds estateSellings={estateSellings} onText={openAll} />}
    </LoadedCard>
  );
}

/**
 * Each label doubles as the React key of its tab, so labels must differ within one project. Text
 * and pictures are independent: an item may have either, both or none.
 */
function Kinds({ estateSellings, onText }: { estateSellings: SellingPointItem[]; onText: () => void }) {
  // Holds a position, not an item. If a reload yields a shorter list, the position can point past
  // its end; the optional chaining below then draws no text and no pictures.
  const [selectbutton, changeSalesIndex] = useState(0);
  const shown = estateSellings[selectbutton];
  return (
    <>
      <SideScroller style={styles.strip}>
        {estateSellings.map(({ string, icon }, index) => {
          // One colour serves icon and label, so the two cannot disagree about which tab is
          // chosen.
          const color = index === selectbutton ? TEXT_COLOR.THEME : '#000000';
          return (
            <Pressable
              key={string}
              style={styles.kind}
              onPress={() => changeSalesIndex(index)}
              accessibilityRole="tab"
              aria-selected={index === selectbutton}
            >
              <Picture source={icon} color={color} style={styles.icon} />
              <Text style={[styles.label, { color }]}>{string}</Text>
            </Pressable>
          );
        })}
      </SideScroller>
      {shown?.content && (
        <Pressable onPress={onText} accessibilityRole="button">
          <Text style={styles.text}>{shown.content}</Text>
        </Pressable>
      )}
      {shown?.array?.map(({ name, imageList }) => (
        <PictureStrip
          key={name}
          pictures={imageList}
          size={watermark.ruze.m}
          onPress={() =>
            NavigationService.goPage(
              { detailKind: 3, data: shown.array, indexI: 0, indexII: 0, title: '楼盘卖点', issale: false },
              'ImageWatch',
            )
          }
        />
      ))}
    </>
  );
}

/**
 * The negative margin of the strip lets the tabs run past the card's padding.
 */
const styles = StyleSheet.create({
  // as high as a text of two lines with its kinds
  waiting: { minHeight: scaleSize(370) },
  strip: { marginHorizontal: -scaleSize(32), borderTopWidth: pixelRatio(1), borderColor: LINE_COLOR.LINE_EEEEEE },
  kind: {
    alignItems: 'center',
    gap: scaleSize(10),
    minWidth: scaleSize(150),
    marginTop: scaleSize(20),
    paddingHorizontal: scaleSize(20),
    borderRightWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  icon: { width: scaleSize(44), height: scaleSize(44) },
  label: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, lineHeight: scaleSize(44), color: TEXT_COLOR.T_666 },
});
