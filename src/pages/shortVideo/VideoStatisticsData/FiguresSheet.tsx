/*
 * Lists a work's figures in a sheet, with one panel for each platform. The table of panels decides
 * which record of the work is read and which figures appear, and the rendering just walks through
 * it. To add a platform or a figure, extend the tables rather than the markup.
 */
import { StyleSheet, Text, View } from 'react-native';
import { TitledSheet } from '@/component/shared/overlays/TitledSheet';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { UserVideo } from '@/services/shortVideoRecords';

interface Props {
  isOpen: boolean;
  /**
   * Whole records may be missing as well as single figures. Either shows as "-", while a true 0
   * stays 0, because only null and undefined are replaced.
   */
  work: Partial<UserVideo>;
  onClose: () => void;
}

/**
 * The keys are field names in the platform records and the values their labels; Figure is derived
 * from them, so a key misspelt in the lists below does not compile.
 */
const names = { shareNum: '分享', commentNum: '评论', zanNum: '点赞', playNum: '播放' };
type Figure = keyof typeof names;

/**
 * Sets the order from left to right. shareNum must stay first, because the Kuaishou panel leaves
 * it out with slice(1) and keeps the other three.
 */
const all: Figure[] = ['shareNum', 'commentNum', 'zanNum', 'playNum'];

/** Kuaishou tells nothing of what was shared. */
const panels: { title: string; record: 'douYinData' | 'pqzfC' | 'ksData'; figures: Figure[] }[] = [
  { title: '抖音数据', record: 'douYinData', figures: all },
  { title: 'Pelqo找房数据', record: 'pqzfC', figures: all },
  { title: '快手数据', record: 'ksData', figures: all.slice(1) },
];

/** What a work has brought, platform by platform. */
export const FiguresSheet = ({ isOpen, work, onClose }: Props) => (
  <TitledSheet isOpen={isOpen} title="视频数据" onClose={onClose} style={styles.panels}>
    {panels.map(({ title, record, figures }) => (
      <View key={title} style={styles.panel}>
        <Text style={styles.title}>{title}</Text>
        <View style={styles.figures}>
          {figures.map((figure) => (
            <View key={figure} style={styles.figure} accessible>
              <Text style={styles.name}>{names[figure]}</Text>
              <Text style={styles.value}>{work[record]?.[figure] ?? '-'}</Text>
            </View>
          ))}
        </View>
      </View>
    ))}
  </TitledSheet>
);

/**
 * Figures share their row in equal parts, so a panel of three has wider columns than one of four.
 */
const styles = StyleSheet.create({
  panels: { gap: scaleSize(20), paddingHorizontal: scaleSize(24) },
  panel: {
    gap: scaleSize(20),
    padding: scaleSize(24),
    borderRadius: scaleSize(16),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_GRAY_COLOR,
  },
  figures: { flexDirection: 'row' },
  figure: { flex: 1, alignItems: 'center', gap: scaleSize(8) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  value: { fontSize: TEXT_FONTSIZE.TEXT_18_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  title: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
});
