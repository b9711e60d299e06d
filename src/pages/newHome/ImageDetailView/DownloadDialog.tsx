/*
 * Shows the progress of a picture download in a dialog with a single button. An undefined
 * `download` keeps it hidden; otherwise its state picks the button text, and its counts fill the
 * bar. The dialog changes nothing itself, and closing is left to `onClose`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { shareOf } from '@/core/utils/shareOf';
import type { Download } from './usePictureDownload';

/**
 * The keys must match the values of `download.state`, since the button text is looked up by them.
 * The button calls the same `onClose` in each state.
 */
const answers = { under_way: '取消下载', fail: '下载失败', finish: '下载完成' };

/** How far the pictures have been saved. */
export const DownloadDialog = ({ download, onClose }: { download?: Download; onClose: () => void }) => (
  <ConfirmModal
    modalVisible={download !== undefined}
    showTitle={false}
    canCloseOutSide={false}
    contentNotText
    content={download && <Progress {...download} />}
    alertBtnText={download && answers[download.state]}
    alertBtnStyle={download?.state !== 'finish' && styles.grey}
    onClose={onClose}
  />
);

/**
 * The bar's width is the saved share in percent: with 3 of 12 saved, a share of 0.25 gives 25%.
 */
const Progress = ({ saved, total }: Download) => (
  <View style={styles.progress}>
    <Text style={styles.text}>{`已下载${saved}/${total}`}</Text>
    <View style={styles.track}>
      <View style={[styles.saved, { width: `${100 * shareOf(saved, total)}%` }]} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  progress: { alignItems: 'center', gap: scaleSize(28) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: TEXT_COLOR.TITLE },
  track: {
    width: scaleSize(490),
    height: scaleSize(12),
    borderRadius: scaleSize(6),
    overflow: 'hidden',
    backgroundColor: '#EEEEEE',
  },
  saved: { height: '100%', backgroundColor: TEXT_COLOR.THEME },
  grey: { color: TEXT_COLOR.T_999 },
});
