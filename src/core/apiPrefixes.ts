/** Where each back-end service answers below its host. */
export const apiPrefixes = {
  API_BFF: '/bff',
  API_CONTRACT: '/contract',
  API_RESOURCE: '/resource',
  API_SYSTEM: '/system',
  API_COLLEGE: '/college',
  API_NET_DOMAIN: '/net',
} as const;
