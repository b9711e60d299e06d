/*
 * Checks the way from a stored demand to a form and on to the input that is sent, together with
 * the messages for incomplete forms. The records below are complete, and the cases spoil one or
 * two fields of them at a time.
 */
import {
  type FindPlaces,
  missingIn,
  newHomeForm,
  newHomeInput,
  rentForm,
  rentInput,
  tradeForm,
  tradeInput,
} from './demandForms';

const stored = {
  price: '300-500',
  square: '90-120',
  roomInfo: '2室-3室',
  decoration: '简装,精装',
  floor: '',
  face: '东',
  bulidingAge: '5年以内',
  tradeId: '11,12',
};
const trade = { ...stored, purpose: '改善', usage: '别墅', paymentMode: '全款', purchaseCycle: 3 };
const rent = { ...stored, rentMode: '合租', paymentMode: '押一付一', rentTime: '1年', checkInTime: '2026-03-05' };
const known = ['11', '12'];
/**
 * Stands in for the loaded districts: ids other than 11 and 12 are dropped, as for a place in
 * another city.
 */
const findPlaces: FindPlaces = (rows) =>
  rows.filter(({ id }) => known.includes(id)).map(({ id }) => ({ id, name: `商圈${id}`, districtName: '园区' }));

test('a stored demand goes out as it came, with the choices of code 0', () => {
  const { decoration, face, bulidingAge, tradeId, roomInfo } = stored;
  const common = { decoration, face, bulidingAge, tradeId, roomInfo, priceFrom: '300', priceTo: '500' };
  expect(tradeInput(tradeForm(trade), findPlaces)).toMatchObject({
    ...common,
    purchaseCycle: 3,
    tradeInfo: '商圈11,商圈12',
  });
  expect(rentInput(rentForm(rent), findPlaces)).toMatchObject({ ...common, checkInTime: '2026-03-05' });

  // Codes become texts in the form and codes again on the way out: 2 turns into 期房 and back. A
  // missing purpose is '' in the form and goes out as null.
  const newHome = { roomsFrom: '2', roomsTo: '3', houseCheckoutType: 2, propertyType: 1, paymentMode: 4, face: '东' };
  const form = newHomeForm({ ...newHome, propertyPurpose: undefined });
  expect(form).toMatchObject({ rooms: ['2室', '3室'], houseCheckoutType: '期房', propertyPurpose: '' });
  expect(newHomeInput(form, findPlaces)).toMatchObject({ ...newHome, propertyPurpose: null });
});

test('ranges go out in order, also when the typing has not ended', () => {
  // Compared by their leading numbers, so 3室 and 1室 are swapped just like 500 and 300.
  const form = { ...tradeForm(trade), price: ['500', '300'], rooms: ['3室', '1室'] } as const;
  expect(tradeInput(form, findPlaces)).toMatchObject({ priceFrom: '300', priceTo: '500', roomInfo: '1室-3室' });
});

// The order of the checks matters: the rent without trade area and date is told about the trade
// area first. A price of 300 without a dash leaves the upper end empty.
test.each([
  [tradeForm(), '请选择购房目的'],
  [rentForm(), '请选择租赁方式'],
  [tradeForm({ ...trade, price: '300' }), '请填写心理价位'],
  [tradeForm({ ...trade, square: '' }), '请填写面积'],
  [tradeForm({ ...trade, roomInfo: '' }), '请选择居室'],
  [rentForm({ ...rent, tradeId: '', checkInTime: '' }), '请选择商圈'],
  [tradeForm({ ...trade, tradeId: 'of another city' }), '请选择商圈'],
  [rentForm({ ...rent, checkInTime: '' }), '请选择入住日期'],
  [rentForm(rent), undefined],
])('the first thing that lacks is named (%#)', (form, text) => expect(missingIn(form, findPlaces)).toBe(text));
