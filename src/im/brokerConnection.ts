import mqtt from 'mqtt';
import { config } from '@/core/config';
import { type ChatPacketKind, kindOf, topicOf } from './brokerPackets';
import { decodeMsg, decodePubAck, encodeChatMessage, encodePubAck, encodeReceipt } from './messageFrames';
import {
  type ChatContent,
  type ConversationType,
  type DecodedChatMessage,
  type DecodedSystemMessage,
  isChatMessage,
  type PubAck,
  type ReadReceipt,
} from './messageTypes';

export interface ImConnectOptions {
  clientId: string;
  username: string;
  password: string;
}

interface BrokerEvents {
  connect(): void;
  /** An attempt came to nothing. */
  failure(error?: Error): void;
  /** The broker says why it is about to close the connection. */
  disconnect(packet: { reasonCode?: number }): void;
  close(): void;
  error(error: Error): void;
  /** Resolves when the message is stored; it is acknowledged then, and delivered again otherwise. */
  message(message: DecodedChatMessage): Promise<void>;
  systemMessage(message: DecodedSystemMessage): void;
  pubAck(ack: PubAck): void;
}

const QOS = 1;
/** Seconds and milliseconds. */
const KEEP_ALIVE = 30;
const CONNECT_TIMEOUT = 3000;

interface Outgoing {
  outgoingStore: mqtt.Store;
  messageIdProvider: mqtt.DefaultMessageIdProvider;
}

/**
 * What an account has sent and the broker has not acknowledged: it outlives a connection, and is sent again over the
 * next one. The packet numbers belong to it, or a new message could take the place of a waiting one.
 */
const outgoing = new Map<string, Outgoing>();

function outgoingOf(account: string) {
  const known = outgoing.get(account);
  if (known) return known;
  const made = {
    outgoingStore: new mqtt.Store({ clean: false }),
    messageIdProvider: new mqtt.DefaultMessageIdProvider(),
  };
  outgoing.set(account, made);
  return made;
}

export function connectToBroker({ clientId, username, password }: ImConnectOptions, on: BrokerEvents) {
  const { outgoingStore, messageIdProvider } = outgoingOf(username);
  let isUp = false;

  const client = mqtt.connect(config.getDomain()?.mqttDomian ?? '', {
    clientId,
    username,
    password,
    protocolVersion: 5,
    keepalive: KEEP_ALIVE,
    connectTimeout: CONNECT_TIMEOUT,
    // The user decides when to sign in again.
    reconnectPeriod: 0,
    outgoingStore,
    messageIdProvider,
    queueQoSZero: false,
    // The client reads nothing further until this is answered, so what counts as received is told by a `PubAck`.
    customHandleAcks: (_topic, _payload, _packet, done) => done(0),
  });

  const send = (kind: ChatPacketKind, payload: Uint8Array) => {
    if (client.connected) client.publish(topicOf(kind), payload as Buffer, { qos: 0 });
  };

  function receive(topic: string, payload: Uint8Array) {
    const kind = kindOf(topic);
    if (kind === 'puback') return on.pubAck(decodePubAck(payload));
    const message = decodeMsg(payload);
    if (!message) return;
    if (!isChatMessage(message)) return on.systemMessage(message);
    const { conversationId, msgId, timestamp } = message;
    on.message(message).then(
      () => send('puback', encodePubAck({ conversationId, msgId, timestamp })),
      () => undefined,
    );
  }

  client.on('connect', () => {
    isUp = true;
    on.connect();
  });
  client.on('disconnect', on.disconnect);
  client.on('close', () => {
    const wasUp = isUp;
    isUp = false;
    if (wasUp) on.close();
    else on.failure();
  });
  client.on('error', (error) => (isUp ? on.error(error) : on.failure(error)));
  client.on('message', (topic, payload) => {
    try {
      receive(topic, payload);
    } catch {
      // A packet that cannot be read holds the others up no more than one that cannot be stored.
    }
  });

  return {
    publish: (
      content: ChatContent,
      topic: string,
      fields: { clientMsgId: string; conversationType: ConversationType },
    ) => {
      client.publish(topic, encodeChatMessage(content, fields) as Buffer, { qos: QOS });
    },
    sendReceipt: (receipt: Pick<ReadReceipt, 'msgIdStr' | 'conversationId'> & Partial<ReadReceipt>) =>
      send('readStatus', encodeReceipt(receipt)),
    reconnect: () => client.reconnect({ outgoingStore, incomingStore: new mqtt.Store() }),
    end: () => client.end(true),
  };
}

export type BrokerConnection = ReturnType<typeof connectToBroker>;
