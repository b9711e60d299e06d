import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useNewDay } from '@/component/shared/page/useNewDay';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { useLoad } from '@/core/hooks/useLoad';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { CalendarType } from '@/services/postersService';

const types: { type: CalendarType; text: string }[] = [
  { type: 2, text: '节气' },
  { type: 1, text: '节日' },
];

interface Props {
  type: CalendarType;
  /** Also when the shown one is tapped again: its days are then loaded anew. */
  onChange: (type: CalendarType) => void;
  /** The days. */
  children: ReactNode;
}

/** The days to come that have posters of their own. */
export function HotCalendar({ type, onChange, children }: Props) {
  // The lunar calendar is too large for the script that all screens share.
  const today = useLoad(async () => (await import('./todayLine')).todayLine(), []);
  useNewDay(() => {
    today.reload();
    onChange(type);
  });
  return (
    <View style={styles.calendar}>
      <View style={styles.head}>
        <Text style={styles.title}>热门日历</Text>
        <Text style={styles.today}>{today.data}</Text>
      </View>
      <CaptionTabs
        captions={types.map(({ text }) => text)}
        index={types.findIndex((one) => one.type === type)}
        onChange={(place) => onChange(types[place].type)}
        style={styles.types}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  calendar: { backgroundColor: '#FFFFFF' },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: scaleSize(84),
    marginHorizontal: scaleSize(24),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  title: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  today: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  types: { width: scaleSize(300) },
});
