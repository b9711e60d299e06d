/*
 * Taps the same WorkRow under two values of videoUrl and checks that the tap first asks for
 * another look and later opens a page.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { Toast } from '@/component/PQComponent/Toast';
import { NavigationService } from '@/core/NavigationService';
import { appStore } from '@/store/appStore';
import { WorkRow } from './WorkRow';

test('a work opens once it has come out; until then a tap looks whether it has', () => {
  // Both spies replace the real calls, so nothing navigates and no toast is drawn.
  const open = jest.spyOn(NavigationService, 'goPage').mockImplementation();
  const tell = jest.spyOn(Toast, 'show').mockImplementation();
  const lookAgain = jest.fn();
  const show = (videoUrl: string) => (
    <Provider store={appStore}>
      <WorkRow work={{ id: '1', title: '湖边的家', videoUrl }} onDelete={() => {}} onOutdated={lookAgain} />
    </Provider>
  );
  render(show(''));
  fireEvent.press(screen.getByText('湖边的家'));
  expect(tell).toHaveBeenCalledWith('视频发布中，赞不支持预览');
  expect([lookAgain.mock.calls.length, open.mock.calls.length]).toEqual([1, 0]);

  // The row is updated in place and the mocks keep their counts, so the total of 1 below proves
  // that the second tap did not look again.
  screen.rerender(show('http://platform/film'));
  fireEvent.press(screen.getByText('湖边的家'));
  expect(open.mock.lastCall?.[1]).toBe('VideoStatisticsData');
  expect(lookAgain).toHaveBeenCalledTimes(1);
});
