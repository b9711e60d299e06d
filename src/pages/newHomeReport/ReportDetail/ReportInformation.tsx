/*
 * Lays out one report on a scrolling page: a status line with the take-look stage beside it, then
 * a block with the field rows and the decision, then the project's rules where there are any. The
 * report and its fields come in as props, and nothing is fetched here. The same `fields` feed the
 * rows on screen and the copied text, so both start from one list. Sharing works on the view
 * behind `block`, so the status line above it and the rules below it are not part of the picture.
 */
import { Image } from 'expo-image';
import Share2 from 'lucide-react-native/icons/share-2';
import { useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { ImagePreview } from '@/component/PQComponent/ImagePreview';
import { Toast } from '@/component/PQComponent/Toast';
import { copyText } from '@/component/shared/contact/copyText';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { Decision, outcomeOf, recordStyles, StatusLine } from '@/component/shared/newHomes/recordCards';
import { useViewSharing } from '@/component/shared/sharing/useViewSharing';
import { config } from '@/core/config';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { reportStatusColor, showReportStatus } from '@/core/utils/statusDictionaries';
import type { ReportDetailRecord } from '@/services/newHomeReportRecords';
import { ReportFieldRows } from '../parts/ReportFieldRows';
import { type ReportDetailField, textOfFields } from '../parts/reportFields';
import { StageChip } from '../parts/StageChip';
import { takeLookStage } from '../parts/stage';

interface Props {
  report: ReportDetailRecord;
  fields: ReportDetailField[];
}

/** What a report says, to be copied or sent to a chat as a picture. */
export function ReportInformation({ report, fields }: Props) {
  // Marks the part of the page that becomes the picture. Its View sets `collapsable={false}`
  // because React Native may flatten a view that only does layout on Android, and then there would
  // be no native view to capture.
  const block = useRef<View>(null);
  const { toFriend } = useViewSharing(block, { format: 'jpg' });
  // With no fields only the toast shows, so the clipboard keeps what it had. Otherwise the text is
  // built at the moment of the press.
  const copyAll = () => (fields.length ? copyText(textOfFields(fields)) : Toast.show('暂无数据'));

  return (
    <ScrollView bounces={false} contentContainerStyle={recordStyles.page}>
      <StatusLine
        status={showReportStatus(report.status)}
        color={reportStatusColor(report.status)}
        beside={<StageChip stage={takeLookStage(report)} />}
      />
      <View ref={block} style={styles.block} collapsable={false}>
        <View style={styles.titleRow}>
          <Text style={styles.title}>报备信息</Text>
          <Pressable onPress={copyAll} hitSlop={12} accessibilityRole="button">
            <Text style={styles.link}>一键复制</Text>
          </Pressable>
          <Pressable style={styles.share} onPress={toFriend} hitSlop={12} accessibilityRole="button">
            <Share2 size={scaleSize(32)} color={TEXT_COLOR.T_3CB298} strokeWidth={1.75} />
            <Text style={styles.shareText}>分享</Text>
          </Pressable>
        </View>
        <DividerLine />
        <ReportFieldRows fields={fields} />
        <Decision record={report} outcome={outcomeOf(report.status)} />
      </View>
      <ProjectRules report={report} />
    </ScrollView>
  );
}

/**
 * Either part may be missing, and with neither the block takes no room at all. The image on the
 * page loads the address with a suffix from `config` appended, while a press opens the address
 * without it.
 */
function ProjectRules({ report: { customRole, customRoleQrUrl } }: Pick<Props, 'report'>) {
  if (!customRole && !customRoleQrUrl) return null;
  return (
    <View style={[styles.block, styles.rules]}>
      {customRole && <Text style={styles.rule}>客户规则：{customRole}</Text>}
      {customRoleQrUrl && (
        <>
          <Text style={styles.rule}>报备二维码：</Text>
          <Pressable
            onPress={() => ImagePreview.show({ images: [customRoleQrUrl] })}
            accessibilityRole="button"
            accessibilityLabel="查看报备二维码"
          >
            <Image source={customRoleQrUrl + config.IMAGE_XSMALL} style={styles.code} />
          </Pressable>
        </>
      )}
    </View>
  );
}

/**
 * `title` has flex 1, so it takes the width left in its row and pushes copy and share to the right
 * end. `block` has no top padding because the title row brings a fixed height of its own; `rules`
 * has no such row and adds 28 on top.
 */
const styles = StyleSheet.create({
  block: {
    paddingHorizontal: scaleSize(28),
    paddingBottom: scaleSize(28),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(32), height: scaleSize(92) },
  title: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  link: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.THEME },
  share: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8) },
  shareText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_3CB298 },
  rules: { gap: scaleSize(16), paddingTop: scaleSize(28) },
  rule: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, lineHeight: scaleSize(42), color: TEXT_COLOR.T_666 },
  code: { width: scaleSize(160), height: scaleSize(160) },
});
