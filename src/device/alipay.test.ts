/*
 * Checks the answers `alipay` gives where no native module takes the request. Each row sets what
 * the user picks in the dialog and, for a payment, how the network replies, then compares the
 * outcome. The chooser and `fetch` are both replaced.
 */
import { surroundings } from '@/core/surroundings';
import { alipay } from './alipay';

const ORDER = 'http://127.0.0.1:8080/h5/link/6f1e-42';

const choosing = (answer?: number) => {
  surroundings.choose = async () => answer;
};

test.each<[string, number | undefined, string, string]>([
  ['auth_code=k1', 0, '9000', 'result_code=200&auth_code=k1'],
  ['auth_code=k1', 1, '6001', ''],
  ['auth_code=k1', undefined, '6001', ''],
  ['auth_code=', 0, '4000', ''],
])('to "%s" the answer %p gives %s', async (request, answer, resultStatus, result) => {
  choosing(answer);
  expect(await alipay.auth(request)).toMatchObject({ resultStatus, result });
});

/**
 * `fetch` rejects when the network fails but resolves for an error status, so a 410 is one send,
 * while two losses are two sends and "6002".
 */
const lost = () => Promise.reject(new TypeError('Network request failed'));
const answered = (status: number) => async () => ({ ok: status < 300 }) as Response;

test.each<[string, string, number | undefined, (() => Promise<Response>)[], string]>([
  ['paid', ORDER, 0, [answered(200)], '9000'],
  ['paid though the first answer was lost', ORDER, 0, [lost, answered(200)], '9000'],
  ['withdrawn meanwhile', ORDER, 0, [answered(410)], '4000'],
  ['sent without network', ORDER, 0, [lost, lost], '6002'],
  ['closed', ORDER, undefined, [], '6001'],
  ['no page of the platform', 'app_id=2021&method=pay', 0, [], '4000'],
])('an order that is %s', async (_, order, answer, replies, resultStatus) => {
  choosing(answer);
  // A send beyond the listed replies meets this rejection and breaks the count below; an empty
  // list means that no request may go out.
  const send = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('sent too often'));
  for (const reply of replies) send.mockImplementationOnce(reply);
  expect(await alipay.pay(order)).toMatchObject({ resultStatus });
  expect(send).toHaveBeenCalledTimes(replies.length);
  send.mockRestore();
});
