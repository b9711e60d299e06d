/** The last segment of an address, without its query. It may be empty. */
export const getFileName = (address: string) => address.split('?')[0].split('/').pop() ?? '';

const MIME_TYPES: Record<string, string | undefined> = {
  jpeg: 'image/jpeg',
  jpe: 'image/jpeg',
  jpg: 'image/jpeg',
  png: 'image/png',
};

export const getFileMime = (address: string) => MIME_TYPES[address.split('?')[0].split('.').pop() ?? ''] ?? '';

/** Our picture addresses end in a photo id; an album wants to see that it is a picture. */
export function getPictureName(address: string) {
  const name = getFileName(address);
  return getFileMime(name) ? name : `${name}.jpg`;
}
