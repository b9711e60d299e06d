/*
 * Chooses what a paged list shows under its rows from the refresh state and from whether there are
 * rows. The checks run in order, and the first that fits wins: failure, empty, no rows, end of
 * data, and last the plain footer. The failure view is itself the button that calls `onRetry`.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';
import { SkeletonScreen, type SkeletonType } from '@/component/PQComponent/skeleton/SkeletonScreen';
import { RefreshState } from '@/core/paging/RefreshState';
import { PublicStyles, TEXT_COLOR } from '@/core/ThemeTokens';
import { EmptyStates } from '../EmptyStates';

interface Props {
  refreshState: RefreshState;
  hasRows: boolean;
  skeleton?: SkeletonType;
  empty?: ReactNode;
  failureText?: string;
  onRetry: () => void;
}

/** What stands below the rows, or in their place. Below rows it is always equally high, so that nothing jumps. */
export function PagedListFooter({
  refreshState,
  hasRows,
  skeleton,
  empty = <EmptyStates Type="emptyData" _Flex />,
  failureText = '加载失败，点击重新加载',
  onRetry,
}: Props) {
  // With rows the failure is one line of footer; without them the tappable area grows to fill the
  // free space.
  if (refreshState === RefreshState.Failure) {
    return (
      <Pressable
        accessibilityRole="button"
        onPress={onRetry}
        style={hasRows ? PublicStyles.listFooterContainer : styles.all}
      >
        {hasRows ? (
          <Text style={[PublicStyles.listFooterText, styles.retry]}>{failureText}</Text>
        ) : (
          <EmptyStates Type="loadingFailed" StatesText={failureText} _Flex />
        )}
      </Pressable>
    );
  }
  if (refreshState === RefreshState.EmptyData) return empty;
  if (!hasRows) {
    // Without rows, only a refresh from the top shows loading; other states that get this far
    // leave the place blank.
    if (refreshState !== RefreshState.HeaderRefreshing) return null;
    if (skeleton) return <SkeletonScreen _Type={skeleton} />;
    return <ActivityIndicator size="small" color="#888888" style={styles.all} />;
  }
  if (refreshState === RefreshState.NoMoreData) return <EndLine />;
  // The container is drawn even when nothing is loading, so its height is held before the spinner
  // and text come in.
  return (
    <View style={PublicStyles.listFooterContainer}>
      {refreshState === RefreshState.FooterRefreshing && (
        <>
          <ActivityIndicator size="small" color="#888888" />
          <Text style={PublicStyles.listFooterText}>数据加载中…</Text>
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

const styles = StyleSheet.create({
  all: { flex: 1 },
  retry: { color: TEXT_COLOR.THEME },
});
