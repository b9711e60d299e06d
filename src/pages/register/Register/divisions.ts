import type { WheelValue } from '@/component/PQComponent/wheel/wheelData';

type Names = Record<string, string>;

/** China's administrative divisions, each level a record of code to name. */
interface Divisions {
  province_list: Names;
  city_list: Names;
  county_list: Names;
}

/** The codes of a place begin with the digits of the place it lies in. */
const within = (names: Names, outer = '', digits = 0) =>
  Object.entries(names).filter(([code]) => outer && code.startsWith(outer.slice(0, digits)));

const codeOf = (places: [code: string, name: string][], name?: WheelValue) =>
  places.find((place) => place[1] === name)?.[0] ?? '';

const namesOf = (places: [code: string, name: string][]) => places.map(([, name]) => name);

/** Where a chosen province, city and county lie in the table; an empty code where the table lacks one. */
export function placeOf({ province_list, city_list, county_list }: Divisions, [province, city, county]: WheelValue[]) {
  const provinceId = codeOf(Object.entries(province_list), province);
  const cityId = codeOf(within(city_list, provinceId, 2), city);
  const countryId = codeOf(within(county_list, cityId, 4), county);
  return { provinceId, cityId, countryId };
}

/** The three columns of the wheel, which follow one another. */
export const placeColumns = (divisions: Divisions) => (chosen: readonly WheelValue[]) => {
  const { provinceId, cityId } = placeOf(divisions, [...chosen]);
  return [
    Object.values(divisions.province_list),
    namesOf(within(divisions.city_list, provinceId, 2)),
    namesOf(within(divisions.county_list, cityId, 4)),
  ];
};

interface PlaceCodes {
  provinceId?: string;
  cityId?: string;
  countryId?: string;
}

/** The names of a stored place; none where a code is absent or unknown. */
export const placeNames = (
  { province_list, city_list, county_list }: Divisions,
  { provinceId = '', cityId = '', countryId = '' }: PlaceCodes,
) => [province_list[provinceId] ?? '', city_list[cityId] ?? '', county_list[countryId] ?? ''];

/** 江苏省苏州市姑苏区; a municipality is its own city. */
export const placeText = ([province, city, county]: string[]) => province + (city === province ? '' : city) + county;
