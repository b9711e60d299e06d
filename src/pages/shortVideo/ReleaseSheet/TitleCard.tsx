/*
 * Shows the cover beside the title input, a line on the upload, the length of the title and the
 * topic chips. The title is owned by useTitle in the parent: typing and chips both go through its
 * handlers, and the new text comes back here to be split into coloured pieces. The upload state
 * likewise only passes through.
 */
import { StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { ColouredInput } from '@/device/ColouredInput';
import { CoverTile } from './CoverTile';
import { TopicChips } from './TopicChips';
import { formatTextInput } from './topics';
import type { useFilmUpload } from './useFilmUpload';
import { type useTitle, videoTitleMaxLength } from './useTitle';

interface Props {
  /**
   * Its input ref is handed to the text field, so the hook can reach the field itself and not just
   * its text.
   */
  title: ReturnType<typeof useTitle>;
  film: ReturnType<typeof useFilmUpload>;
  cover?: string;
  /** What waits for the film. */
  task?: 'publish' | 'draft';
}

/**
 * Shown only while the upload runs and a task waits for it; without a task the plain uploading
 * text stands there.
 */
const waiting = {
  publish: '视频上传中，请勿离开，完成后自动发布',
  draft: '视频上传中，请勿离开，完成后自动保存草稿',
};

/** The film with its title, and topics to choose from. */
export function TitleCard({
  title: { videoTitle, input, change, onEndEditing, onPressTag },
  film,
  cover,
  task,
}: Props) {
  // formatTextInput strips the "#" from topics, so it is put back here; the pieces joined must
  // equal the title again. 看房#实地 becomes 看房 in the normal colour and #实地 in the theme's. A lone
  // "#" comes as plain text and stays uncoloured.
  const segments = formatTextInput(videoTitle).map(({ text, type }) =>
    type === 'tag' ? { text: `#${text}`, color: TEXT_COLOR.THEME } : { text },
  );

  // At most one of the two upload texts shows, since hasFailed requires that nothing is uploading.
  // The counter uses the string's length, as maxLength does, so "#" and blanks count too.
  return (
    <View style={styles.card}>
      <View style={styles.top}>
        <CoverTile film={film} cover={cover} />
        <View style={styles.title}>
          <ColouredInput
            ref={input}
            pieces={segments}
            onChangeText={change}
            onEndEditing={onEndEditing}
            maxLength={videoTitleMaxLength}
            placeholder="写一个响亮的标题并配上合适的话题，可以让你的视频被更多人看到～"
            placeholderTextColor={TEXT_COLOR.T_999}
            autoCapitalize="none"
            autoCorrect={false}
            autoComplete="off"
            returnKeyType="done"
            submitBehavior="blurAndSubmit"
            aria-label="标题"
            style={styles.input}
          />
        </View>
      </View>
      <View style={styles.state}>
        <Text style={[styles.upload, film.hasFailed && styles.failed]}>
          {film.isUploading && (task ? waiting[task] : '视频上传中…')}
          {film.hasFailed && '视频未上传，发布时会重新上传'}
        </Text>
        <Text style={styles.count}>
          {videoTitle.length}/{videoTitleMaxLength}
        </Text>
      </View>
      <TopicChips onPress={onPressTag} />
    </View>
  );
}

/**
 * The line height is set to 1.5 times the font size, so the two must change together.
 */
const styles = StyleSheet.create({
  card: { padding: scaleSize(24), borderRadius: scaleSize(20), backgroundColor: '#FFFFFF' },
  top: { flexDirection: 'row', gap: scaleSize(24) },
  title: { flex: 1 },
  input: {
    minHeight: scaleSize(240),
    fontSize: TEXT_FONTSIZE.TEXT_15_SIZE,
    lineHeight: TEXT_FONTSIZE.TEXT_15_SIZE * 1.5,
    color: TEXT_COLOR.TITLE,
  },
  state: { flexDirection: 'row', justifyContent: 'space-between', marginTop: scaleSize(16) },
  upload: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.THEME },
  failed: { color: TEXT_COLOR.TEXT_E64340_COLOR },
  count: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
});
