/*
 * Draws each picked project as a removable row with its name, address and level. The list itself
 * belongs to the parent: removing a row or asking about a level only passes the project up, and
 * the row goes when the parent hands down a shorter list.
 */
import Building from 'lucide-react-native/icons/building-2';
import Gem from 'lucide-react-native/icons/gem';
import MapPin from 'lucide-react-native/icons/map-pin';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { RemovableRow } from '@/component/shared/forms/RemovableRow';
import { useOpenRow } from '@/component/shared/lists/useOpenRow';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { LevelText } from '../parts/LevelText';
import type { ReportEstate } from '../parts/reportEstate';

interface Props {
  projects: ReportEstate[];
  onRemove: (project: ReportEstate) => void;
  onExplain: (project: ReportEstate) => void;
}

/** The projects of a report; a swipe or the minus sign takes one off. */
export function PickedEstates({ projects, onRemove, onExplain }: Props) {
  // One value is shared by all rows instead of one for each, so that the rows can know of each
  // other which one stands open.
  const openRow = useOpenRow();
  return projects.map((project) => (
    <RemovableRow key={project.id} name={project.newHouseName} openRow={openRow} onRemove={() => onRemove(project)}>
      <View style={styles.lines}>
        <Line icon={Building} label="楼盘">
          <Value text={project.newHouseName} />
        </Line>
        <Line icon={MapPin} label="地址">
          <Value text={project.buildingAddress} />
        </Line>
        <Line icon={Gem} label="楼盘等级">
          <LevelText level={project.newHouseLevel} onExplain={() => onExplain(project)} />
        </Line>
      </View>
    </RemovableRow>
  ));
}

/**
 * The prop is renamed to Icon because JSX takes a lowercase tag for a built-in element, not for a
 * component held in a variable.
 */
const Line = ({ icon: Icon, label, children }: { icon: typeof Gem; label: string; children: ReactNode }) => (
  <View style={styles.line}>
    <Icon size={scaleSize(28)} color={TEXT_COLOR.T_999} strokeWidth={1.75} />
    <Text style={styles.label}>{label}</Text>
    <View style={styles.bar} />
    {children}
  </View>
);

/**
 * Uses || and not ??, so that an empty name or address shows the placeholder just as an absent one
 * does.
 */
const Value = ({ text }: { text?: string }) => (
  <Text style={styles.value} numberOfLines={1}>
    {text || '暂无数据'}
  </Text>
);

const styles = StyleSheet.create({
  lines: { flex: 1, gap: scaleSize(14), paddingVertical: scaleSize(24) },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  label: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_999 },
  bar: { width: pixelRatio(2), height: scaleSize(24), backgroundColor: LINE_COLOR.LINE_DDDDDD },
  value: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
});
