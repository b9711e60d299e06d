/*
 * Pins how a room is written when parts are missing and when a contract card appears. A commission
 * of 0 does not count, but an empty picture list does.
 */
import { hasVoucher, roomOf } from './signingRules';

test.each([
  [{ block: '3', blockCell: '2', floor: '15', roomNumber: '1502' }, '3幢-2单元-15层-1502'],
  [{ block: '3', floor: '15', roomNumber: '1502' }, '3幢---15层-1502'],
  [{ floor: '15', roomNumber: '1502' }, '----15层-1502'],
  [{}, '--------'],
])('the room of %j reads %s', (room, text) => expect(roomOf(room)).toBe(text));

test.each([
  [undefined, undefined, false],
  [{}, 0, false],
  [{ fileList: [] }, undefined, true],
  [undefined, 5000, true],
])('a voucher %j with a commission of %p is shown: %p', (voucher, commission, isShown) =>
  expect(hasVoucher(voucher, commission)).toBe(isShown),
);
