import Megaphone from 'lucide-react-native/icons/megaphone';
import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { Device, deviceWidth, scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { LeveledProject } from '@/services/newHomeRecords';
import { BottomSheet } from './BottomSheet';

export interface ProjectLevelHandle {
  showEstateLevle(project: LeveledProject): void;
  hideEstateLevle(): void;
}

/** Explains the level of a project: `const level = useRef<ProjectLevelHandle>(null); <ProjectLevelModal ref={level} />`. */
export function ProjectLevelModal({ ref }: { ref: Ref<ProjectLevelHandle> }) {
  const [isShowModalBox, setShowModalBox] = useState(false);
  const [estateLevelContent, setEstateLevelContent] = useState<LeveledProject>({});
  const hideEstateLevle = () => setShowModalBox(false);

  useImperativeHandle(ref, () => ({
    showEstateLevle(project) {
      setEstateLevelContent(project);
      setShowModalBox(true);
    },
    hideEstateLevle,
  }));

  return (
    <BottomSheet isOpen={isShowModalBox} onClosed={hideEstateLevle} style={styles.box}>
      <LevelRows project={estateLevelContent} onClose={hideEstateLevle} />
    </BottomSheet>
  );
}

const LevelRows = ({ project, onClose }: { project: LeveledProject; onClose: () => void }) => (
  <View style={styles.content}>
    <View style={styles.top}>
      <Text style={styles.title}>提示</Text>
      <Megaphone size={scaleSize(72)} color={TEXT_COLOR.THEME} strokeWidth={1.25} style={styles.horn} />
    </View>
    <DividerLine />
    <View style={styles.rows}>
      <Row label="楼盘名称" value={project.newHouseName ?? ''} />
      <Row label="楼盘等级" value={project.newHouseLevel ?? '暂无数据'} isBlue />
      <Row label="等级解释" value={project.newHouseLevelDesc ?? '暂无数据'} />
      {Boolean(project.warningDesc) && <Row label="预警文案" value={project.warningDesc ?? ''} />}
    </View>
    <DividerLine />
    <Button type="primary" text="知道了" onPress={onClose} style={styles.button} />
  </View>
);

const Row = ({ label, value, isBlue = false }: { label: string; value: string; isBlue?: boolean }) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <Text style={[styles.value, isBlue && styles.blue]}>{value}</Text>
  </View>
);

const styles = StyleSheet.create({
  box: { width: deviceWidth, minHeight: scaleSize(400) },
  content: { paddingBottom: Device.isiOSX_pro ? scaleSize(68) : 0 },
  top: { height: scaleSize(104), alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  horn: { position: 'absolute', right: scaleSize(32), top: scaleSize(16), opacity: 0.35 },
  rows: { gap: scaleSize(24), paddingHorizontal: scaleSize(32), paddingVertical: scaleSize(32) },
  row: { flexDirection: 'row' },
  label: { width: scaleSize(160), fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, lineHeight: 21, color: TEXT_COLOR.T_999 },
  value: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, lineHeight: 21, color: TEXT_COLOR.TITLE },
  blue: { color: TEXT_COLOR.THEME },
  button: { width: 'auto', margin: scaleSize(20), marginHorizontal: scaleSize(32) },
});
