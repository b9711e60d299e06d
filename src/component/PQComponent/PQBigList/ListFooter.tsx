/*
 * Chooses one view from the refresh state and from whether there are rows. The checks run in a
 * fixed order: failure, then emptiness, then the first load, and last what belongs below existing
 * rows. Each returns at once, so the later ones can rely on what the earlier ones ruled out.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';
import { RefreshState } from '@/core/paging/RefreshState';
import { PublicStyles, TEXT_COLOR } from '@/core/ThemeTokens';
import { FONT_FAMILY, FONT_SIZE } from '../KitThemeConstants';
import { SkeletonScreen, type SkeletonType } from '../skeleton/SkeletonScreen';

interface Props {
  refreshState: RefreshState;
  hasRows: boolean;
  skeleton?: SkeletonType;
  /** Stand in the place of the rows. */
  empty: ReactNode;
  failed: ReactNode;
  failureText?: string;
  onRetry?: () => void;
}

export const FAILURE_TEXT = '加载失败，点击重新加载';

/** What stands below the rows, or in their place. Below rows it is always equally high, so that nothing jumps. */
export function ListFooter({ refreshState, hasRows, skeleton, empty, failed, failureText, onRetry }: Props) {
  // With rows a failure is one line of text below them; without rows the caller's `failed` element
  // fills the space, and `failureText` is not used. A tap on either calls `onRetry`.
  if (refreshState === RefreshState.Failure) {
    return (
      <Pressable
        accessibilityRole="button"
        onPress={onRetry}
        style={hasRows ? PublicStyles.listFooterContainer : styles.all}
      >
        {hasRows ? <Text style={[styles.text, styles.retry]}>{failureText ?? FAILURE_TEXT}</Text> : failed}
      </Pressable>
    );
  }
  // The screen may have taken out the last row itself.
  const isEmptied = !hasRows && refreshState === RefreshState.NoMoreData;
  if (refreshState === RefreshState.EmptyData || isEmptied) return empty;
  if (!hasRows) {
    // Without rows, only a refresh from the top shows that something is loading. An idle list that
    // has not loaded yet stays blank instead of claiming to be empty.
    if (refreshState !== RefreshState.HeaderRefreshing) return null;
    if (skeleton) return <SkeletonScreen _Type={skeleton} />;
    return <ActivityIndicator size="small" color={SPINNER} style={styles.all} />;
  }
  // Rows are certain from here on. When idle, the container below is drawn without content and so
  // holds the room that the spinner takes once the next page loads.
  if (refreshState === RefreshState.NoMoreData) return <EndLine />;
  return (
    <View style={PublicStyles.listFooterContainer}>
      {refreshState === RefreshState.FooterRefreshing && (
        <>
          <ActivityIndicator size="small" color={SPINNER} />
          <Text style={styles.text}>数据加载中…</Text>
        </>
      )}
    </View>
  );
}

function EndLine() {
  return (
    <View style={PublicStyles.listNoMoreDataView}>
      <View style={PublicStyles.listNoMoreDataLine} />
      <View style={PublicStyles.listNoMoreDataTextView}>
        <Text style={PublicStyles.listNoMoreDataText}>已加载全部数据</Text>
      </View>
      <View style={PublicStyles.listNoMoreDataLine} />
    </View>
  );
}

const SPINNER = '#888888';

const styles = StyleSheet.create({
  all: { flex: 1 },
  text: { fontFamily: FONT_FAMILY.REGULAR, fontSize: FONT_SIZE.PX_28, fontWeight: '400', color: '#555555' },
  retry: { color: TEXT_COLOR.THEME },
});
