/** None, one or two days "YYYY-MM-DD", the earlier first. */
export type DayRange = readonly string[];

/** What a range becomes when a day is tapped. */
export type TapRule = (range: DayRange, day: string) => DayRange;

/** The second tap completes the range, a third one starts over. */
export const completeRange: TapRule = (range, day) => (range.length === 1 ? [range[0], day].sort() : [day]);

/** The first tap is a range of one day; a tap before it moves its start, any other its end. */
export const stretchRange: TapRule = ([first, last], day) => {
  if (!first) return [day, day];
  return day < first ? [day, last] : [first, day];
};

export const singleDay: TapRule = (_range, day) => [day];
