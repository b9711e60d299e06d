/*
 * Checks which scanned addresses count as a scan-login and how the code is read out of one. The
 * path comes from the config itself, while the hosts are replaced for each test.
 */
import { config } from './config';
import { isScanLogin, loginCodeOf } from './ownAddress';

const scan = config.scanLogin;

// Works after the import because `isOwnAddress` reads the hosts at each call.
beforeEach(() => jest.replaceProperty(config, 'PLATFORM_HOSTS', ['platform.example']));
afterEach(() => jest.restoreAllMocks());

// The refused ones come close: `notplatform.example` lacks the dot before the own host, what
// stands before an `@` is no host, and `/../../` is resolved before the path is compared.
test.each([
  [`https://platform.example${scan}?code=A1`, true],
  [`https://pc.platform.example${scan}?code=A1`, true],
  [`http://platform.example${scan}?code=A1`, false],
  [`https://notplatform.example${scan}?code=A1`, false],
  [`https://evil.example${scan}?code=https://platform.example`, false],
  [`https://platform.example@evil.example${scan}?code=A1`, false],
  [`https://platform.example${scan}/../../auth/logout?code=A1`, false],
  ['https://platform.example/gateway/house/delete?id=1', false],
  [JSON.stringify({ QRCodeType: 'borrowStoreKey', storeId: `https://platform.example${scan}` }), false],
])('%s is taken for a scan-login: %p', (address, expected) => expect(isScanLogin(address)).toBe(expected));

test('the login code is the first value of the query, whatever follows it', () => {
  expect(loginCodeOf(`https://platform.example${scan}?code=A1&x=2`)).toBe('A1');
  // The query is decoded: %2B becomes + and %3D becomes =.
  expect(loginCodeOf(`https://platform.example${scan}?code=a%2Bb%3D`)).toBe('a+b=');
  expect(loginCodeOf(`https://platform.example${scan}`)).toBe('');
});
