import dayjs from 'dayjs';
import { Solar } from 'lunar-typescript';
import type { CalendarEntry } from '@/services/postersService';
import { DAY_SIZE, dayMaterial, SECTION_SIZE, sectionMaterial } from './materialTexts';

const FESTIVALS = 1;
const SOLAR_TERMS = 2;
const YEAR = 366;

type Day = Omit<CalendarEntry, 'imageUrl'> & { type: number };

/** The solar terms and the festivals of a year from today on, the next first. */
function daysFrom(today: dayjs.Dayjs): Day[] {
  return Array.from({ length: YEAR }, (_, dayCont) => {
    const date = today.add(dayCont, 'day');
    const solar = Solar.fromYmd(date.year(), date.month() + 1, date.date());
    const lunar = solar.getLunar();
    const [festival] = [...lunar.getFestivals(), ...solar.getFestivals()];
    const calendarDate = date.format('YYYY-MM-DD');
    const dayOf = (type: number, name?: string): Day[] =>
      name
        ? [
            {
              id: `${calendarDate}-${type}`,
              type,
              name,
              calendarDate,
              week: `星期${solar.getWeekInChinese()}`,
              dayCont,
            },
          ]
        : [];
    return [...dayOf(SOLAR_TERMS, lunar.getJieQi()), ...dayOf(FESTIVALS, festival)];
  }).flat();
}

let counted: { from: string; days: Day[] } | undefined;

export function calendarDays() {
  const today = dayjs().startOf('day');
  const from = today.format('YYYY-MM-DD');
  if (counted?.from !== from) counted = { from, days: daysFrom(today) };
  return counted.days;
}

const pictures = (count: number, prefix: string) => Array.from({ length: count }, (_, index) => `${prefix}-${index}`);

/** The pictures of a section, by which the materials are known. */
export const materialsOfSection = (section: number) =>
  sectionMaterial(section, 0) ? pictures(SECTION_SIZE, `material-${section}`) : [];

/** Of its card in the calendar. */
export const cardPictureOf = ({ name }: Pick<Day, 'name'>) => `dayCard-${name}`;

const picturesOfDay = ({ name }: Pick<Day, 'name'>) => pictures(DAY_SIZE, `day-${name}`);

/** Those for a day of the calendar; of any other day what is published every morning. */
export function materialsOfDate(date: string) {
  const found = calendarDays().filter(({ calendarDate }) => calendarDate === date);
  return found.length ? found.flatMap(picturesOfDay) : materialsOfSection(1);
}

/** What a material says, by the id of its picture. */
export function materialText(pictureId: string) {
  const [kind, of, number] = pictureId.split('-');
  if (kind === 'material') return sectionMaterial(Number(of), Number(number));
  return kind === 'day' && isName(of) ? dayMaterial(of, Number(number)) : undefined;
}

/** The day whose card a picture is of. */
export function dayOfCard(pictureId: string) {
  const [kind, name] = pictureId.split('-');
  return kind === 'dayCard' && isName(name) ? name : undefined;
}

/** It becomes part of a drawing. */
const isName = (text: string) => /^[\u4e00-\u9fff]{1,14}$/.test(text);
