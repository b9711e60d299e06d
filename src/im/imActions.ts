import {
  clearImData,
  clearUnread,
  deleteImConversation,
  getOfflineMsgNums,
  updateImConversationTopStatus,
  updateImUnread,
} from './actions/conversations';
import { getConversationMsg, getOfflineMessages } from './actions/history';
import { clearSessionInfo, createImSession, reloadListEnable } from './actions/opening';
import { sendReadMsgAck, updateMsgReadStatus } from './actions/receipts';
import {
  loginOutClearImInfo,
  reconnectImService,
  registerIMServer,
  reloadImLoginLoadingStatus,
  startChat,
  updateIsKickedStatus,
} from './actions/registration';
import { sendHouseMsg, sendMsg, updateIMInputText, uploadImageFile } from './actions/sending';

/** Chats with one person or with many: signing in, the lists, the open chat. */
export const imActions = {
  startChat,
  registerIMServer,
  reconnectImService,
  reloadImLoginLoadingStatus,
  updateIsKickedStatus,
  loginOutClearImInfo,
  createImSession,
  clearSessionInfo,
  reloadListEnable,
  getConversationMsg,
  sendMsg,
  sendHouseMsg,
  uploadImageFile,
  updateIMInputText,
  sendReadMsgAck,
  updateMsgReadStatus,
  clearUnread,
  updateImUnread,
  updateImConversationTopStatus,
  deleteImConversation,
  clearImData,
  getOfflineMessages,
  getOfflineMsgNums,
};
