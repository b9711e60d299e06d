/*
 * Checks the two steps between a web page and the share sheet: readPageWords turning a message
 * into known fields, and sharedPage filling gaps from the page and the config.
 */
import { config } from '@/core/config';
import { readPageWords } from './readPageWords';
import { sharedPage } from './sharedPage';

// toEqual ignores undefined properties, so {} also matches a result whose two fields are present
// but undefined.
test.each([
  ['{"nativeTitle":"年度账单"}', { nativeTitle: '年度账单' }],
  ['{"jsOpenShareMod":{"title":"账单"}}', { jsOpenShareMod: { title: '账单' } }],
  ['{"nativeTitle":1,"jsOpenShareMod":"x"}', {}],
  ['null', {}],
  ['网页', {}],
])('a page that says %s tells the app %j', (data, words) => expect(readPageWords(data)).toEqual(words));

test('what a page does not say about itself the app adds, and no address but one of the web is shared', () => {
  const page = { title: '年度账单', url: 'https://a.example/bill' };
  const shared = {
    title: '我的一年',
    desc: '135 次带看',
    url: 'https://a.example/share',
    img: 'https://a.example/1.jpg',
  };
  expect(sharedPage(shared, page)).toEqual(shared);
  const usual = { title: '年度账单', desc: '', url: page.url, img: config.noticeThumbnail };
  expect(sharedPage({ url: 'javascript:alert(1)', img: 'file:///etc/passwd' }, page)).toEqual(usual);
  expect(sharedPage(undefined, page)).toEqual(usual);
});
