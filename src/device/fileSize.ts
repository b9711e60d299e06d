import { File } from 'expo-file-system';

/** In bytes. */
export const fileSizeOf = async (address: string) => new File(address).size;
