/*
 * A pull past either end shifts the content by part of the finger's way and is passed to one of
 * two state machines, `top` or `end`. Each decides from that distance what letting go will do,
 * tells the header or footer through its ref, and animates the one `offset` that both share. Once
 * an edge is busy, no new pull starts at either end until the owner calls `endRefresh` or
 * `endLoading` on the handle.
 */
import { type ComponentType, type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Animated, type ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import type { EdgeHandle, EdgeProps } from './edgeText';
import type { LoadingFooterProps } from './NormalFooter';
import { PullScroller } from './PullScroller';
import { springEdge } from './springEdge';

export interface SpringScrollHandle {
  endRefresh: () => void;
  endLoading: () => void;
  scrollTo: ScrollView['scrollTo'];
}

interface Props extends Omit<ScrollViewProps, 'ref' | 'children'> {
  ref?: Ref<SpringScrollHandle>;
  children: ReactNode;
  refreshHeader?: ComponentType<EdgeProps> & { height: number };
  /** Ends with `endRefresh`. */
  onRefresh?: () => void;
  loadingFooter?: ComponentType<LoadingFooterProps> & { height: number };
  /** Ends with `endLoading`. */
  onLoading?: () => void;
  allLoaded?: boolean;
}

/** The content follows a finger that pulls it past its ends by this part of the way. */
const STIFFNESS = 0.5;

const header = { drawn: 'pulling', enough: 'pullingEnough', cancel: 'pullingCancel', busy: 'refreshing' };
const footer = { drawn: 'dragging', enough: 'draggingEnough', cancel: 'draggingCancel', busy: 'loading' };

/** Gives way when it is pulled past its ends, where a header and a footer say what letting go will do. */
export function SpringScrollView(props: Props) {
  const { ref, refreshHeader: Header, loadingFooter: Footer, allLoaded = false, style, ...rest } = props;
  const { onRefresh, onLoading, ...scrolling } = rest;
  // The edges are built only once, so they read callbacks, heights and `allLoaded` through this
  // ref; closed-over props would stay those of the first render.
  const latest = useRef(props);
  latest.current = props;
  const scroller = useRef<ScrollView>(null);
  const headerText = useRef<EdgeHandle>(null);
  const footerText = useRef<EdgeHandle>(null);
  const offset = useRef(new Animated.Value(0)).current;

  const [{ top, end }] = useState(() => {
    // A pull that sets `offset` during the animation stops it with `finished` false, so
    // `onArrival` is skipped and no late 'waiting' overwrites the new pull's status.
    const settle = (toValue: number, onArrival?: () => void) =>
      Animated.timing(offset, { toValue, duration: 250, useNativeDriver: false }).start(
        ({ finished }) => finished && onArrival?.(),
      );
    return {
      top: springEdge(() => ({
        statuses: header,
        height: latest.current.refreshHeader?.height ?? Number.POSITIVE_INFINITY,
        report: (status) => headerText.current?.changeToState(status),
        settle,
        act: latest.current.onRefresh,
      })),
      end: springEdge(() => ({
        statuses: footer,
        height: latest.current.loadingFooter?.height ?? Number.POSITIVE_INFINITY,
        report: (status) => footerText.current?.changeToState(status),
        // The footer lies below the content, so a distance of 44 must rest at an offset of -44.
        settle: (distance, onArrival) => settle(-distance, onArrival),
        act: latest.current.allLoaded ? undefined : latest.current.onLoading,
      })),
    };
  });
  const pulled = useRef(top);

  // Ending an edge that is not busy does nothing, so a second call has no effect.
  useImperativeHandle(ref, () => ({
    endRefresh: top.end,
    endLoading: end.end,
    scrollTo: (to) => scroller.current?.scrollTo(to),
  }));

  return (
    <View style={[styles.frame, style]}>
      <Animated.View style={[styles.moving, { transform: [{ translateY: offset }] }]}>
        {Header && (
          <View style={styles.above}>
            <Header ref={headerText} />
          </View>
        )}
        <PullScroller
          {...scrolling}
          ref={scroller}
          onWheelAtEnd={() => !top.isBusy() && end.push()}
          pull={{
            canPull: () => !top.isBusy() && !end.isBusy(),
            onMove(distance) {
              // Letting go brings no distance, so the edge is remembered here. Zero has no sign
              // and keeps the last edge, which then still hears that the pull has gone back.
              if (distance) pulled.current = distance > 0 ? top : end;
              // A finger 100 past the top moves the content by 50, and that 50 is what the edge
              // compares with the header's height.
              offset.setValue(distance * STIFFNESS);
              pulled.current.move(Math.abs(distance * STIFFNESS));
            },
            onRelease: () => pulled.current.release(),
          }}
        />
        {Footer && (
          <View style={styles.below}>
            <Footer ref={footerText} allLoaded={allLoaded} maxHeight={Footer.height} />
          </View>
        )}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  moving: { flex: 1 },
  above: { position: 'absolute', bottom: '100%', left: 0, right: 0, alignItems: 'center' },
  below: { position: 'absolute', top: '100%', left: 0, right: 0, alignItems: 'center' },
});
