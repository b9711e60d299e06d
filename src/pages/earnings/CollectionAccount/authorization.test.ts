/*
 * Checks authorizationIn against whole answers. The cases fix that the order of the pairs does not
 * matter, that a value ends at a second equals sign, and that a failed status outweighs a granted
 * result.
 */
import { authorizationIn } from './authorization';

test.each([
  ['9000', 'result_code=200&auth_code=k1', { code: 'k1' }],
  ['9000', 'success=true&auth_code=k1=x&result_code=200', { code: 'k1' }],
  ['9000', 'result_code=200', { code: '' }],
  ['9000', 'result_code=1005&auth_code=k1', { refusal: '账户已冻结, 请联系支付宝客服' }],
  ['9000', 'result_code=713', { refusal: '授权失败，请稍后再试;713' }],
  ['6001', '', { refusal: '取消绑定支付宝' }],
  ['8000', 'result_code=200&auth_code=k1', { refusal: '授权失败，请稍后再试;8000' }],
])('status %s with "%s"', (resultStatus, result, authorization) => {
  expect(authorizationIn({ resultStatus, result, memo: '' })).toEqual(authorization);
});
