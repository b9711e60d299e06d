/*
 * Filters a fixed list of made-up orders by day, hour, state and house name, all in memory. The
 * week calendar, the filter panels, the hour picker and the search layer write to state, and each
 * render works out the visible orders from it. The calendar and the date panel share the same
 * days, so a change in one shows in the other.
 */
import dayjs from 'dayjs';
import Search from 'lucide-react-native/icons/search';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Cell } from '@/component/PQComponent';
import { ChoicesPanel } from '@/component/shared/filters/ChoicePanel';
import { FilterBar } from '@/component/shared/filters/FilterBar';
import { NothingFound } from '@/component/shared/lists/NothingFound';
import { SearchLayer } from '@/component/shared/lists/SearchLayer';
import { Page } from '@/component/shared/page/Page';
import { DateRangePanel } from '@/component/shared/pickers/DateRangePanel';
import type { DayRange } from '@/component/shared/pickers/range';
import { usePickers } from '@/component/shared/pickers/usePickers';
import { WeekCalendar } from '@/component/shared/pickers/WeekCalendar';
import { scaleSize } from '@/core/metrics';

const states = [
  { label: '待拍摄', value: 0 },
  { label: '拍摄中', value: 10 },
  { label: '已完成', value: 30 },
];
const hours = ['9:00-10:00', '14:00-15:00'];

/**
 * Built once when the module loads, so the days stay fixed relative to that moment. They run from
 * four days back (index 0) to three days ahead (index 7), then repeat. Index 4 gives 百合府 5幢,
 * today, with the first hour and the second state.
 */
const orders = Array.from({ length: 24 }, (_, index) => ({
  id: index,
  house: `${['玉兰邻里', '百合府', '湖滨花园'][index % 3]} ${index + 1}幢`,
  day: dayjs()
    .add((index % 8) - 4, 'day')
    .format('YYYY-MM-DD'),
  hour: hours[index % 2],
  state: states[index % 3],
}));

/** How a list is filtered and searched, and led by a calendar. */
export default function FilterDemo() {
  const { pick } = usePickers();
  const [chosen, setChosen] = useState<readonly number[]>([]);
  // Empty means no day filter, one entry means that single day, and two are the first and last
  // day, both included.
  const [days, setDays] = useState<DayRange>([]);
  const [hour, setHour] = useState('');
  const [text, setText] = useState('');
  const [isSearching, setSearching] = useState(false);

  const pickHour = async () => {
    const choice = await pick({ data: [hours], selected: [hour], canReset: true });
    // A dismissed pick leaves the hour alone, while a choice without a first value becomes the
    // empty text and lifts the hour filter.
    if (choice) setHour(String(choice.values[0] ?? ''));
  };
  // All four conditions must hold, and one whose filter is empty lets every order through. Days
  // compare as plain strings, which follows the calendar only because both sides are YYYY-MM-DD.
  const found = orders.filter(
    (order) =>
      (chosen.length === 0 || chosen.includes(order.state.value)) &&
      (!days[0] || (days[0] <= order.day && order.day <= (days[1] ?? days[0]))) &&
      (!hour || hour === order.hour) &&
      order.house.includes(text),
  );

  return (
    <Page title="筛选演示" rightIcon={Search} rightIconLabel="搜索" rightClick={() => setSearching(true)}>
      <WeekCalendar
        day={days[0] ?? dayjs().format('YYYY-MM-DD')}
        marked={orders.map(({ day }) => day)}
        startsOnMonday
        onDayPress={(day) => setDays([day])}
      />
      <FilterBar
        filters={[
          {
            label: '预约日期',
            text: days.join('\n'),
            // The props handed in come first, so the value and onConfirm given here win over any
            // of the same name.
            panel: (panel) => <DateRangePanel {...panel} value={days} onConfirm={setDays} />,
          },
          { label: '拍摄时间', text: hour, onPress: pickHour },
          {
            label: '实勘状态',
            text: chosen.length ? '实勘状态' : '',
            panel: (panel) => (
              <ChoicesPanel {...panel} title="实勘状态" options={states} value={chosen} onConfirm={setChosen} />
            ),
          },
        ]}
      >
        <ScrollView style={styles.list}>
          {found.map(({ id, house, day, hour: time, state }) => (
            <Cell key={id} title={house} content={`${day} ${time} ${state.label}`} />
          ))}
          {found.length === 0 && <NothingFound keyword={text} />}
        </ScrollView>
      </FilterBar>
      <SearchLayer
        isOpen={isSearching}
        placeholder="请输入楼盘名称"
        text={text}
        onSearch={(next) => {
          // Searching closes the layer and takes over the text; cancelling only closes it, so the
          // earlier search stays in force.
          setSearching(false);
          setText(next);
        }}
        onCancel={() => setSearching(false)}
      />
    </Page>
  );
}

const styles = StyleSheet.create({ list: { flex: 1, paddingHorizontal: scaleSize(32) } });
