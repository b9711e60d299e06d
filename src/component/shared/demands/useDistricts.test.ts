/*
 * Checks that a failed load of the districts is not remembered: the next call asks the service
 * again, and places can be found from then on.
 */
import { act, renderHook } from '@testing-library/react-native';
import { baseApi } from '@/services/baseService';
import { useDistricts } from './useDistricts';

test('a form that is saved after its districts failed to load asks for them again', async () => {
  const districts = [
    {
      areaId: '1',
      areaName: '工业园区',
      latitude: 0,
      longitude: 0,
      tradeAreaList: [{ id: '11', name: '湖东', latitude: 0, longitude: 0 }],
    },
  ];
  const ask = jest.spyOn(baseApi, 'getAreaAndTrade');
  // Only the first request fails; later ones get the districts.
  ask.mockRejectedValueOnce(new Error('no network')).mockResolvedValue(districts);
  const { result } = renderHook(useDistricts);
  await expect(result.current.load()).rejects.toThrow('no network');
  expect(result.current.findPlaces([{ key: 0, id: '11' }])).toEqual([]);

  // Run inside act, so that the hook has rendered again before result.current is read below.
  const findPlaces = await act(() => result.current.loadPlaces());
  const places = [{ id: '11', name: '湖东', districtName: '工业园区' }];
  expect(
    findPlaces([
      { key: 0, id: '11' },
      { key: 1, id: '' },
    ]),
  ).toEqual(places);
  expect(result.current.findPlaces([{ key: 0, id: '11' }])).toEqual(places);
  // The failed request and the repeated one; looking up places asks for nothing.
  expect(ask).toHaveBeenCalledTimes(2);
});
