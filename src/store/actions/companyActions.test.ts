/*
 * Follows a company's registration from the stored record through the draft in the store to the
 * request that is sent, and checks the rules for its accounts. `submissionOf` turns the draft into
 * the submission, and `commitCompany` edits or adds depending on whether there is a `companyId`.
 * The first two tests share the store: the second relies on the first having left the draft as it
 * was at the start.
 */
import { companyApi, type StoredCompany } from '@/services/companyRegistrationService';
import { appStore } from '../appStore';
import { companyActions } from './companyActions';
import { areAccountsComplete, blankAccount, blankPerson, submissionOf, withFlag } from './companyDraft';

const { dispatch, getState } = appStore;
/**
 * Complete as it stands, so each test can spoil or change just the part it is about.
 */
const account = { ...blankAccount, accountType: 3, houseType: 1, name: '沈国平', account: '6214' };
const picture = (attachmentType: number, attachmentId: string) => ({ attachmentType, attachmentId });
/** Comes with a stored account, and doesn't go back. */
const ofTheCompany = { companyId: '610004' };
/**
 * Holds the awkward cases on purpose: flags of -1, two pictures of kind 4, and a person with a
 * picture but no phone.
 */
const stored: StoredCompany = {
  id: '610004',
  name: '苏州邻里家房产经纪有限公司',
  uccCode: '91320594MA1N9N29L8',
  legalPerson: '顾建良',
  legalPersonPhone: '13782366642',
  certificateCode: '320594198003028454',
  brandId: '11',
  brandName: '如择房产',
  countryId: '1',
  countryName: '工业园区',
  tradeId: '12',
  tradeName: '斜塘',
  address: '松涛街 188 号',
  isCloud: true,
  orgnzCompanyUserList: [{ name: '顾燕', phone: '', cardNo: '', cardImg: 'http://img/9' }],
  accountVOList: [{ ...account, id: 'a1', isDefault: -1, isNew: -1, ...ofTheCompany }],
  pictureMap: {
    1: [picture(1, 'front')],
    2: [picture(2, 'seal')],
    3: [picture(3, 'back')],
    4: [picture(4, 'old'), picture(4, 'licence')],
    5: [picture(5, 'bank')],
    7: [picture(7, 'p1'), picture(7, 'p2')],
  },
};

const edit = jest.spyOn(companyApi, 'postEditCompany');
const add = jest.spyOn(companyApi, 'postAddCompany');

test('a company that was sent back opens with all it had, stays after a failure, and leaves nothing once handed in', async () => {
  // Kept to show at the end that a successful submission returns every field of the draft to its
  // start.
  const fresh = getState().company;
  await dispatch(companyActions.dealwithEditCompanyInfo(stored));
  // Called without accounts, this must keep the loaded ones, which are expected in the request
  // further down.
  await dispatch(companyActions.updateCompanyAccount(undefined));
  // The draft holds `isCloud` as a number in which 0 means yes: the stored true becomes 0 here and
  // is sent as true again.
  expect(getState().company).toMatchObject({
    info_NextBtnStatus: 1,
    account_NextBtnStatus: 1,
    commit_NextBtnStatus: 1,
    addCompanyInfo: { isCloud: 0 },
  });

  const onSuccess = jest.fn();
  const submit = () => dispatch(companyActions.commitCompany(submissionOf(getState().company), onSuccess));
  // After the failure the callback stays uncalled and the `companyId` remains, so the second
  // attempt is again an edit of the same company.
  edit.mockRejectedValueOnce({ code: -1 });
  await submit();
  expect(onSuccess).not.toHaveBeenCalled();
  expect(getState().company.companyId).toBe('610004');

  edit.mockResolvedValueOnce();
  await submit();
  // The stored account came with its own id, a `companyId` and flags of -1. It goes back without
  // either id and with the flags of `blankAccount`.
  const { id: _id, ...sentAccount } = account;
  // Pictures are sorted by their kind: 1 and 3 are the two sides of the card, the later one of
  // kind 4 wins, and kind 7 keeps both of its pictures.
  expect(edit).toHaveBeenLastCalledWith(
    expect.objectContaining({
      companyId: '610004',
      company: expect.objectContaining({ isCloud: true, tradeId: '12' }),
      users: [{ name: '顾燕', phone: '', cardNo: '', cardImg: 'http://img/9', cardType: 1 }],
      accounts: [sentAccount],
      attachments: {
        legalPersonUp: 'front',
        legalPersonDown: 'back',
        tradeLicense: 'licence',
        publicAccount: 'bank',
        joinContracts: ['p1', 'p2'],
      },
    }),
  );
  expect(onSuccess).toHaveBeenCalledTimes(1);
  expect(getState().company).toEqual(fresh);
});

test('a new company is added, without the persons that were left blank', async () => {
  add.mockResolvedValueOnce();
  // One blank person is in the draft, yet `users` goes out empty.
  await dispatch(companyActions.updateCompanyRelevant([blankPerson]));
  await dispatch(companyActions.commitCompany(submissionOf(getState().company), jest.fn()));
  expect(add.mock.lastCall?.[0]).toMatchObject({ users: [], company: { isCloud: false } });
  expect(add.mock.lastCall?.[0]).not.toHaveProperty('companyId');
});

// Each part is laid over the complete account. A `houseType` of 2 also needs `bankSubName`, and an
// `accountType` of 2 needs `openBank`; in the last row an `isDefault` of -1 spoils an account that
// has its bank.
test.each([
  [{}, true],
  [{ accountType: -1 }, true],
  [{ houseType: 0 }, false],
  [{ houseType: 2 }, false],
  [{ houseType: 2, bankSubName: '斜塘支行' }, true],
  [{ accountType: 2 }, false],
  [{ accountType: 2, openBank: '中国银行' }, true],
  [{ accountType: 2, openBank: '中国银行', isDefault: -1 }, false],
])('an account with %p is complete: %p', (part, isComplete) =>
  expect(areAccountsComplete([{ ...account, ...part }])).toBe(isComplete),
);

test('one account at most is the default one, whatever was stored', () => {
  const flags = (accounts: (typeof account)[]) => accounts.map(({ isDefault }) => isDefault);
  const accounts = [1, -1, 0].map((isDefault) => ({ ...account, isDefault }));
  // The last argument is the flag's present value, which gets turned: -1 counts as off, so the
  // second account becomes the default and the first loses it. Passing 1 turns it off again and
  // leaves no default at all.
  const second = withFlag(accounts, 1, 'isDefault', -1);
  expect(flags(second)).toEqual([0, 1, 0]);
  expect(flags(withFlag(second, 1, 'isDefault', 1))).toEqual([0, 0, 0]);
});
