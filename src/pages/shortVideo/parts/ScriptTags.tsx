/*
 * Draws the tags of a script as outlined labels that wrap onto further lines.
 */
import { StyleSheet, Text, View } from 'react-native';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { ScriptRow } from '@/services/videoToolRecords';

/**
 * Without a tagList the container is still drawn, with nothing in it. The text of a tag is also
 * its React key, so one script should not carry the same tag twice.
 */
export const ScriptTags = ({ tagList }: Pick<ScriptRow, 'tagList'>) => (
  <View style={styles.tags}>
    {tagList?.map(({ scriptTag }) => (
      <View key={scriptTag} style={styles.tag}>
        <Text style={styles.text}>{scriptTag}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: scaleSize(10) },
  tag: {
    paddingHorizontal: scaleSize(10),
    borderWidth: pixelRatio(1),
    borderRadius: scaleSize(6),
    borderColor: '#F5A623',
  },
  text: { fontSize: TEXT_FONTSIZE.TEXT_11_SIZE, lineHeight: TEXT_FONTSIZE.TEXT_11_SIZE * 1.5, color: '#F5A623' },
});
