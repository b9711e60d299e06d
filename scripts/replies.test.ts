/*
 * Compares what the platform answers with what the services read. An invented area with known
 * faults goes through the same comparison as the real ones, which proves that faults are found;
 * the real areas must then show none.
 */
import { differingReplies } from './replyTypes';

/** One area as another colleague might add it, with a fault of every kind. */
const example = {
  'src/core/api/examplePaths.ts': `export const examplePaths = { EXAMPLE_LIST: '/example/list', EXAMPLE: '/example' };`,
  'src/services/exampleService.ts': `
    import { request } from '@/core/http/request';
    import type { PagedListReply } from '@/core/paging/pageLoader';
    import { examplePaths } from '@/core/api/examplePaths';
    interface Row { id: string; price: number; agent?: { name: string } }
    const read = <T>(url: string, params: object) => request<T>({ url, method: 'POST', params });
    export const exampleApi = {
      getList: (params: object) => read<PagedListReply<Row>>(examplePaths.EXAMPLE_LIST, params),
      getOne: () => request<object>({ url: examplePaths.EXAMPLE }),
    };`,
  'server/areas/example.ts': `
    import { examplePaths } from '@/core/api/examplePaths';
    import { type Area, pageOf } from '../area';
    export const exampleArea: Area = ({ get, post }) => {
      post(examplePaths.EXAMPLE_LIST, ({ body }) => pageOf([{ id: '1', price: '120', agents: { name: '陆' } }], body));
      get(examplePaths.EXAMPLE, () => ({ id: '1' }));
    };`,
};

test('the platform answers every path with the fields that its service reads', () => {
  const differing = differingReplies(process.cwd(), example);
  // Lines begin with the name of the path, so this prefix separates the invented area from the
  // real ones.
  const isExample = (line: string) => line.startsWith('EXAMPLE');
  // The price '120' is text where a number is read, and `agents` is answered where `agent` is
  // read, which counts although that field is optional. A bare `object` names no fields. The
  // matching `id` gives no line.
  expect(differing.filter(isExample)).toEqual([
    'EXAMPLE_LIST.data[].price: string instead of number',
    'EXAMPLE_LIST.data[].agent: never answered',
    'EXAMPLE: the service does not say what it reads',
  ]);
  expect(differing.filter((line) => !isExample(line))).toEqual([]);
});
