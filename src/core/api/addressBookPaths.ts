/*
 * Names the request addresses for contacts, sealed accounts, personal details and the verification
 * of persons and companies. The first table holds bare paths, the second puts API_BFF in front
 * when the module loads, so an entry can't move between them without changing where it points.
 */
import { apiPrefixes } from '../apiPrefixes';

/**
 * Nothing here sets the HTTP method; GET and POST are only part of the keys. Where an id follows,
 * the string has no trailing slash, so the caller has to supply the separator.
 */
export const addressBookPaths = {
  GET_CONTACTS_LIST: '/contacts/list',
  GET_CONTACTS_PAGELIST: '/contacts/organization/list',
  POST_CONTACTS_USERS: '/contacts/users',
  POST_CONTACTS_NOTGROUPED_USERS: '/contacts/notgrouped/users',
  GET_DEPARTMENT_OR_USER_LIST: '/contacts/department/list',
  POST_PERSONBYNAME: '/contacts/person/name',
  GET_CONTACT_FUNCTION_LIST: '/contacts/function/list',
  GET_CONTACT_FUNCTION_USERS: '/contacts/function/users',
  GET_ACCOUNT_UNSEALING_LIST: '/user/sealed/list',
  /** Followed by the user's id. */
  RELIEVE_ACCOUNT_UNSEALING: '/user/sealed/relieve',
  GET_ACCOUNT_UNSEALING_LIST_LOG: '/user/sealed/log',
  POST_PERSON_INFO: '/user/person/submit',
  POST_PERSON_INFO_AGAIN: '/user/person/submit/again',
};

/** On the aggregation host. */
export const addressBookBffPaths = {
  POST_PERSONVERIDIED_URL: `${apiPrefixes.API_BFF}/mine/personVerified/fddUrl`,
  GET_COMPANYS_LIST: `${apiPrefixes.API_BFF}/mine/company/getCompanys`,
  POST_COMPANY_REALNAME: `${apiPrefixes.API_BFF}/mine/company/companyRealName`,
  /** Followed by the company's id, as the next two. */
  GET_COMPANYS_CERT: `${apiPrefixes.API_BFF}/mine/company/certSche`,
  GET_COMPANYS_AUTH: `${apiPrefixes.API_BFF}/mine/company/auth`,
  GET_COMPANYS_TRANSACTION: `${apiPrefixes.API_BFF}/mine/company/transaction`,
  GET_COMPANY_CERTICON: `${apiPrefixes.API_BFF}/mine/company/companyCertIcon`,
};
