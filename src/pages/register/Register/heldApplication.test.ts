/*
 * Checks which source wins when a held application is turned into the personal form.
 */
import { personalFormOf } from './heldApplication';

const proof = { phone: '13905120009', code: '123456' };
const store = {
  groupId: 'g1',
  companyId: 'c1',
  storeId: 's1',
  region: 'sz',
  storeName: '',
  storeAddress: '',
  storeOwner: '',
};

test('what is held fills the form, but city and store are those chosen now', () => {
  // The empty phone is filtered out, so the proven one stays; the held region and store are
  // overwritten.
  const application = { name: '罗琪', cellPhone: '', region: 'wx', storeId: 's9', status: 2 };
  expect(personalFormOf('sz', proof, { application, status: 2 }, store)).toMatchObject({
    name: '罗琪',
    cellPhone: proof.phone,
    region: 'sz',
    storeId: 's1',
    isEditForm: true,
  });
  // A status of '0' counts as 0, which locks the form.
  expect(personalFormOf('sz', proof, { application, status: '0' })).toMatchObject({ storeId: '', isEditForm: false });
});
