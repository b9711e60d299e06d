import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { DETAILS_HEADER, DetailsHeader } from '@/component/shared/details/DetailsHeader';
import { NormalHeader } from '@/component/shared/lists/NormalHeader';
import { type SpringScrollHandle, SpringScrollView } from '@/component/shared/lists/SpringScrollView';
import { useRoomBelow } from '@/component/shared/page/PageFooter';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';

interface Props {
  title: string;
  /** From the top of the ground down to where the page is plain. */
  ground: readonly [string, string, ...string[]];
  /** In layout units. */
  groundHeight: number;
  /** The ground is light, and the header on it dark. */
  isLight?: boolean;
  /** Without it there is no way back, as on the page of a tab. */
  onBack?: () => void;
  /** By default as high as the header. */
  fadeEnd?: number;
  onRefresh: () => Promise<unknown>;
  children: ReactNode;
}

/** Cards on a coloured ground, which can be pulled; the header turns white as they scroll under it. */
export function GroundPage({ title, ground, groundHeight, isLight, onBack, onRefresh, children, ...props }: Props) {
  const scrolled = useRef(new Animated.Value(0)).current;
  const scroller = useRef<SpringScrollHandle>(null);
  const paddingBottom = useRoomBelow({}, true);

  const refresh = async () => {
    await onRefresh();
    scroller.current?.endRefresh();
  };

  return (
    <View style={styles.page}>
      {/* Stays when the page is pulled. */}
      <Animated.View
        style={[styles.ground, { height: groundHeight, transform: [{ translateY: Animated.multiply(scrolled, -1) }] }]}
      >
        <LinearGradient colors={ground} style={StyleSheet.absoluteFill} />
      </Animated.View>
      <SpringScrollView
        ref={scroller}
        refreshHeader={NormalHeader}
        onRefresh={refresh}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrolled } } }], { useNativeDriver: false })}
        scrollEventThrottle={16}
        contentContainerStyle={{ paddingBottom }}
        showsVerticalScrollIndicator={false}
      >
        <View style={styles.cards}>{children}</View>
      </SpringScrollView>
      <DetailsHeader
        title={title}
        isTitled
        isDark={isLight}
        controls={[]}
        onBack={onBack}
        scrolled={scrolled}
        fadeEnd={props.fadeEnd ?? DETAILS_HEADER}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  ground: { position: 'absolute', top: 0, left: 0, right: 0 },
  cards: { gap: scaleSize(20), paddingTop: DETAILS_HEADER + scaleSize(8), paddingHorizontal: scaleSize(24) },
});
