/*
 * Runs contractActions over a table of cases. Each row lays a few facts over a common base and
 * expects the exact list, order included, since toEqual compares arrays place by place. The base
 * is an agent's own contract with nothing paid, so a row names only what sets it apart.
 */
import { contractActions, type Facts } from './contractActions';

const all = {
  contractModulescontractAction: true,
  contractModulescontractAudit: true,
  contractModulescontractAuditPreowned: true,
  contractModulescontractCharge: true,
  contractModulescontractSeeRecord: true,
};
/**
 * Without either audit right the agent cannot review, so the review actions stay away from the
 * rows that keep this set.
 */
const agent = { ...all, contractModulescontractAudit: false, contractModulescontractAuditPreowned: false };
/**
 * The revenue of 100 is the measure for `received` in the rows: 40 is a part, 100 is all, 140 is
 * more than was due.
 */
const signed: Facts['contract'] = { contractStatus: 5, contractSignMode: 1, signType: 1, isSelf: 1, revenue: 100 };
/**
 * The role is not '001', so whether money may be collected hangs on the contract alone unless a
 * row changes the role.
 */
const facts: Facts = {
  contract: signed,
  received: 0,
  isRental: false,
  isSimple: false,
  rights: agent,
  roleNum: '100',
};
const isSealedOnline = { ...signed, contractStatus: 4, signType: 2 } as const;
/**
 * Sign mode 2 and isSelf 0 close two of the three ways to collect. Only the role '001' is left,
 * which the two rows using this contract tell apart.
 */
const others = { ...signed, contractSignMode: 2, isSelf: 0 } as const;

// The facts of a row are spread one level deep, so a row with a `contract` replaces the whole
// contract. That is why such rows start again from `signed`.
test.each<[string, Partial<Facts>, string[]]>([
  ['nothing has come', {}, ['preview', 'collect']],
  ['the amount is not known', { received: undefined }, ['preview', 'collect']],
  ['all has come', { received: 100 }, ['preview', 'receipts']],
  ['a part has come', { received: 40 }, ['collectRest', 'preview', 'receipts']],
  ['more has come than was due', { received: 140 }, ['collectRest', 'preview', 'receipts']],
  ['in the simple form', { received: 40, isSimple: true }, ['collectRest', 'receipts']],
  ['shared in', { received: 40, contract: { ...signed, mayCollectFee: false } }, ['preview', 'receipts']],
  ['still a draft', { contract: { ...signed, contractStatus: 1 } }, ['preview']],
  ['closed with a part paid', { received: 40, contract: { ...signed, contractStatus: 100 } }, ['preview', 'receipts']],
  ['void with a part paid', { received: 40, contract: { ...signed, contractStatus: -1 } }, ['preview', 'receipts']],
  ['a sale to review', { rights: all, fwStatus: 'Pending' }, ['preview', 'review']],
  ['papers to review', { rights: all, fwStatus: 'Pending', isRental: true }, ['preview', 'backupFiles']],
  [
    'papers to review, a part paid',
    { rights: all, fwStatus: 'Pending', isRental: true, received: 40 },
    ['preview', 'backupFiles'],
  ],
  ['reviewed', { rights: all, fwStatus: 'Processed' }, ['preview']],
  ["somebody else's with a named agent", { contract: others, received: 40 }, ['preview']],
  ['the same for a store owner', { contract: others, roleNum: '001' }, ['preview', 'collect']],
  ['on the phones of the parties', { contract: isSealedOnline }, ['preview', 'collect', 'signing']],
  ['a rental on phones', { contract: isSealedOnline, isRental: true }, ['preview', 'collect']],
  ['without the right to act', { rights: {} }, []],
])('%s', (_, more, actions) => expect(contractActions({ ...facts, ...more })).toEqual(actions));
