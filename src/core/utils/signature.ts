/** The cipher library is large, so it loads with the first signature. */
export async function PrviteKeySign(privateKey: string, text: string) {
  const { rsaSignature } = await import('./rsaSignature');
  return rsaSignature(privateKey, text);
}
