import { events } from '@/core/events';
import type { BrokerConnection, ImConnectOptions } from './brokerConnection';
import type {
  ChatContent,
  ConversationType,
  DecodedChatMessage,
  DecodedSystemMessage,
  PubAck,
  ReadReceipt,
} from './messageTypes';

export const IM_DISCONNECTED_STATUS = 0;
export const IM_LOGINING_STATUS = 1;
export const IM_CONNECTED_STATUS = 2;

/** The broker has closed the connection because the account signed in on another device. */
export const IS_KICKED_CODE = 142;

export interface ImCallbacks {
  /** Resolves when the message is stored; until then the server keeps it. */
  onMessage(message: DecodedChatMessage): Promise<void>;
  onPubAck(ack: PubAck): void;
  onSystemMessage(message: DecodedSystemMessage): void;
  onConnect(): void;
  onConnectFailure(): void;
  /** With the broker's packet when it gave a reason, and without one when the connection has closed. */
  onDisconnect(packet?: { reasonCode?: number }): void;
  onError(): void;
}

/** The app's one connection to the message broker. */
export interface ImClient {
  connectedStatus: typeof IM_DISCONNECTED_STATUS | typeof IM_LOGINING_STATUS | typeof IM_CONNECTED_STATUS;
  /** The answer comes as a `PubAck` that names `clientMsgId`. */
  publishIMMsg(content: ChatContent, topic: string, clientMsgId: string, conversationType: ConversationType): void;
  /** A receipt is lost while there is no connection; the next one sends it again. */
  sendMsgReadStatus(receipt: Pick<ReadReceipt, 'msgIdStr' | 'conversationId'> & Partial<ReadReceipt>): void;
  reconnectImService(): void;
  clearImInstance(): void;
}

/** Empty before the first registration; only a status once the connection has been torn down. */
let instance: Partial<ImClient> = {};

export const isLive = (client: Partial<ImClient>): client is ImClient => 'clearImInstance' in client;

/**
 * The client there is, whatever its state. With options, and unless one is live, a new client is made and connected.
 */
export function Im(options?: ImConnectOptions, callbacks?: ImCallbacks): Partial<ImClient> {
  if (options && callbacks && !isLive(instance)) instance = createClient(options, callbacks);
  return instance;
}

function createClient(options: ImConnectOptions, callbacks: ImCallbacks) {
  let connection: BrokerConnection | undefined;

  const client: ImClient = {
    connectedStatus: IM_LOGINING_STATUS,
    publishIMMsg: (content, topic, clientMsgId, conversationType) =>
      connection?.publish(content, topic, { clientMsgId, conversationType }),
    sendMsgReadStatus: (receipt) => connection?.sendReceipt(receipt),
    reconnectImService() {
      client.connectedStatus = IM_LOGINING_STATUS;
      connection?.reconnect();
    },
    clearImInstance() {
      client.connectedStatus = IM_DISCONNECTED_STATUS;
      if (instance === client) instance = { connectedStatus: IM_DISCONNECTED_STATUS };
      connection?.end();
    },
  };

  /** What a connection reports when another client has taken its place concerns nobody. */
  const isReplaced = () => instance !== client && isLive(instance);
  const fail = () => {
    if (instance !== client) return;
    client.clearImInstance();
    callbacks.onConnectFailure();
  };

  const connect = async () => {
    const { connectToBroker } = await import('./brokerConnection');
    if (instance !== client) return;
    connection = connectToBroker(options, {
      connect() {
        if (instance !== client) return;
        client.connectedStatus = IM_CONNECTED_STATUS;
        callbacks.onConnect();
      },
      failure: fail,
      disconnect(packet) {
        if (isReplaced()) return;
        if (packet.reasonCode === IS_KICKED_CODE) client.clearImInstance();
        client.connectedStatus = IM_DISCONNECTED_STATUS;
        callbacks.onDisconnect(packet);
      },
      close() {
        if (isReplaced()) return;
        client.connectedStatus = IM_DISCONNECTED_STATUS;
        callbacks.onDisconnect();
      },
      error() {
        if (instance !== client) return;
        client.clearImInstance();
        callbacks.onError();
      },
      message: callbacks.onMessage,
      systemMessage: callbacks.onSystemMessage,
      pubAck: callbacks.onPubAck,
    });
  };
  connect().catch(fail);

  return client;
}

events.on('SignedOut', () => instance.clearImInstance?.());
