/*
 * Shows each attachment as a row with a document icon and a name, followed by a divider. A tap
 * opens the CoursePdf page and hands it the whole attachment record as `detailData`. The component
 * returns a bare array without a wrapper, so an empty list draws nothing and the parent decides
 * how the rows stack. Rows are keyed by position, so a row's identity follows its place in the
 * list, not the paper.
 */
import FileText from 'lucide-react-native/icons/file-text';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { SoftIcon } from '@/component/shared/details/SoftIcon';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { CourseAttachment } from '@/services/collegeRecords';

/** The papers of a course or of a lesson. */
export const AttachmentList = ({ papers }: { papers: CourseAttachment[] }) =>
  papers.map((paper, index) => (
    <View key={index}>
      <Pressable
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
        onPress={() => NavigationService.goPage({ detailData: paper }, 'CoursePdf')}
        accessibilityRole="button"
      >
        <SoftIcon icon={FileText} tone="orange" size={64} />
        <Text style={styles.name} numberOfLines={2}>
          {paper.attachmentName && `${paper.attachmentName}.pdf`}
        </Text>
      </Pressable>
      <DividerLine type={1} />
    </View>
  ));

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(20),
    paddingHorizontal: scaleSize(24),
    paddingVertical: scaleSize(24),
    backgroundColor: '#FFFFFF',
  },
  pressed: { backgroundColor: '#F8F9FB' },
  name: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
});
