/*
 * Shows one kind of paper as a heading with a count, and on a tap the uploader and the photos
 * below it. Each row keeps its own open state, so several can be open at once, and rows start
 * closed whenever the list is mounted anew.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { PhotoBlock } from '@/component/shared/photos/PhotoBlock';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { BackupFileKind } from '@/services/warrantRecords';

/**
 * Counted in string units by `slice`: a name of 12 plain characters keeps its first 10, with no
 * ellipsis added.
 */
const LONGEST_NAME = 10;

/** Papers of one kind, which open below its name. */
export function BackupFileRow({ kind: { fileTypeDesc, fileUrl = [], createBy } }: { kind: BackupFileKind }) {
  const [isOpen, setOpen] = useState(false);
  // A kind without files takes no room in the list. This return must stay below `useState`, since
  // hooks have to run in the same order on every render, also when the files arrive later.
  if (!fileUrl.length) return null;
  const Arrow = isOpen ? ChevronDown : ChevronUp;
  return (
    <View style={styles.row}>
      <Pressable style={styles.head} onPress={() => setOpen(!isOpen)} accessibilityRole="button" aria-expanded={isOpen}>
        <Text style={styles.name} numberOfLines={1}>
          {fileTypeDesc}
        </Text>
        <Text style={styles.count}>{`已上传${fileUrl.length}张`}</Text>
        <Arrow size={scaleSize(32)} color={TEXT_COLOR.T_999} strokeWidth={1.75} />
      </Pressable>
      {isOpen && (
        <View style={styles.files}>
          <Text style={styles.uploader}>{`备件上传人：${(createBy ?? '').slice(0, LONGEST_NAME)}`}</Text>
          <PhotoBlock photos={fileUrl} canSave />
        </View>
      )}
    </View>
  );
}

/**
 * The head has a fixed height and the name takes the width that is left, so a long name is cut to
 * one line before it can push out the count and the arrow.
 */
const styles = StyleSheet.create({
  row: {
    paddingHorizontal: scaleSize(32),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(16), height: scaleSize(100) },
  name: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
  count: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
  files: { gap: scaleSize(20), paddingBottom: scaleSize(28) },
  uploader: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_999 },
});
