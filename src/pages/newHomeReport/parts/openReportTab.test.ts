/*
 * Checks which way openReportTab takes, depending on whether ReportTab is already in the
 * navigation stack.
 */
import { NavigationService, type StackNavigation } from '@/core/NavigationService';
import { openReportTab } from './openReportTab';

test.each([
  [
    'that lie below the form, returns to them',
    ['RootPage', 'ReportTab', 'NewTakeEdit'],
    'navigate',
    ['ReportTab', undefined],
  ],
  [
    'that nobody has opened, leaves no way back into the form',
    ['RootPage', 'ReportDetail', 'NewTakeEdit'],
    'navigateFrom',
    [0, 'ReportTab', {}],
  ],
] as const)('saving leads to the lists: to those %s', (_name, names, move, given) => {
  // Both moves are mocked under their own names, so each case can look up the one it expects.
  const navigation = { navigate: jest.fn(), navigateFrom: jest.fn() };
  // The last name is the route on top, here always the form that was saved.
  const getState = () => ({ index: names.length - 1, routes: names.map((name) => ({ key: name, name })) });
  NavigationService.navigation = { ...navigation, getState } as unknown as StackNavigation;
  openReportTab();
  expect(navigation[move]).toHaveBeenCalledWith(...given);
});
