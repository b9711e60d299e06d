import { path } from './path';

test.each([
  [path('/house', 'a/../b?x=1'), '/house/a%2F..%2Fb%3Fx%3D1'],
  [
    path('/house', 5, { region: 'sz', name: '湖&滨', none: undefined }),
    '/house/5?region=sz&name=%E6%B9%96%26%E6%BB%A8',
  ],
  [path('/send?token=1', { a: 0 }), '/send?token=1&a=0'],
])('%s', (address, expected) => expect(address).toBe(expected));
