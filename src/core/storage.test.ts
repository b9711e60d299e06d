/*
 * Checks that stored values survive a restart with their types, and that cached values are kept
 * apart by user.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { AppStorage } from './AppStorage';
import { UserCache } from './UserCache';

test('values keep their types over a restart; what does not parse reads as null', async () => {
  for (const [key, value] of Object.entries({ no: false, zero: 0, list: [1], none: undefined }))
    AppStorage.save(key, value);
  await AppStorage.flush();
  await AsyncStorage.setItem('broken', '{');
  // Counted after the direct write of `broken`, which goes through the same mock; saving an equal
  // list again must add no call.
  const written = jest.mocked(AsyncStorage.setItem).mock.calls.length;
  AppStorage.save('list', [1]);
  await AppStorage.flush();
  expect(AsyncStorage.setItem).toHaveBeenCalledTimes(written);

  // A fresh module registry gives an `AppStorage` with nothing in memory, as after a restart.
  await jest.isolateModulesAsync(async () => {
    // Hands the same storage to the new registry, so that the values written above are found.
    jest.doMock('@react-native-async-storage/async-storage', () => ({ __esModule: true, default: AsyncStorage }));
    const { AppStorage: restarted } = require('./AppStorage') as typeof import('./AppStorage');
    await restarted.init();
    expect(['no', 'zero', 'list', 'none', 'broken'].map((key) => restarted.get(key))).toEqual([
      false,
      0,
      [1],
      null,
      null,
    ]);
  });
});

// Changing `Id` is what switches the user here.
test('each user finds the values of their own again', () => {
  AppStorage.save('Id', 'a');
  UserCache.save('appTheme', 'elderly');
  AppStorage.save('Id', 'b');
  expect(UserCache.get('appTheme')).toBeNull();
  UserCache.save('appTheme', 'default');
  AppStorage.save('Id', 'a');
  expect(UserCache.get('appTheme')).toBe('elderly');
  UserCache.delete('appTheme');
  expect(UserCache.get('appTheme')).toBeNull();
});
