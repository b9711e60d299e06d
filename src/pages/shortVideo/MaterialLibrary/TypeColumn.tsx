/*
 * Draws the script types as a column of tabs that scrolls by itself. It keeps no choice of its
 * own: the caller passes the chosen id in and gets the pressed one back. The ids are also the
 * keys, so no two types may share one.
 */
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { isSameId } from '@/core/utils/isSameId';
import type { ScriptType } from '@/services/videoToolRecords';

interface Props {
  types: readonly ScriptType[];
  /** The id of the chosen type. */
  value: string;
  onChange: (id: string) => void;
}

export const TypeColumn = ({ types, value, onChange }: Props) => (
  <ScrollView style={styles.column} showsVerticalScrollIndicator={false} accessibilityRole="tablist">
    {types.map(({ scriptTypeId, scriptTypeName }) => {
      // One answer serves the background, the name's look and the selected state for screen
      // readers.
      const isChosen = isSameId(scriptTypeId, value);
      return (
        <Pressable
          key={scriptTypeId}
          style={[styles.type, isChosen && styles.chosen]}
          onPress={() => onChange(scriptTypeId)}
          accessibilityRole="tab"
          aria-selected={isChosen}
        >
          <Text style={[styles.name, isChosen && styles.chosenName]} numberOfLines={1}>
            {scriptTypeName}
          </Text>
        </Pressable>
      );
    })}
  </ScrollView>
);

/**
 * A ScrollView grows by default. Without flexGrow 0 the column would spread beyond its width and
 * take room from what stands beside it.
 */
const styles = StyleSheet.create({
  column: { flexGrow: 0, width: scaleSize(174), backgroundColor: '#FFFFFF' },
  type: { height: scaleSize(86), alignItems: 'center', justifyContent: 'center', paddingHorizontal: scaleSize(8) },
  chosen: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  name: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  chosenName: { fontWeight: FONT_WEIGHT, color: TEXT_COLOR.THEME },
});
