/*
 * Joins the web sockets of phones to the chat: bytes become MQTT packets, packets become calls of
 * `world.chat`, and what the chat has for an account goes back as published packets. A connection
 * counts from its `connect` packet on, when `signIn` enters it in `connections` under its account.
 * Every later packet, and every delivery, first checks that the session is still open. The chat
 * keeps each delivery until it is acknowledged, so one that finds no connection is sent at the
 * next sign-in.
 */
import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { generate, type IConnectPacket, type IPublishPacket, type Packet, parser } from 'mqtt-packet';
import { type WebSocket, WebSocketServer } from 'ws';
import { kindOf, topicOf } from '@/im/brokerPackets';
import { decodeMsg, decodePubAck, encodePubAck } from '@/im/messageFrames';
import { MESSAGE_READ_TYPE } from '@/im/messageTypes';
import { originOf } from '../addresses';
import type { Sessions } from '../sessions';
import type { World } from '../world/world';
import { type Delivery, frameOf } from './chat';
import { contactOf } from './contacts';
import { writeMorningMessages } from './morning';

const version = { protocolVersion: 5 };
const NOT_AUTHORIZED = 135;
const BAD_PASSWORD = 134;
const TAKEN_OVER = 142;
/**
 * Packet ids have 16 bits, and 0 is not allowed.
 */
const LAST_PACKET_ID = 0xffff;

interface Connection {
  send(packet: Packet): void;
  deliver(delivery: Delivery): void;
  /**
   * Tells the phone why and then closes; `cut` drops the socket without a word.
   */
  hangUp(reasonCode: number): void;
  cut(): void;
}

/** Speaks MQTT 5 over web sockets. An account has one connection: a newer one ends the older. */
export function createBroker(world: World, sessions: Sessions) {
  const connections = new Map<string, Connection>();
  // Has no port of its own: the HTTP server hands over its upgrade requests through `accept`.
  const server = new WebSocketServer({ noServer: true });
  world.chat.deliver = (account, delivery) => connections.get(account)?.deliver(delivery);

  function serve(socket: WebSocket, origin: string) {
    const reader = parser(version);
    /** System messages are received with their packet; a message only with its `PubAck`. */
    const systemPackets = new Map<number, string>();
    let account = '';
    let token = '';
    let packetId = 0;

    const connection: Connection = {
      send: (packet) => socket.send(generate(packet, version)),
      deliver({ key, conversation, message, frame }) {
        // The delivery is not lost by this: the chat has stored it before handing it over.
        if (!sessions.isOpen(token, world)) return connection.hangUp(NOT_AUTHORIZED);
        // Runs from 1 to 65535 and starts again: 65535 % 65535 is 0, which gives 1.
        packetId = (packetId % LAST_PACKET_ID) + 1;
        if (!message) systemPackets.set(packetId, key);
        const payload = message
          ? frameOf(conversation, message, contactOf(world, message.from, origin))
          : (frame ?? new Uint8Array());
        connection.send({
          cmd: 'publish',
          topic: message ? conversation.publishTopic : topicOf('systemMsg'),
          payload: Buffer.from(payload),
          qos: 1,
          messageId: packetId,
          dup: false,
          retain: false,
        });
      },
      hangUp(reasonCode) {
        connection.send({ cmd: 'disconnect', reasonCode });
        socket.close();
      },
      cut: () => socket.terminate(),
    };

    function signIn({ username, password }: IConnectPacket) {
      // The password is the token of the chat, and the user name has to be the public id of the
      // account it belongs to.
      token = String(password);
      const person = sessions.accountOf(token, world);
      if (!person?.authenticate.messageIM || person.publicId !== username) {
        connection.send({ cmd: 'connack', reasonCode: BAD_PASSWORD, sessionPresent: false });
        return socket.close();
      }
      account = person.publicId;
      // Comes before the connection is entered: whatever this posts for the account would
      // otherwise go out ahead of the `connack`, and a second time in the loop below.
      writeMorningMessages(world, origin);
      const older = connections.get(account);
      // The new connection takes the place before the older one is hung up, so that the older
      // one's `close` finds an entry that is not its own and leaves it.
      connections.set(account, connection);
      older?.hangUp(TAKEN_OVER);
      connection.send({ cmd: 'connack', reasonCode: 0, sessionPresent: false });
      for (const delivery of world.chat.waitingFor(account)) connection.deliver(delivery);
    }

    function takeMessage({ topic, payload, messageId }: IPublishPacket) {
      const bytes = Buffer.from(payload);
      const kind = kindOf(topic);
      // The phone's `PubAck` names the message it has received, which then stops waiting.
      if (kind === 'puback') return world.chat.hasReceived(account, decodePubAck(bytes).msgId);
      if (kind === 'readStatus') {
        const receipt = decodeMsg(bytes);
        if (receipt?.msgType === MESSAGE_READ_TYPE) world.chat.receipt(account, receipt);
        return;
      }
      const ack = world.chat.publish(account, topic, bytes, (one) => contactOf(world, one, origin));
      // A message that is taken gets two answers: a `PubAck` with its id and time for the chat,
      // and the `puback` of MQTT. A refused one gets the latter alone, with 135, and the
      // connection stays.
      if (ack) {
        const answer = Buffer.from(encodePubAck(ack));
        connection.send({
          cmd: 'publish',
          topic: topicOf('puback'),
          payload: answer,
          qos: 0,
          dup: false,
          retain: false,
        });
      }
      connection.send({ cmd: 'puback', messageId, reasonCode: ack ? 0 : NOT_AUTHORIZED });
    }

    reader.on('packet', (packet) => {
      if (packet.cmd === 'connect') return signIn(packet);
      // Ignores what comes before signing in, and what an older connection still sends after a
      // newer one has taken its place.
      if (connections.get(account) !== connection) return;
      if (!sessions.isOpen(token, world)) return connection.hangUp(NOT_AUTHORIZED);
      if (packet.cmd === 'publish') return takeMessage(packet);
      if (packet.cmd === 'pingreq') return connection.send({ cmd: 'pingresp' });
      if (packet.cmd === 'puback') {
        // The packet of a chat message has no entry here; that message goes on waiting for its
        // `PubAck`.
        world.chat.hasReceived(account, systemPackets.get(packet.messageId ?? 0) ?? '');
        systemPackets.delete(packet.messageId ?? 0);
      }
    });
    reader.on('error', () => socket.terminate());
    socket.on('message', (bytes: Buffer) => {
      // The handlers above run within `parse`, so an error thrown while a packet is dealt with
      // also ends this one connection and not the platform.
      try {
        reader.parse(bytes);
      } catch {
        socket.terminate();
      }
    });
    // An `error` event that nobody listens to would be thrown and could end the process.
    socket.on('error', () => socket.terminate());
    socket.on('close', () => {
      if (connections.get(account) === connection) connections.delete(account);
    });
  }

  return {
    accept(request: IncomingMessage, socket: Duplex, head: Buffer) {
      // The origin comes from the upgrade request and is kept for the whole connection; contacts
      // are built with it.
      server.handleUpgrade(request, socket, head, (webSocket) => serve(webSocket, originOf(request)));
    },
    cut: (account: string) => connections.get(account)?.cut(),
    end() {
      for (const connection of connections.values()) connection.cut();
    },
  };
}
