/** Where a paper is read, and under which name it is kept. iPhones take no address with Chinese letters or spaces. */
export function viewingAddress(url: string, isEncoded: boolean) {
  const nameAt = url.lastIndexOf('/') + 1;
  const fileName = url.slice(nameAt);
  return { fileName, address: isEncoded ? url.slice(0, nameAt) + encodeURIComponent(fileName) : url };
}
