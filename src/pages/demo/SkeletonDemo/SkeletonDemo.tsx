/*
 * Previews the loading placeholders. A strip of names on top sets the chosen type, and the area
 * below renders the skeleton of that type; both read the same state.
 */
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { SkeletonScreen, type SkeletonType, skeletonTypes } from '@/component/PQComponent/skeleton/SkeletonScreen';
import { Page } from '@/component/shared/page/Page';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

/** Every placeholder by its name. */
export default function SkeletonDemo({ params }: ScreenProps<{ type?: SkeletonType }>) {
  // The type parameter counts for the first render only, with the first known type as fallback.
  // After that, taps alone decide.
  const [chosen, choose] = useState(params.type ?? skeletonTypes[0]);
  // The skeleton is keyed by its type, so choosing another name mounts a fresh one and no state is
  // carried over.
  return (
    <Page title="骨架屏">
      <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.names}>
        {skeletonTypes.map((name) => (
          <Pressable key={name} accessibilityRole="button" onPress={() => choose(name)} style={styles.name}>
            <Text style={[styles.text, name === chosen && styles.chosen]}>{name}</Text>
          </Pressable>
        ))}
      </ScrollView>
      <ScrollView>
        <SkeletonScreen key={chosen} _Type={chosen} />
      </ScrollView>
    </Page>
  );
}

/**
 * A ScrollView grows by default; flexGrow 0 keeps the strip as high as its names and leaves the
 * rest to the skeleton.
 */
const styles = StyleSheet.create({
  names: { flexGrow: 0, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  name: { height: scaleSize(88), paddingHorizontal: scaleSize(24), justifyContent: 'center' },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_666 },
  chosen: { color: TEXT_COLOR.THEME },
});
