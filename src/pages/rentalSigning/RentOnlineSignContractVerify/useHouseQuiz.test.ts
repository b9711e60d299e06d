/*
 * Renders the quiz hook inside a ShownContext, hides it, records a write, shows it again and
 * expects that the questions were requested just once.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { createElement, type ReactNode } from 'react';
import { ShownContext } from '@/core/hooks/useIsShown';
import { writeCount } from '@/core/http/writeCount';
import { rentOnlineSignApi } from '@/services/onlineSignService';
import { useHouseQuiz } from './useHouseQuiz';

test('who comes back after a write finds the questions that he has answered', async () => {
  const infoList = [{ desc: '门牌号', data: [{ value: '1201', result: 1 }] }];
  const draw = jest.spyOn(rentOnlineSignApi, 'getRentOnlineSignContractVerifySubject').mockResolvedValue({ infoList });
  let isShown = true;
  // Reads `isShown` anew at each render, so assigning the variable takes effect with the next
  // rerender.
  const wrapper = ({ children }: { children: ReactNode }) =>
    createElement(ShownContext.Provider, { value: isShown }, children);
  const { result, rerender } = renderHook(() => useHouseQuiz('H1', true), { wrapper });
  await waitFor(() => expect(result.current.subjects).toHaveLength(1));

  isShown = false;
  rerender({});
  writeCount.add();
  isShown = true;
  // The asynchronous act lets pending promises settle, so a second request would be counted before
  // the check below.
  await act(async () => rerender({}));
  expect(draw).toHaveBeenCalledTimes(1);
});
