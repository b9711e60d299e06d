/*
 * Shows a search icon that opens into a field as wide as the window. `isOpen` says what the user
 * wants and `isDrawn` whether the field is mounted; the effect leads from the one to the other by
 * way of the animated `width`. The typed text and the search itself belong to the caller.
 */
import Search from 'lucide-react-native/icons/search';
import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, type TextInput, View } from 'react-native';
import { IconButton } from '@/component/PQComponent/IconButton';
import { SearchBar } from '@/component/shared/lists/SearchBar';
import { scaleSize, windowSize } from '@/core/metrics';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import { slideTime } from '@/device/lessMotion';

interface Props {
  placeholder: string;
  value: string;
  onChangeText: (text: string) => void;
  /** The keyboard's search key, and "取消", which closes the field. */
  onSearch: () => void;
  /** The list shows only what was searched for. */
  isApplied: boolean;
}

const OPENING = 500;
const CLOSING = 200;
/**
 * Counted from the start of the opening, so after a full slide of 500 ms the focus follows 100 ms
 * later.
 */
const FOCUS_AFTER = 600;

/** A search icon at the end of a bar with tabs; it opens to a field that covers the bar. */
export function OpeningSearchBar({ onSearch, isApplied, ...field }: Props) {
  const [isOpen, setOpen] = useState(false);
  const [isDrawn, setDrawn] = useState(false);
  const width = useRef(new Animated.Value(0)).current;
  const input = useRef<TextInput>(null);
  // The inner view has this width from the start, so the field slides in at full size instead of
  // being squeezed while the bar grows.
  const whole = windowSize().width;

  useEffect(() => {
    if (!isOpen) {
      const easing = Easing.inOut(Easing.ease);
      // The native driver cannot animate `width`, a layout property.
      const closing = { toValue: 0, duration: slideTime(CLOSING), easing, useNativeDriver: false };
      // The field stays mounted until it has slid shut. If it is opened again midway, the new
      // animation stops this one, `finished` is false and the field stays.
      Animated.timing(width, closing).start(({ finished }) => finished && setDrawn(false));
      return;
    }
    setDrawn(true);
    const opening = { toValue: whole, duration: slideTime(OPENING), easing: Easing.elastic(1), useNativeDriver: false };
    Animated.timing(width, opening).start();
    const focus = setTimeout(() => input.current?.focus(), FOCUS_AFTER);
    // Closing early drops the pending focus, so the keyboard does not come up for a field on its
    // way out.
    return () => clearTimeout(focus);
  }, [isOpen, width, whole]);

  return (
    <>
      <IconButton
        icon={Search}
        label="搜索"
        color={isApplied ? TEXT_COLOR.THEME : TEXT_COLOR.T_666}
        onPress={() => setOpen(true)}
        style={styles.icon}
      />
      {isDrawn && (
        <Animated.View style={[styles.bar, { width }]}>
          <View style={{ width: whole }}>
            <SearchBar
              {...field}
              ref={input}
              onSubmit={onSearch}
              onCancel={() => {
                setOpen(false);
                onSearch();
              }}
            />
          </View>
        </Animated.View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  icon: { height: '100%', justifyContent: 'center', paddingHorizontal: scaleSize(28) },
  bar: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 0,
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: '#FFFFFF',
  },
});
