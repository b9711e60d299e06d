/*
 * Checks a signature made by `rsaSignature` with Node's own crypto. The Chinese characters in the
 * text make sure that both sides read it as UTF-8.
 */
import { generateKeyPairSync, verify } from 'node:crypto';
import { rsaSignature } from './rsaSignature';

test('the holder of the public key can verify a signature', () => {
  const { privateKey, publicKey } = generateKeyPairSync('rsa', { modulusLength: 1024 });
  const pem = privateKey.export({ type: 'pkcs1', format: 'pem' }).toString();
  const signature = Buffer.from(rsaSignature(pem, '手机号 1700000000000'), 'base64');

  expect(verify('sha256', Buffer.from('手机号 1700000000000'), publicKey, signature)).toBe(true);
});
