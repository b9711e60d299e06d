/*
 * Draws a talent's four figures side by side, each as an icon above a title and a value with its
 * unit. The table drives the whole row: each entry names the field to read from the talent and how
 * to present it.
 */
import Clock from 'lucide-react-native/icons/clock';
import FileText from 'lucide-react-native/icons/file-text';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import Users from 'lucide-react-native/icons/users';
import { StyleSheet, Text, View } from 'react-native';
import { SoftIcon } from '@/component/shared/details/SoftIcon';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { TalentInfo } from '@/services/directoryService';

/**
 * 'as const' keeps the field names and tones as literal types, so talent[figure] and the tone of
 * SoftIcon are checked by the compiler. A plain array would widen them to string.
 */
const figures = [
  { figure: 'customerCount', title: '客源数', unit: '/人', icon: Users, tone: 'blue' },
  { figure: 'liveTime', title: '直播时长', unit: '/时', icon: Clock, tone: 'orange' },
  { figure: 'followCount', title: '跟进数量', unit: '/人', icon: MessageCircle, tone: 'green' },
  { figure: 'signingCount', title: '签约数', unit: '/人', icon: FileText, tone: 'violet' },
] as const;

/**
 * A missing figure reads 0, and a real 0 stays 0, because ?? replaces only null and undefined.
 * With customerCount absent the first column therefore reads 0/人. The unit is nested in the text
 * of the value, so both share a baseline and are shortened together on one line.
 */
export const TalentFigures = ({ talent }: { talent: TalentInfo }) => (
  <View style={styles.figures}>
    {figures.map(({ figure, title, unit, icon, tone }) => (
      <View key={figure} style={styles.figure}>
        <SoftIcon icon={icon} tone={tone} />
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.value} numberOfLines={1}>
          {talent[figure] ?? 0}
          <Text style={styles.unit}>{unit}</Text>
        </Text>
      </View>
    ))}
  </View>
);

/**
 * Each figure takes flex 1, so the columns stay equally wide however long their values are.
 */
const styles = StyleSheet.create({
  figures: { flexDirection: 'row', paddingVertical: scaleSize(28), backgroundColor: '#FFFFFF' },
  figure: { flex: 1, alignItems: 'center', gap: scaleSize(10) },
  title: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  value: { fontSize: TEXT_FONTSIZE.TEXT_18_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  unit: { fontSize: TEXT_FONTSIZE.TEXT_11_SIZE, fontWeight: '400', color: TEXT_COLOR.T_999 },
});
