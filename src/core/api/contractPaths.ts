/*
 * Names the request addresses for sale, rent and deposit contracts, their payments and their
 * uploaded papers. Sale and rent run in parallel, with list, review list, detail and status flow
 * each, and the rent ones have /rent in the path. Changing a status and handling the main
 * contract's photos go to the aggregation host instead.
 */
import { apiPrefixes } from '../apiPrefixes';

/**
 * Some keys hide what they point to: CONTRACT_RENT is the detail of one rent contract, GET_RENTEL
 * the payment total and POST_CONTRACT the payment code.
 */
export const contractPaths = {
  CONTRACT_LIST: '/appapi/contract/list',
  CONTRACT_LEGAL: '/appapi/contract/review/list',
  CONTRACT_DETAIL: '/appapi/contract/detail',
  CONTRACT_ORDERSTATUSFLOW: '/appapi/contract/statusFlow',
  CONTRACT_RENT_LIST: '/appapi/contract/rent/list',
  CONTRACT_RENT_LEGAL: '/appapi/contract/rent/review/list',
  CONTRACT_RENT: '/appapi/contract/rent/detail',
  CONTRACT_RENTTATUSFLOW: '/appapi/contract/rent/statusFlow',
  CONTRACT_REJECTINFORMATION: '/appapi/contract/review/decide',
  GET_CONTRACT_CHANGE_INFO: '/appapi/contract/changeInfo',
  GET_PAYMENT_LIST: '/appapi/contract/payment/list',
  GET_RENTEL: '/appapi/contract/payment/total',
  POST_CONTRACT: '/appapi/contract/payment/code',
  GET_CONTRACT_PAY_TYPE_V2_0: '/appapi/contract/payment/types',
  GET_AGENCYFEE: '/appapi/contract/payment/unpaid',
  GET_PRICE: '/appapi/contract/payment/unpaidByRole',
  GET_DEPOSIT_CONTRACT_LIST: '/appapi/contract/deposit/list',
  GET_DEPOSIT_CONTRACT_DETAIL: '/appapi/contract/deposit/detail',
  GET_DEPOSIT_ORDER_STATUS_FLOW: '/appapi/contract/deposit/statusFlow',
  GET_DEPOSIT_CONTRACT_PHOTOS: '/appapi/contract/deposit/photos',
};

/** On the aggregation host. */
export const contractBffPaths = {
  CHANGE_CONTRACT_STATUS: `${apiPrefixes.API_BFF}/contract/preOwned/changeStatus`,
  UPLOAD_MAIN_BODY_CONTRACT: `${apiPrefixes.API_BFF}/contract/preOwned/upload`,
  UPLOAD_SOLA_MAIN_BODY_CONTRACT: `${apiPrefixes.API_BFF}/contract/preOwned/upload/sola`,
  GET_MAIN_BODY_CONTRACT_LIST: `${apiPrefixes.API_BFF}/contract/preOwned/photoList`,
};
