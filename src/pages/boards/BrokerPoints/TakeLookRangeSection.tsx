/*
 * Lists where an agent shows most, filtered by period, kind of area and kind of house. The three
 * selectors write into one choice object, and that object is a dependency of the load, so a new
 * choice asks for a new list. The selectors stand outside the loaded part and stay on screen
 * whatever the state of the request; only the list beneath them depends on it.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { LoadedPart } from '@/component/shared/details/LoadedCard';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { TopRows } from '@/component/shared/figures/TopRows';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { personalCenterApi, type TakeLookTopQuery } from '@/services/personalCenterService';

/**
 * The place of each text matters, here and in the two lists below: its index plus one is what the
 * request carries. Reordering the texts would change what is asked for.
 */
const periods = ['近7天', '近1月'];
/**
 * Sent as searchScope: 1 for the first, 2 for the second.
 */
const ranges = ['小区', '商圈'];
/**
 * Sent as houseType: 1 for the first, 2 for the second.
 */
const houses = ['二手', '新房'];

/** The communities or trade areas where an agent shows most. */
export function TakeLookRangeSection({ Id }: { Id: string }) {
  // Each setter copies the other two fields, so changing the period keeps the area and the house
  // type. At first all three stand on their first entry, which is sent as 1, 1 and 1.
  const [choice, setChoice] = useState({ timeIndex: 0, rangeType: 0, houseType: 0 });
  const { timeIndex, rangeType, houseType } = choice;
  // Turns the zero-based indexes into the one-based codes of the query. Choosing 近1月, 商圈 and 二手
  // gives timeIndex 1, rangeType 1 and houseType 0, sent as timeType 2, searchScope 2 and
  // houseType 1. The casts are needed because adding one widens the type to number. The Id is a
  // dependency too, so that another agent does not keep the former one's list.
  const top = useLoad(
    (isQuiet) =>
      personalCenterApi.postTackLookTop(
        {
          houseType: (houseType + 1) as TakeLookTopQuery['houseType'],
          searchScope: (rangeType + 1) as TakeLookTopQuery['searchScope'],
          timeType: (timeIndex + 1) as TakeLookTopQuery['timeType'],
          agentId: Id,
        },
        !isQuiet,
      ),
    [choice, Id],
  );
  // A reply without hotHouseDetailVOS counts as an empty list and shows the empty state.
  return (
    <TitledCard title="带看范围" style={styles.card}>
      <DividerLine />
      <View style={styles.line}>
        <Text style={styles.text}>日期</Text>
        {periods.map((text, index) => (
          <Pressable
            key={text}
            onPress={() => setChoice({ ...choice, timeIndex: index })}
            hitSlop={8}
            accessibilityRole="button"
            aria-selected={index === timeIndex}
          >
            <Text style={[styles.text, index === timeIndex && styles.chosenText]}>{text}</Text>
          </Pressable>
        ))}
      </View>
      <View style={styles.ranges}>
        {ranges.map((text, index) => (
          <Pressable
            key={text}
            style={[styles.range, index === rangeType && styles.chosenRange]}
            onPress={() => setChoice({ ...choice, rangeType: index })}
            accessibilityRole="button"
            aria-selected={index === rangeType}
          >
            <Text style={[styles.rangeText, index === rangeType && styles.chosenRangeText]}>{text}</Text>
          </Pressable>
        ))}
      </View>
      <CaptionTabs
        captions={houses}
        index={houseType}
        onChange={(index) => setChoice({ ...choice, houseType: index })}
        isDark
      />
      <DividerLine />
      <LoadedPart load={top}>
        {({ hotHouseDetailVOS: roundList = [] }) =>
          roundList.length ? (
            <TopRows rows={roundList} />
          ) : (
            <EmptyStates Type="emptyData" StatesText="空空如也，暂无数据" />
          )
        }
      </LoadedPart>
    </TitledCard>
  );
}

/**
 * The chosen styles hold only what differs and must come after the base style in each array, since
 * later entries win. The hidden overflow on ranges clips the two halves to its rounded corners.
 */
const styles = StyleSheet.create({
  card: { minHeight: scaleSize(760) },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(32) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_666 },
  chosenText: { color: TEXT_COLOR.TITLE, fontWeight: FONT_WEIGHT },
  ranges: { flexDirection: 'row', borderRadius: scaleSize(8), overflow: 'hidden' },
  range: { flex: 1, height: scaleSize(68), alignItems: 'center', justifyContent: 'center', backgroundColor: '#F5F5F5' },
  chosenRange: { backgroundColor: '#E5EDF9' },
  rangeText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_999 },
  chosenRangeText: { color: TEXT_COLOR.THEME, fontWeight: FONT_WEIGHT },
});
