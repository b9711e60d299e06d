/**
 * Reads the whole content behind the address to count its bytes.
 */
export const fileSizeOf = async (address: string) => (await (await fetch(address)).blob()).size;
