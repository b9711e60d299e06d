/** The last segment of an address, without its query. It may be empty. */
export const getFileName = (address: string) => address.split('?')[0].split('/').pop() ?? '';

/** A path on the phone as an address. */
export const toFileAddress = (path: string) => (path.startsWith('/') ? `file://${path}` : path);

const OFFICE = 'application/vnd.openxmlformats-officedocument';
const EXTENSIONS: [type: string, extensions: string][] = [
  ['image/jpeg', 'jpeg jpe jpg'],
  ['image/png', 'png'],
  ['application/pdf', 'pdf'],
  ['application/vnd.ms-excel', 'xla xlc xlm xls xlt xlw'],
  ['application/vnd.ms-powerpoint', 'ppt pps ppa'],
  [`${OFFICE}.presentationml.presentation`, 'pptx'],
  ['application/msword', 'doc dot'],
  [`${OFFICE}.wordprocessingml.document`, 'docx'],
  [`${OFFICE}.wordprocessingml.template`, 'dotx'],
];
const MIME_TYPES = new Map(EXTENSIONS.flatMap(([type, list]) => list.split(' ').map((extension) => [extension, type])));

/** Empty for a kind of file that is not told apart. */
export const getFileMime = (address: string) =>
  MIME_TYPES.get(address.split('?')[0].split('.').pop()?.toLowerCase() ?? '') ?? '';

/** Our picture addresses end in a photo id; an album wants to see that it is a picture. */
export function getPictureName(address: string) {
  const name = getFileName(address);
  return getFileMime(name).startsWith('image/') ? name : `${name}.jpg`;
}
