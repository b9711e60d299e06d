/*
 * Checks where units change, that trailing zeros vanish, and that decimals are held between 0 and
 * 4.
 */
import { formatFileSize } from './fileSize';

test.each([
  [512, 3, '512 Bytes'],
  [1025, 3, '1.001 KB'],
  [1536, 3, '1.5 KB'],
  [1048576, 3, '1 MB'],
  [1300000, 9, '1.2398 MB'],
  [1300000, -1, '1 MB'],
])('%p bytes with %p decimals are %p', (bytes, decimals, text) => expect(formatFileSize(bytes, decimals)).toBe(text));
