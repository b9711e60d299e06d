import { type ReactNode, type Ref, useMemo, useRef, useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { PageFooter, type PageFooterProps, useRoomBelow } from '@/component/shared/page/PageFooter';
import { PageHeader } from '@/component/shared/page/PageHeader';
import { WatermarkContainer } from '@/component/shared/page/WatermarkContainer';
import type { Load } from '@/core/hooks/useLoad';
import { useScreen } from '@/core/hooks/useScreen';
import { measured } from '@/core/measured';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import { AboveKeyboard, keyboardDismissMode } from '@/device/keyboard';
import { LoadedRecord } from '../page/LoadedRecord';
import { DETAILS_HEADER, DetailsHeader, type HeaderControl, HeaderControls, useReached } from './DetailsHeader';
import { SECTION_TABS, type SectionLeader, type SectionPlace, SectionTabs } from './SectionTabs';

export interface DetailsSection {
  /** Leads to it from the strip of tabs. */
  tab?: string;
  /** When it draws nothing, there is no tab and no gap either. */
  content: ReactNode;
}

interface Props<T> extends PageFooterProps {
  load: Load<T>;
  title?: string;
  /** Shows the title from the start, over a picture that is a plain ground. */
  isTitled?: boolean;
  /** At the right of the header, once the record is there. */
  controls?: HeaderControl[];
  /** Fills the top, under a header that turns white as the page scrolls. Without it the header is always white. */
  picture?: (record: T) => ReactNode;
  /** Above the first section. */
  intro?: (record: T) => ReactNode;
  sections?: (record: T) => DetailsSection[];
  /** Stands in the place of the record, which is not to be seen. */
  notice?: ReactNode;
  /** Between the header and what scrolls. */
  pinned?: ReactNode;
  /** By default the screen closes. */
  backClick?: () => void;
  /** Leads to a section by its tab. */
  leader?: Ref<SectionLeader>;
}

/** All about one record: a picture, sections one below the other, and tabs that lead to them and follow the scroll. */
export function DetailsPage<T>({
  load,
  title,
  isTitled,
  controls = [],
  notice,
  pinned,
  backClick,
  leader,
  footer,
  mainButton,
  ...parts
}: Props<T>) {
  const { closeScreen } = useScreen();
  const goBack = backClick ?? closeScreen;
  const scrolled = useRef(new Animated.Value(0)).current;
  const [fadeEnd, setFadeEnd] = useState(0);
  const hasRecord = Boolean(load.data) && !notice;
  const shownControls = hasRecord ? controls : [];

  return (
    <AboveKeyboard style={styles.page}>
      {hasRecord && parts.picture ? (
        <DetailsHeader
          title={title}
          isTitled={isTitled}
          controls={shownControls}
          onBack={goBack}
          scrolled={scrolled}
          fadeEnd={fadeEnd}
        />
      ) : (
        <PageHeader
          title={title}
          backClick={goBack}
          rightView={
            <View style={styles.controls}>
              <HeaderControls controls={shownControls} color={TEXT_COLOR.TEXT_VVI_COLOR} />
            </View>
          }
        />
      )}
      {pinned}
      <WatermarkContainer>
        {notice ?? (
          <LoadedRecord load={load} skeleton="details">
            {(record) => (
              <Sections
                picture={parts.picture?.(record)}
                intro={parts.intro?.(record)}
                sections={parts.sections?.(record) ?? []}
                scrolled={scrolled}
                leader={leader}
                onPictureHeight={(height) => setFadeEnd(height - DETAILS_HEADER)}
                footer={{ footer, mainButton }}
              />
            )}
          </LoadedRecord>
        )}
      </WatermarkContainer>
      <PageFooter footer={footer} mainButton={mainButton} />
    </AboveKeyboard>
  );
}

interface SectionsProps {
  picture?: ReactNode;
  intro?: ReactNode;
  sections: DetailsSection[];
  scrolled: Animated.Value;
  leader?: Ref<SectionLeader>;
  onPictureHeight: (height: number) => void;
  footer: PageFooterProps;
}

function Sections({ picture, intro, sections, scrolled, leader, onPictureHeight, footer }: SectionsProps) {
  const scroller = useRef<ScrollView>(null);
  const [heights, setHeights] = useState<Record<string, number>>({});
  const roomBelow = useRoomBelow(footer, true);
  const keys = sections.map(({ tab }, index) => tab ?? String(index));

  const measure = (part: string) =>
    measured(({ height }) => {
      if (part === 'picture') onPictureHeight(height);
      setHeights((known) => (known[part] === height ? known : { ...known, [part]: height }));
    });
  const heightOf = (part: string) => heights[part] ?? 0;

  const isUnderHeader = Boolean(picture);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the keys hold what matters of the sections
  const places = useMemo(() => {
    const found: SectionPlace[] = [];
    let offset = heightOf('picture') + heightOf('intro') - (isUnderHeader ? DETAILS_HEADER + SECTION_TABS : 0);
    sections.forEach(({ tab }, index) => {
      const height = heightOf(keys[index]);
      if (!height) return;
      if (tab) found.push({ tab, offset: offset + GAP });
      offset += height + GAP;
    });
    return found;
  }, [heights, keys.join(), isUnderHeader]);

  const tabs = places.length > 0 && (
    <SectionTabs
      ref={leader}
      places={places}
      scrolled={scrolled}
      onLead={(offset) => scroller.current?.scrollTo({ y: offset, animated: true })}
    />
  );

  return (
    <>
      {isUnderHeader && (
        <TabsUnderHeader scrolled={scrolled} from={heightOf('picture') + heightOf('intro') / 2 - DETAILS_HEADER}>
          {tabs}
        </TabsUnderHeader>
      )}
      <ScrollView
        ref={scroller}
        bounces={false}
        stickyHeaderIndices={isUnderHeader ? undefined : [1]}
        onScroll={({ nativeEvent: { contentOffset, layoutMeasurement } }) => {
          if (layoutMeasurement.height) scrolled.setValue(contentOffset.y);
        }}
        scrollEventThrottle={16}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode={keyboardDismissMode}
        contentContainerStyle={{ paddingBottom: roomBelow }}
      >
        <View>
          {picture && <View onLayout={measure('picture')}>{picture}</View>}
          <View onLayout={measure('intro')}>{intro}</View>
        </View>
        <View>{!isUnderHeader && tabs}</View>
        {sections.map(({ content }, index) => (
          <View key={keys[index]} style={heightOf(keys[index]) > 0 && styles.section}>
            <View onLayout={measure(keys[index])}>{content}</View>
          </View>
        ))}
      </ScrollView>
    </>
  );
}

/** Comes into sight once the page has been scrolled past its introduction. */
function TabsUnderHeader({
  scrolled,
  from,
  children,
}: {
  scrolled: Animated.Value;
  from: number;
  children: ReactNode;
}) {
  const isShown = useReached(scrolled, from);
  return <View style={[styles.underHeader, !isShown && styles.hidden]}>{children}</View>;
}

const GAP = scaleSize(16);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  controls: { marginRight: scaleSize(12) },
  section: { paddingTop: GAP },
  underHeader: { position: 'absolute', top: DETAILS_HEADER, left: 0, right: 0, zIndex: 2 },
  hidden: { display: 'none' },
});
