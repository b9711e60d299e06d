/*
 * Pairs a strip of calendar days with a grid of the posters for the chosen day. Two states drive
 * two paged lists: the calendar type reloads the days, the chosen day reloads the posters. Params
 * only give the starting values, so the page opens on the day tapped elsewhere and goes its own
 * way from there.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { type CalendarType, materialApi } from '@/services/postersService';
import { DayStrip } from '../parts/DayStrip';
import { HotCalendar } from '../parts/HotCalendar';
import { MaterialGrid } from '../parts/MaterialGrid';

interface Params {
  /** The day that the user has tapped. */
  calendarId?: string;
  calendarDate?: string;
  /**
   * Decides which calendar is open at first; 2 when left out.
   */
  calendarSelectIndex?: CalendarType;
}

/** All solar terms and festivals of a year, with the posters for each. */
export default function MaterialCalendarList({ params }: ScreenProps<Params>) {
  const { calendarSelectIndex = 2 } = params;
  // The id marks the day in the strip and the date fetches its posters, so both are set together.
  const [chosen, setChosen] = useState({ id: params.calendarId ?? '', date: params.calendarDate ?? '' });
  // Kept in an object so that each choice is a new dependency: setting the same type again still
  // reloads the days, which a bare number would not do.
  const [calendar, setCalendar] = useState({ type: calendarSelectIndex });
  const { type } = calendar;
  const days = usePagedList((page) => materialApi.postCalendarList({ size: 20, page, type }), [calendar]);
  const materials = usePagedList(
    (page) => materialApi.materialList({ size: 20, page, isDelete: 0, calendarTime: chosen.date }),
    [chosen],
  );

  // firstId is given only while the type is the one the page opened with, because the id from
  // params belongs to that calendar. Switching the type leaves chosen alone, so the posters stay
  // until another day is tapped.
  return (
    <Page title="素材管理">
      <MaterialGrid
        list={materials}
        onEndReachedThreshold={0.2}
        headerHeight={424}
        header={
          <HotCalendar type={type} onChange={(next) => setCalendar({ type: next })}>
            <View style={styles.days}>
              <DayStrip
                days={days}
                chosenId={chosen.id}
                firstId={type === calendarSelectIndex ? params.calendarId : undefined}
                onPress={({ id, calendarDate = '' }) => setChosen({ id, date: calendarDate })}
                onEnd={days.loadNext}
              />
            </View>
          </HotCalendar>
        }
        titleHeight={86}
        title={
          <View style={styles.title}>
            <Text style={styles.titleText}>每日推荐</Text>
          </View>
        }
      />
    </Page>
  );
}

/**
 * The title's height repeats the titleHeight of 86 passed to MaterialGrid; change both together.
 */
const styles = StyleSheet.create({
  days: { height: scaleSize(236) },
  title: {
    height: scaleSize(86),
    justifyContent: 'center',
    paddingHorizontal: scaleSize(24),
    backgroundColor: '#F5F6F8',
  },
  titleText: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
});
