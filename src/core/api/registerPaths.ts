import { apiPrefixes } from '../apiPrefixes';

/** Asked for by applicants, who have no account yet; the host of the city they chose answers. */
export const registerPaths = {
  QUERY_STORE_INFO_ACCORDIN_TO_INVITATION_CODE: '/agent/register/store',
  SEND_AGENT_REGISTER_PHONE_VERIFY_CODE: '/agent/register/phone/send/code',
  CHECK_AGENT_REGISTER_PHONE_VERIFY_CODE: '/agent/register/phone/check/code',
  GET_INDUCTION_USER_INFOS: '/agent/register/induction/user',
  POST_REGISTER_VOCATIONAL_WORK_ROLE: '/agent/register/vocational/work',
  SEND_ENABLING_REGISTER_PHONE_VERIFY_CODE: '/enabling/register/phone/send/code',
  CHECK_ENABLING_REGISTER_PHONE_VERIFY_CODE: '/enabling/register/phone/check/code',
  GET_ENABLING_REGISTER_BRAND_LIST: '/enabling/register/brand/list',
  POST_REGISTER_ENABLING_ROLE: '/enabling/register/role',
  UPLOAD_IMAGE_NO_TOKEN: '/file/upload/image/noToken',
  POST_URL: '/agent/register/post',
};

export const registerNoTokenPaths = {
  GET_CITY_LIST: `${apiPrefixes.API_SYSTEM}/city/list`,
};
