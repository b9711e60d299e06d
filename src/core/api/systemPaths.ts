/*
 * Collects the paths of system services, grouped by the service they belong to. The two robot
 * paths take their token from the settings when the module loads and already contain a "?", so a
 * further parameter has to be joined with "&".
 */
import settings from '../../../settings.json';
import { apiPrefixes } from '../apiPrefixes';

/** The services that all regions share. */
export const systemMidPaths = {
  DD_WEBHOOK: `/robot/send?access_token=${settings.chatRobot.token}`,
  DD_WEBHOOK_UAT: `/robot/send?access_token=${settings.chatRobot.testToken}`,
  CHECK_UPDATE: '/system/cfg/version/check/update',
  SKIN: '/system/cfg/common/bSkin',
};

export const systemPaths = {
  GET_AUTHENTICATE: '/system/permission/authenticate',
  GET_USER_CONFIG_LIST: '/system/cfg/user/config/list',
  USER_LOCATION: '/agent/store/location',
  XCX_QR_CODE: '/wx/mini/qrcode',
  POST_SHARE_QR: '/wx/share/qrcode',
  POST_BURIED_POINT: '/buried/point/add',
  POST_UPLOAD_FILE: '/file/upload',
};

/**
 * The prefix is part of the path here: the result is "/bff/common/dictionaryEnum".
 */
export const systemBffPaths = {
  GET_SYSTEM_ENUM: `${apiPrefixes.API_BFF}/common/dictionaryEnum`,
};

export const systemConsumerPaths = {
  GET_MINIAPP_PACKAGE_LIST: '/fetch/xcx/applist',
};
