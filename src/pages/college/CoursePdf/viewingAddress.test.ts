/*
 * Checks that encoding changes only the last part of the address and never the name under which
 * the paper is saved.
 */
import { viewingAddress } from './viewingAddress';

test('a paper is kept under its own name, wherever it is read', () => {
  const url = 'https://files.example/2024/带看 清单(1).pdf';
  expect(viewingAddress(url, false)).toEqual({ address: url, fileName: '带看 清单(1).pdf' });
  expect(viewingAddress(url, true)).toEqual({
    address: 'https://files.example/2024/%E5%B8%A6%E7%9C%8B%20%E6%B8%85%E5%8D%95(1).pdf',
    fileName: '带看 清单(1).pdf',
  });
});
