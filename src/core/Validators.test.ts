import { Validators } from './Validators';

const { checkout_mobliePhone, checkout_ZUOJI, NumberRegular } = Validators;

test.each([
  [
    checkout_mobliePhone,
    ['13812345678', '19912345678'],
    ['12812345678', '1381234567', '138123456789', ' 13812345678', ''],
  ],
  [checkout_ZUOJI, ['0512-65551234', '051265551234', '65551234', '010-65551234-801'], ['13812345678', '0512', '']],
  [NumberRegular, ['0', '12', '12.5', '12.55'], ['12.555', '12.', '.5', '-1', '1e3', '']],
])('%p', (isValid, valid, invalid) => {
  expect(valid.filter((text) => !isValid(text))).toEqual([]);
  expect(invalid.filter((text) => isValid(text))).toEqual([]);
});
