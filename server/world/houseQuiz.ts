import { orientations } from '@/core/utils/houseTables';
import type { VerifySubject } from '@/services/onlineSignRecords';
import type { House } from './houses';
import { type Random, seeded } from './random';

const OPTIONS = 4;

/** The right answer among wrong ones, in an order that tells nothing. */
function subject(desc: string, right: string, others: string[], random: Random): VerifySubject {
  const wrong = [...new Set(others)].filter((answer) => answer !== right);
  while (wrong.length >= OPTIONS) wrong.splice(random.int(0, wrong.length - 1), 1);
  const data = wrong.map((value) => ({ value, result: 0 }));
  data.splice(random.int(0, data.length), 0, { value: right, result: 1 });
  return { desc, data };
}

const rentTypes = ['整租', '合租'];
const decorations = ['简装', '毛坯', '精装'];

/** What somebody who knows a house to let can answer. */
export function quizOf(house: House): VerifySubject[] {
  const { building, community, floor, door, rooms, parlors, bathrooms, area, orientation, decoration, price } = house;
  const random = seeded(Number(house.id));
  const numbers = (right: number, steps: number[]) => steps.map((step) => right + step).filter((number) => number > 0);
  const layout = (more: number, wash = 0) => `${rooms + more}室${parlors}厅${bathrooms + wash}卫`;
  const ask = (desc: string, right: string, others: string[]) => subject(desc, right, others, random);
  const faces = orientation.map((face) => orientations[face]).join('、');
  return [
    ask(
      '门牌号',
      door,
      numbers(Number(door), [-100, -1, 1, 2, 100]).map((number) => String(number).padStart(door.length, '0')),
    ),
    ask('楼栋', building.index, [
      ...community.buildings.map(({ index }) => index),
      ...numbers(Number.parseInt(building.index, 10), [1, 2, 3]).map((number) =>
        building.index.replace(/^\d+/, String(number)),
      ),
    ]),
    ask(
      '所在楼层',
      `${floor}层`,
      numbers(floor, [-2, -1, 1, 2]).map((number) => `${number}层`),
    ),
    ask(
      '总楼层',
      `${building.floors}层`,
      numbers(building.floors, [-3, -1, 1, 2]).map((number) => `${number}层`),
    ),
    ask('户型', layout(0), [layout(1), layout(1, 1), layout(2, 1)]),
    ask(
      '建筑面积',
      `${area}m²`,
      numbers(area, [-17, -8, 9, 21]).map((number) => `${Math.round(number)}m²`),
    ),
    ask('朝向', faces, orientations),
    ask(
      '租金',
      `${price}元/月`,
      numbers(price, [-500, -300, 400, 800]).map((number) => `${number}元/月`),
    ),
    ask('租赁方式', rentTypes[(house.rentType ?? 1) - 1], rentTypes),
    ...(decoration === undefined ? [] : [ask('装修情况', decorations[decoration], decorations)]),
  ];
}
