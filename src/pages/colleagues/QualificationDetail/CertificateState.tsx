/*
 * Shows how far the certificate of a licence record has come. The record's status picks a function
 * from views, which draws a notice with an icon or the certificate itself. A status without an
 * entry, such as the 0 that QualificationDetail puts in for a missing record, leaves just the
 * title and the hint.
 */
import FileClock from 'lucide-react-native/icons/file-clock';
import FileX from 'lucide-react-native/icons/file-x';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ImagePreview } from '@/component/PQComponent/ImagePreview';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { NetworkPicture } from '@/device/NetworkPicture';
import type { QualificationRecord } from '@/services/qualificationService';

/**
 * Shared by both notices, so the card keeps its height of icon when the state changes.
 */
const ICON = scaleSize(90);

/** By the state of the record; who has given no number has none. */
const views: Record<number, ((record: QualificationRecord) => ReactNode) | undefined> = {
  1: () => (
    <Waiting icon={<FileClock size={ICON} color={TEXT_COLOR.THEME} strokeWidth={1.25} />}>
      <Text style={styles.text}>匹配中</Text>
    </Waiting>
  ),
  // Two separate texts, so the column's gap stands between them as it does below the icon.
  2: () => (
    <Waiting icon={<FileX size={ICON} color={TEXT_COLOR.TEXT_E64340_COLOR} strokeWidth={1.25} />}>
      <Text style={[styles.text, styles.failed]}>资质证书未匹配</Text>
      <Text style={[styles.text, styles.failed]}>请检查编号是否正确，或是否存在资质证书</Text>
    </Waiting>
  ),
  // Without an address there is no picture to show, and the card stays as bare as for an unknown
  // status.
  3: ({ certification, qualificationSizeVo }) =>
    certification && <Certificate address={certification} size={qualificationSizeVo} />,
};

export const CertificateState = ({ record }: { record: QualificationRecord }) => (
  <TitledCard title="资质证书" beside={<Text style={styles.hint}>提交编号后1天内匹配显示</Text>}>
    {views[record.status]?.(record)}
  </TitledCard>
);

/**
 * Puts the divider and the centred column round what a notice passes in; the certificate does
 * without both.
 */
const Waiting = ({ icon, children }: { icon: ReactNode; children: ReactNode }) => (
  <>
    <DividerLine />
    <View style={styles.state}>
      {icon}
      {children}
    </View>
  </>
);

interface CertificateProps {
  address: string;
  /**
   * Partial, because width and height have separate fallbacks and either may be missing.
   */
  size?: Partial<NonNullable<QualificationRecord['qualificationSizeVo']>>;
}

/**
 * The picture fills its parent absolutely and so gives it no height; the aspect ratio has to. A
 * size of 1200 by 800 gives 1.5, and no size gives 640 / 960, about 0.67. The "||" also replaces a
 * zero, which would make the ratio 0 or infinite. Pressing opens the preview with saving turned
 * off.
 */
const Certificate = ({ address, size: { width, height } = {} }: CertificateProps) => (
  <Pressable
    style={[styles.certificate, { aspectRatio: (width || 640) / (height || 960) }]}
    onPress={() => ImagePreview.show({ images: [address], canSave: false })}
    accessibilityRole="button"
    accessibilityLabel="查看资质证书"
  >
    <NetworkPicture uri={address} style={StyleSheet.absoluteFill} />
  </Pressable>
);

/**
 * The negative side margin of certificate makes it wider than the rest of the card's content, and
 * overflow cuts the picture off at its border.
 */
const styles = StyleSheet.create({
  hint: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  state: { alignItems: 'center', gap: scaleSize(12), paddingVertical: scaleSize(24) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_666 },
  failed: { color: TEXT_COLOR.TEXT_E64340_COLOR },
  certificate: {
    marginHorizontal: -scaleSize(8),
    borderWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    overflow: 'hidden',
  },
});
