import * as SecureStore from 'expo-secure-store';

const KEY = 'password';

/** The remembered sign-in password: the phone's secure store is the only place that holds it. */
export const credentialStore = {
  read: () => SecureStore.getItem(KEY),
  save: (password: string) => SecureStore.setItem(KEY, password),
  forget: () => SecureStore.deleteItemAsync(KEY),
};
