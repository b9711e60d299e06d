import { act, renderHook, waitFor } from '@testing-library/react-native';
import { useLoad } from './useLoad';

test('after a failure only the record asked for may still be shown', async () => {
  let isOffline = false;
  const load = async (id: string) => {
    if (isOffline) throw new Error('no network');
    return id;
  };
  const { result, rerender } = renderHook(({ id }: { id: string }) => useLoad(() => load(id), [id]), {
    initialProps: { id: 'a' },
  });
  await waitFor(() => expect(result.current).toMatchObject({ data: 'a', status: 'ready' }));

  isOffline = true;
  await act(() => result.current.reload());
  expect(result.current).toMatchObject({ data: 'a', status: 'failed' });

  rerender({ id: 'b' });
  await waitFor(() => expect(result.current).toMatchObject({ data: undefined, status: 'failed' }));
});
