/*
 * Encrypts a text's UTF-8 bytes; this bare import registers the DES algorithms that createCipher
 * finds by name.
 */
import 'node-forge/lib/des';
import forge from 'node-forge/lib/forge';

/** DES in ECB mode, as Base64. */
export function desEcb(text: string, key: string) {
  const cipher = forge.cipher.createCipher('DES-ECB', forge.util.createBuffer(key));
  cipher.start();
  cipher.update(forge.util.createBuffer(forge.util.encodeUtf8(text)));
  cipher.finish();
  return forge.util.encode64(cipher.output.getBytes());
}
