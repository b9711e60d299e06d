import { md, pki, util } from 'node-forge';

/** RSA with SHA-256; the key is PEM text, the signature Base64. */
export const rsaSignature = (privateKey: string, text: string) =>
  util.encode64(pki.privateKeyFromPem(privateKey).sign(md.sha256.create().update(text, 'utf8')));
