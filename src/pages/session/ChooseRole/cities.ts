/*
 * Groups cities under the capital first letter of their spelling, and filters them by name or
 * spelling.
 */
import type { UserCity } from '@/services/accountService';

interface CityGroup {
  /** A capital letter; "#" for cities that came without a spelling. */
  groupName: string;
  data: UserCity[];
}

export function groupCities(cities: UserCity[]): CityGroup[] {
  const groups = new Map<string, UserCity[]>();
  for (const city of cities) {
    // 'beijing' gives 'B'; a missing or empty pinyin falls back to '#', which sorts before the
    // letters.
    const letter = (city.pinyin || '#')[0].toUpperCase();
    groups.set(letter, [...(groups.get(letter) ?? []), city]);
  }
  return [...groups].sort(([one], [other]) => (one < other ? -1 : 1)).map(([groupName, data]) => ({ groupName, data }));
}

export function searchCities(cities: UserCity[], text: string) {
  const wanted = text.toLowerCase();
  return cities.filter(({ cityName, pinyin }) => cityName.includes(wanted) || (pinyin ?? '').includes(wanted));
}
