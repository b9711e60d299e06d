import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { isWebAddress } from '@/core/utils/webAddress';
import { PageFrame } from '@/device/PageFrame';
import type { PageFrameHandle, PageMessage } from '@/device/pageFrameTypes';
import { useBackKey } from '@/device/useBackKey';

export interface WebFrameHandle {
  /** Goes back inside the page; false when that stands at its first address. */
  goBack(): boolean;
}

interface Props {
  url: string;
  /** Which addresses are shown in the frame; those of the web when absent. */
  isOwn?: (address: string) => boolean;
  onMessage?: (message: PageMessage) => void;
  /** A load has ended, well or badly. */
  onEnd?: () => void;
  /** What the page may know the app by. */
  agent?: string;
  /** Runs in every page that has loaded, but not in a browser: the platform's own pages must do without it there. */
  script?: string;
  /** An iPhone lets it be pulled beyond its ends, as a text to read. */
  bounces?: boolean;
  ref?: Ref<WebFrameHandle>;
}

/** A web page that fills its parent. The back key goes back in the page first. */
export function WebFrame({ url, isOwn = isWebAddress, onMessage, onEnd, agent, script, bounces, ref }: Props) {
  const frame = useRef<PageFrameHandle>(null);
  const canGoBack = useRef(false);
  const isAllowed = isOwn(url);
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>(isAllowed ? 'loading' : 'failed');
  const [attempt, setAttempt] = useState(0);

  const goBack = () => {
    if (!canGoBack.current) return false;
    frame.current?.goBack();
    return true;
  };
  useImperativeHandle(ref, () => ({ goBack }));
  useBackKey(goBack);

  const reload = () => {
    if (!isAllowed) return;
    setState('loading');
    setAttempt((count) => count + 1);
  };

  return (
    <View style={styles.page}>
      {isAllowed && (
        <PageFrame
          key={attempt}
          ref={frame}
          url={url}
          isOwn={isOwn}
          agent={agent}
          script={script}
          bounces={bounces}
          onEnd={(succeeded) => {
            setState(succeeded ? 'shown' : 'failed');
            onEnd?.();
          }}
          onCanGoBack={(can) => {
            canGoBack.current = can;
          }}
          onMessage={(message) => onMessage?.(message)}
        />
      )}
      {state === 'loading' && (
        <View style={styles.cover}>
          <ActivityIndicator size="large" color={TEXT_COLOR.THEME} accessibilityLabel="加载中..." />
        </View>
      )}
      {state === 'failed' && (
        <Pressable style={[styles.cover, styles.failed]} onPress={reload} accessibilityRole="button">
          <Text style={styles.text}>{isAllowed ? '网页打开失败，点击重试' : '这个网页无法打开'}</Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  cover: { ...StyleSheet.absoluteFillObject, alignItems: 'center', justifyContent: 'center' },
  failed: { backgroundColor: '#FFFFFF' },
  text: { padding: scaleSize(32), fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_999 },
});
