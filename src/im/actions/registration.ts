/*
 * Brings the chat up for the signed-in user and takes it down at sign-out. `startChat` opens the
 * user's database; registration then fetches credentials, fills the conversation list and connects
 * last, after which the callbacks carry on. The outcome of an attempt is put in the store as a
 * login status and `imIsConnected`. Two module variables live between calls: the running
 * registration and the way to drop the sign-out listener.
 */
import { AppStorage } from '@/core/AppStorage';
import { actionTypes } from '@/core/actionTypes';
import { DeviceInfo } from '@/core/DeviceInfo';
import { events } from '@/core/events';
import { accountService } from '@/services/accountService';
import { FAILED, imService } from '@/services/imService';
import type { AsyncAction } from '@/store/appStore';
import { IM_DISCONNECTED_STATUS, Im, type ImCallbacks, IS_KICKED_CODE, isLive } from '../Im';
import { closeDB, createImTable, initDB, insertNewContacts } from '../imDatabase';
import { IMLOGIN_LOAD, IMLOGIN_LOADFAILURE, IMLOGIN_LOADING, IMLOGIN_LOADSUCCESS, type ImAction } from '../imReducer';
import { ownUser } from '../ownUser';
import { fetchAllSessions, showStoredConversations, syncSessionListWithServer } from './conversations';
import { refreshOpenChat } from './history';
import { handleIncomingMessage, handleSystemMessage } from './incoming';
import { clearSessionInfo } from './opening';
import { sendMsgReadAckFromLocalDb } from './receipts';
import { handlePubAck } from './sending';

/**
 * Milliseconds between a successful connection and the resending of read receipts kept in the
 * local database.
 */
const RESEND_RECEIPTS_AFTER = 2000;

export const reloadImLoginLoadingStatus = (imLoginLoading: number): ImAction => ({
  type: actionTypes.UPDATE_IM_LOGINLOADING,
  imLoginLoading,
});

export const updateIsKickedStatus = (isKicked: boolean): ImAction => ({
  type: actionTypes.UPDATE_ISKICKED_STATUS,
  isKicked,
});

export const loginOutClearImInfo = (): ImAction => ({ type: actionTypes.CLEAR_IM_ALLINFO });

/** An attempt has ended; whoever watches the store sees the result once. */
const endAttempt =
  (result: number): AsyncAction<void> =>
  (dispatch) => {
    dispatch(reloadImLoginLoadingStatus(result));
    dispatch<ImAction>({ type: actionTypes.UPDATE_IM_STATUS, imIsConnected: result === IMLOGIN_LOADSUCCESS });
    dispatch(reloadImLoginLoadingStatus(IMLOGIN_LOAD));
  };

const clientCallbacks = (): AsyncAction<ImCallbacks> => (dispatch) => {
  const fail = () => dispatch(endAttempt(IMLOGIN_LOADFAILURE));
  // For work nobody waits for. `onMessage` goes without it: its promise is handed back, so a
  // message that could not be stored is noticed and not acknowledged.
  const ignore = () => undefined;
  return {
    onMessage: (message) => dispatch(handleIncomingMessage(message)),
    onPubAck: (ack) => void dispatch(handlePubAck(ack)).catch(ignore),
    onSystemMessage: (message) => void dispatch(handleSystemMessage(message)).catch(ignore),
    onConnect() {
      dispatch(endAttempt(IMLOGIN_LOADSUCCESS));
      // Another phone may have taken what came since the last connection.
      dispatch(refreshOpenChat()).catch(ignore);
      dispatch(syncSessionListWithServer()).catch(ignore);
      // Read at connect time and not inside the timer, so a later connection does not change what
      // the receipts are sent with.
      const client = Im();
      setTimeout(() => sendMsgReadAckFromLocalDb(client).catch(ignore), RESEND_RECEIPTS_AFTER);
    },
    onConnectFailure: fail,
    onDisconnect(packet) {
      // The kicked flag is set before the failure is announced, so whoever reacts to the failure
      // can already tell why.
      if (packet?.reasonCode === IS_KICKED_CODE) dispatch(updateIsKickedStatus(true));
      fail();
    },
    onError: fail,
  };
};

/** Shows the conversations on this phone; a new phone asks the server for them. */
const loadConversations = (): AsyncAction => async (dispatch) => {
  const rows = await dispatch(showStoredConversations());
  if (rows.length) return;
  // Without an answer the list just stays empty and registration goes on; `onConnect` asks for the
  // list again.
  const records = await fetchAllSessions();
  if (!records) return;
  await insertNewContacts(records);
  await dispatch(showStoredConversations());
};

const register =
  (avatar: string, name: string): AsyncAction =>
  async (dispatch) => {
    // Remembered because the account may change during the requests below; the later comparisons
    // stop a registration that belongs to somebody else by then.
    const user = AppStorage.get('publicId');
    const profile = await accountService.getUserInfo();
    if (AppStorage.get('publicId') !== user) return;
    const extras = profile?.orgnzInfoVO?.storeGroupInfo?.ogzGroupName ?? '';
    const deviceUUID = await DeviceInfo.uniqueId;
    const reply = await imService.registerIM({ avatar, name, deviceUUID, extras });
    // An incomplete reply ends this quietly, without a rejection. `registerIMServer` then finds no
    // live client and reports the failure.
    if (reply === FAILED || !reply?.token || !reply.account || !reply.clientId) return;

    AppStorage.save('imToken', reply.token);
    AppStorage.save('imAccount', reply.account);
    // The list is filled before connecting, so no message of the new connection can come in ahead
    // of it.
    await dispatch(loadConversations());
    if (AppStorage.get('publicId') !== user) return;
    const { account: username, token: password, clientId } = reply;
    Im({ username, password, clientId }, dispatch(clientCallbacks()));
  };

let registering: { user: string | null; ended: Promise<void> } | undefined;

/** Signs the user in to the message server and connects the chat; a second call waits for the one that is running. */
export const registerIMServer =
  (avatar: string, name: string): AsyncAction =>
  (dispatch) => {
    const user = AppStorage.get('publicId');
    if (registering?.user === user) return registering.ended;
    const ended = dispatch(register(avatar, name)).finally(() => {
      // Another user's registration may have replaced this one meanwhile; its entry and its
      // outcome are not touched.
      if (registering?.ended !== ended) return;
      registering = undefined;
      // A live client reports its own outcome through the callbacks, so only a registration that
      // produced none is ended here.
      if (!isLive(Im())) dispatch(endAttempt(IMLOGIN_LOADFAILURE));
    });
    registering = { user, ended };
    return ended;
  };

/** The session has ended: its messages are put away before anybody else signs in. */
const endChat = (): AsyncAction<void> => (dispatch) => {
  // Started first, while the store still holds the open chat and the database is open; the next
  // two steps take both away.
  dispatch(clearSessionInfo()).catch(() => undefined);
  dispatch(loginOutClearImInfo());
  closeDB();
};

let stopListening = () => {};

/** Opens the user's messages and signs him in to the chat, unless that has happened already. */
export const startChat = (): AsyncAction => async (dispatch) => {
  const userId = AppStorage.get('publicId');
  const mayChat = AppStorage.get('Authenticate')?.messageIM;
  if (!userId || !AppStorage.get('Token') || !mayChat || isLive(Im())) return;
  // A repeated start replaces the listener, so one sign-out runs `endChat` once.
  stopListening();
  // Listens before the first await, so a sign-out while the database is still opening is noticed
  // too.
  stopListening = events.on('SignedOut', () => {
    stopListening();
    dispatch(endChat());
  });
  await initDB(userId);
  await createImTable();
  const { avatar, name } = ownUser();
  await dispatch(registerIMServer(avatar, name));
};

/** Starts a new connection after one was lost, or registers again when there is nothing left to reconnect. */
export const reconnectImService = (): AsyncAction => async (dispatch, getState) => {
  const client = Im();
  if (isLive(client)) {
    // A live client in another state, such as one still connecting, is left alone.
    if (client.connectedStatus === IM_DISCONNECTED_STATUS) client.reconnectImService();
    return;
  }
  dispatch(reloadImLoginLoadingStatus(IMLOGIN_LOADING));
  await dispatch(startChat()).catch(() => undefined);
  // `startChat` may return early, for instance without a token, or fail at the database, and then
  // nobody has ended the attempt. If registration ended it already, the status is back at
  // `IMLOGIN_LOAD` and no second failure is sent.
  const isWaiting = getState().im.imLoginLoading === IMLOGIN_LOADING;
  if (isWaiting && !isLive(Im())) dispatch(endAttempt(IMLOGIN_LOADFAILURE));
};
