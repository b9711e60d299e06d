/*
 * Shows a greeting, a short strip of calendar days and a grid of posters filtered by section.
 * Section and calendar type are independent states, each reloading only its own list. Tapping a
 * day does not filter this grid but opens MaterialCalendarList on that day.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PlaceTypeChips } from '@/component/shared/houseCards/PlaceTypeChips';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { type CalendarType, materialApi } from '@/services/postersService';
import { DayStrip } from '../parts/DayStrip';
import { HotCalendar } from '../parts/HotCalendar';
import { MaterialGrid } from '../parts/MaterialGrid';
import { Greeting } from './Greeting';

/**
 * The order is part of the request: a section's index plus one is sent as its type. "Pelqo早8点" at
 * index 0 asks for type 1, "最新活动" at index 3 for type 4. Add new names at the end, or the ones
 * behind them shift to another type.
 */
const sections = ['Pelqo早8点', '房产知识', '政策法规', '最新活动', '人事招聘', '其他素材'];

/** Ready posters by section, and those for the next days of the calendar. */
export default function MaterialHome() {
  const [section, setSection] = useState(0);
  // Wrapped in an object, so setting the same type once more still counts as a change and reloads
  // the days.
  const [calendar, setCalendar] = useState<{ type: CalendarType }>({ type: 2 });
  const { type } = calendar;
  // Depends on a plain number, so choosing the current section again does not start the list over.
  const materials = usePagedList((page) => materialApi.materialList({ size: 20, page, type: section + 1 }), [section]);
  // The page argument is left out on purpose of a fixed request: page 1 with 4 days, whatever page
  // the hook asks for.
  const days = usePagedList(() => materialApi.postCalendarList({ size: 4, page: 1, type }), [calendar]);

  // The tapped day goes along with the current type, since the next page needs that type to load
  // the calendar the id comes from. Chips work with string codes, so the index is turned into a
  // string for them and back into a number on choosing.
  return (
    <Page title="素材管理">
      <MaterialGrid
        list={materials}
        startsAtTitle
        onEndReachedThreshold={0.8}
        headerHeight={714}
        header={
          <>
            <Greeting />
            <HotCalendar type={type} onChange={(next) => setCalendar({ type: next })}>
              <View style={styles.days}>
                <DayStrip
                  hasPictures
                  days={days}
                  onPress={({ id, calendarDate }) =>
                    NavigationService.goPage(
                      { calendarId: id, calendarSelectIndex: type, calendarDate: calendarDate ?? '' },
                      'MaterialCalendarList',
                    )
                  }
                />
              </View>
            </HotCalendar>
          </>
        }
        titleHeight={96}
        title={
          <View style={styles.sections}>
            <PlaceTypeChips
              edge={scaleSize(24)}
              types={sections.map((typeName, place) => ({ typeCode: String(place), typeName }))}
              current={String(section)}
              onChoose={(place) => setSection(Number(place))}
            />
          </View>
        }
      />
    </Page>
  );
}

/**
 * sections has the same 96 as the titleHeight given to the grid, and the two must change together.
 */
const styles = StyleSheet.create({
  days: { height: scaleSize(310) },
  sections: { height: scaleSize(96), justifyContent: 'center', backgroundColor: '#F5F6F8' },
});
