import { apiPrefixes } from '../apiPrefixes';

const { API_CONTRACT } = apiPrefixes;

/** Contracts of sales that are signed online. */
export const rentalSigningPaths = {
  GET_VERIFY_CUSTOM_INFO: '/appapi/contract/online/parties',
  POST_PREOWENED_ONLINE_SIGN_SEND: '/appapi/contract/online/send',
  GET_CONFIRM_PREOWNED_ONLINE_COMPLETE: '/appapi/contract/online/complete',
  GET_PREOWNED_SIGN_PROGRESS: '/appapi/contract/online/progress',
};

/** Rental contracts; the contract service answers them on the default host. */
export const rentalSigningBffPaths = {
  GET_NOT_SIGNED_CONTRACT_LIST: `${API_CONTRACT}/rent/online/getContractByHouseId`,
  GET_RENT_SIGNED_CONTRACT_DETAIL: `${API_CONTRACT}/rent/getContractDetail`,
  GET_RENT_SIGNED_CONTRACT_VERIFY_SUBJECT: `${API_CONTRACT}/rent/verifyHouse`,
  GET_RENT_SIGNED_CUSTOMER_LIST: `${API_CONTRACT}/rent/online/getCustomerByUserId`,
  GET_RENT_HOUSE_PROPERTY_ADDRESS: `${API_CONTRACT}/house/rent/info`,
  ADD_RENT_CONTRACT: `${API_CONTRACT}/rent/addOrderContract`,
  GET_CITY_ID: `${API_CONTRACT}/house/admin/area/getAreaByCode`,
  RENT_SIGNED_CONTRACT_VERIFY_CUSTOM: `${API_CONTRACT}/online/verifyCustomInfo`,
  GET_RENT_SIGNED_CONTRACT_SIGNATORY: `${API_CONTRACT}/rent/online/verifyCustomInfo`,
  RENT_SIGNED_CONTRACT_SEND_TO_SIGNATORY: `${API_CONTRACT}/rent/online/signSend`,
  GET_RENT_CONTRACT_SIGN_PROGRESS: `${API_CONTRACT}/online/getSignSche`,
  CONFIRM_RENT_CONTRACT_SIGN_COMPLETE: `${API_CONTRACT}/online/complete`,
  GET_RENT_SIGNED_HOUSE_INFO: `${API_CONTRACT}/rent/getContractHouseInfo`,
  GET_RENT_SIGED_HOUSE_AGENT_LIST: `${API_CONTRACT}/getBrokerList`,
  GET_CHECK_COMPANY_CERT_AUTH_STATUS: `${API_CONTRACT}/rent/online/checkCompanyCertOrAuthStatusByCompanyId`,
};
