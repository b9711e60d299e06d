/*
 * Runs isContractAgencyFee over a table of contracts and users, each with the expected answer. The
 * cases vary one base row, so a case shows just what makes it differ.
 */
import { isContractAgencyFee } from './isContractAgencyFee';

/**
 * The first two users share a role and differ only in `mayCharge`, whereas the administrator lacks
 * that right and gets by on his role number.
 */
const agent = { mayCharge: false, roleNum: '040' };
const cashier = { mayCharge: true, roleNum: '040' };
const administrator = { mayCharge: false, roleNum: '001' };
const row = { contractStatus: 5, contractSignMode: 1, isAllPay: 0, isSelf: 0 } as const;

// Some statuses are strings, such as '6' and '7', to cover the conversion to a number.
test.each([
  ['with the right', row, cashier, true],
  ['without the right', row, agent, false],
  ['with the right, but only sharing in the deal', { ...row, mayCollectFee: false }, cashier, false],
  ['paid', { ...row, isAllPay: 1 }, cashier, false],
  ['only approved', { ...row, contractStatus: 3 }, cashier, false],
  ['transferred', { ...row, contractStatus: '7' }, cashier, false],
  ['sealed, of another agent', { ...row, contractStatus: 4, contractSignMode: 2 }, cashier, false],
  ['the same for the administrator', { ...row, contractStatus: 4, contractSignMode: 2 }, administrator, true],
  ['his own', { ...row, contractStatus: '6', contractSignMode: 2, isSelf: 1 }, agent, true],
] as const)('the fee of a contract: %s', (_, contract, user, isOffered) => {
  expect(isContractAgencyFee(contract, user)).toBe(isOffered);
});
