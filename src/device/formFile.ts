import { Platform } from 'react-native';

/** Adds a file of this device to a form. */
export async function appendFile(form: FormData, field: string, address: string, name: string) {
  if (Platform.OS === 'web') form.append(field, await (await fetch(address)).blob(), name);
  else form.append(field, { uri: address, type: 'multipart/form-data', name } as unknown as Blob);
}
