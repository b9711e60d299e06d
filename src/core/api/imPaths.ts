/** On the message server. */
export const imPaths = {
  IM_REGISTER: '/register',
  CREATE_SESSION: '/conversation/private/create',
  CREATE_GROUP_SESSION: '/conversation/group/create',
  DELETE_CONVERSATION: '/conversation/del',
  SET_CONVERSATION_TOP: '/conversation/top',
  CANCEL_CONVERSATION_TOP: '/conversation/top/cancel',
  GET_ALL_SESSIONS: '/conversation/list/all',
  GET_CONVERSATION_INFO: '/conversation/info',
  GET_MY_GROUPS: '/conversation/group/list',
  GROUP_INVITE_MEMBER: '/conversation/group/invite',
  GROUP_REMOVE_MEMBER: '/conversation/group/remove',
  GROUP_EDIT_NAME: '/conversation/group/edit/name',
  GROUP_EDIT_AVATAR: '/conversation/group/edit/avatar',
  GROUP_DISMISS: '/conversation/group/dismiss',
  GET_HISTORY_MESSAGES: '/chat/history/ack',
  GET_OFFLINE_MESSAGES: '/chat/history/drop',
  GET_OFFLINE_MESSAGE_NUMS: '/chat/history/drop/count',
  UPLOAD_MESSAGE_IMAGE: '/resource/upload/img',
  GET_OA_MESSAGE_STATUS: '/callback/execute',
};

/** On the default host of the region. */
export const imContactPaths = { GET_AGENT_LIST_FOR_IM: '/system/sysFramework/users/im/contact' };
