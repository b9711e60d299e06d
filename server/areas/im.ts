/*
 * Answers the requests of the chat client: signing in, conversations, groups, history, offline
 * messages, pictures and the contact book. Most handlers are registered through `postAsMember`,
 * which turns the chat token into a user and passes on his public id as `account`, the id that
 * member lists are compared with. Conversations live in `world.chat` and are changed in place.
 * Each is looked up through `conversationOf`, `groupOf` or `ownedGroup`, whichever asks for as
 * much standing as the action needs. `infoOf` and `recordOf` then shape conversations and messages
 * for the member who asks.
 */
import sharp from 'sharp';
import { DEFAULT_API, IM_API } from '@/core/api';
import { LONGEST_GROUP_NAME, SHORTEST_GROUP_NAME } from '@/im/groupName';
import type { ConversationRecord } from '@/im/imTables';
import { CONVERSATION_TYPE } from '@/im/messageTypes';
import { lastMessageOf, prefixOf } from '@/im/previews';
import type { ContactUser, MyGroup } from '@/services/imService';
import { type Area, type Call, fail, pageOf } from '../area';
import { picturesEntered } from '../entered';
import { fileAt } from '../fileAddress';
import { type Conversation, frameOf, type StoredChatMessage } from '../im/chat';
import { contactOf } from '../im/contacts';
import { APPROVAL_SYSTEM, writeMorningMessages } from '../im/morning';
import { need } from '../rights';
import type { Sessions } from '../sessions';
import { compareNames, initialOf } from '../world/names';

const HISTORY_PAGE = 20;
const LARGEST_GROUP = 50;
const NOT_FOUND = '会话不存在';

/**
 * Anything but a string counts as empty, and the length is measured after trimming, so spaces at
 * the ends cannot make up a name.
 */
function groupName(name: unknown) {
  const text = typeof name === 'string' ? name.trim() : '';
  if (text.length >= SHORTEST_GROUP_NAME && text.length <= LONGEST_GROUP_NAME) return text;
  return fail(`群名须为${SHORTEST_GROUP_NAME}-${LONGEST_GROUP_NAME}个字符`);
}

type Named = { conversationId: string };

/** The message server: what is asked of it, where the broker carries the messages themselves. */
export const imArea =
  (chatSessions: Sessions): Area =>
  ({ post, world }) => {
    const { chat } = world;

    /** Registration gives a token of its own, which stands in a header of everything else. */
    const postAsMember = <B>(path: string, handler: (call: Call<B>, account: string) => unknown) =>
      post<B>(
        path,
        (call) => {
          // A missing header becomes the text 'undefined', which is looked up like any other token
          // and ends in the same failure.
          const user = chatSessions.accountOf(String(call.headers.token), world) ?? fail('聊天登录已失效，请重新登录');
          // Checked on every request and not just at registration, so a right that is withdrawn
          // takes effect while the chat token still exists.
          need(user, 'messageIM');
          // Has to run before the handler, so that the lists it returns already hold the morning's
          // messages.
          writeMorningMessages(world, call.origin);
          // The handler sees the user of the chat token in place of whoever the call carried
          // before.
          return handler({ ...call, user }, user.publicId);
        },
        { open: true },
      );

    /** Every member loads it with each list of chats. */
    const avatarOf = (sent: unknown, origin: string, group?: Conversation) =>
      fileAt({ origin }, picturesEntered(world, sent, { before: group?.avatar, most: 1 })[0]);

    /** Each once, and no more than a group takes. */
    const fitting = (accounts: string[]) => {
      // Repeats are removed before counting, so a long list that names few accounts still fits.
      const members = [...new Set(accounts)];
      return members.length > LARGEST_GROUP ? fail(`群成员不能超过${LARGEST_GROUP}人`) : members;
    };

    /** Who has left would read nothing of it. */
    const presentAmong = (accounts: string[] = []) => {
      // The limit applies to the distinct ids before any lookup, which bounds the work for a huge
      // list. Unknown accounts and people who have left are dropped silently, and the rest are
      // reduced to their public ids.
      const present = fitting(accounts).flatMap((account) => {
        const person = world.accountById(account);
        return person && person.employment !== 'gone' ? person.publicId : [];
      });
      // Two ids may name the same person.
      return fitting(present);
    };

    const conversationOf = (account: string, conversationId: string) => {
      const conversation = chat.get(conversationId);
      // Somebody who is not a member gets the same answer as for a conversation that does not
      // exist.
      return conversation?.members.includes(account) ? conversation : fail(NOT_FOUND);
    };
    const groupOf = (account: string, conversationId: string) => {
      const group = conversationOf(account, conversationId);
      return group.conversationType === CONVERSATION_TYPE.group ? group : fail(NOT_FOUND);
    };
    const ownedGroup = (account: string, conversationId: string) => {
      const group = groupOf(account, conversationId);
      // The owner is whoever stands first in `members`, so the order of that list carries meaning
      // and must survive every change to it.
      return group.members[0] === account ? group : fail('只有群主可以操作');
    };

    /** What a phone that has no messages yet shows of a conversation. */
    const lastMessageFor = (account: string, { messages, conversationType }: Conversation, origin: string) => {
      const last = messages.at(-1);
      // Spread into the info, an empty object adds no fields for a conversation without messages.
      if (!last) return {};
      const { msgId: messageId, content, from, isRead } = last;
      const isPrivate = conversationType === CONVERSATION_TYPE.private;
      // Read marks exist only for one's own messages in a one-to-one conversation; in a group the
      // own message has an empty mark. For a message from somebody else the prefix is used
      // instead.
      const ownMark = isPrivate ? (isRead ? '已读' : '[未读]') : '';
      const prefix = prefixOf({ ...content, name: contactOf(world, from, origin).name });
      return {
        messageId,
        messageType: content.msgType,
        lastMessage: lastMessageOf(content),
        preString: from === account ? ownMark : prefix,
      };
    };

    /** The other side gives a one-to-one conversation its name and picture. */
    const infoOf = (conversation: Conversation, account: string, origin: string) => {
      const { conversationId, conversationType, publishTopic, members, pinnedBy, lastActTime, messages } = conversation;
      const isGroup = conversationType === CONVERSATION_TYPE.group;
      // Falls back to the member himself if nobody else is in the list, so that there is still a
      // contact to show.
      const other = members.find((member) => member !== account) ?? account;
      // A group carries its own name and picture, and its empty strings keep the shape equal to
      // that of a contact.
      const face = isGroup
        ? { name: conversation.name, avatar: conversation.avatar, account: '', extras: '' }
        : contactOf(world, other, origin);
      // Pins are kept per member, so the same conversation can be at the top for one and not for
      // another. The client gets 1 or 0.
      const top = Number(pinnedBy.has(account));
      return {
        conversationId,
        conversationType,
        top,
        lastActTime,
        conversationInfo: {
          publishTopic,
          name: face.name,
          avatar: face.avatar,
          account: face.account,
          extras: face.extras ?? '',
          status: Number(messages.length > 0),
          top,
          ...lastMessageFor(account, conversation, origin),
          members: isGroup
            ? members.map((member, index) => ({ ...contactOf(world, member, origin), groupOwner: index === 0 }))
            : undefined,
        },
      };
    };

    // The payload is the message's frame in base64, with the sender's name and picture as they are
    // now, not as they were when it was sent.
    const recordOf = (conversation: Conversation, message: StoredChatMessage, origin: string) => {
      const { account: from, name, avatar } = contactOf(world, message.from, origin);
      return {
        payload: Buffer.from(frameOf(conversation, message, { account: from, name, avatar })).toString('base64'),
        readStatus: Number(message.isRead),
        from,
        name,
        avatar,
        timestamp: message.timestamp,
        msgId: message.msgId,
      };
    };

    // Uses plain `post`, since no chat token exists yet: the user comes from the ordinary login,
    // and the chat token is opened within that login's token.
    post(IM_API.IM_REGISTER, ({ user, token, origin }) => {
      need(user, 'messageIM');
      writeMorningMessages(world, origin);
      return { token: chatSessions.openWithin(token), account: user.publicId, clientId: `zf-${user.publicId}` };
    });

    postAsMember<{ account: string }>(IM_API.CREATE_SESSION, ({ body, origin }, account): ConversationRecord => {
      // Reading `publicId` from the account found makes the comparison below work whichever id the
      // request used.
      const { publicId: other, name, employment } = world.accountById(body.account) ?? fail('该用户不存在');
      if (other === account) fail('不能与自己聊天');
      if (employment === 'gone') fail(`${name}已离职，无法发起聊天`);
      const { conversationInfo, ...info } = infoOf(chat.privateConversation(account, other), account, origin);
      // Flattens the nested info into one record. Fields in both parts, such as `top`, take the
      // outer value because it is spread last.
      return { ...conversationInfo, ...info };
    });

    postAsMember(IM_API.GET_ALL_SESSIONS, ({ origin }, account) =>
      chat.conversationsOf(account).map((conversation) => infoOf(conversation, account, origin)),
    );
    postAsMember<Named>(IM_API.GET_CONVERSATION_INFO, ({ body, origin }, account) =>
      infoOf(conversationOf(account, body.conversationId), account, origin),
    );
    postAsMember<Named>(IM_API.DELETE_CONVERSATION, ({ body }, account) => {
      // Hides the conversation for this member only; the messages and the other side's view are
      // untouched.
      conversationOf(account, body.conversationId).hiddenFor.add(account);
    });
    postAsMember<Named>(IM_API.SET_CONVERSATION_TOP, ({ body }, account) => {
      conversationOf(account, body.conversationId).pinnedBy.add(account);
    });
    postAsMember<Named>(IM_API.CANCEL_CONVERSATION_TOP, ({ body }, account) => {
      conversationOf(account, body.conversationId).pinnedBy.delete(account);
    });

    postAsMember<{ name: string; avatar: string; memberAccounts: string[] }>(
      IM_API.CREATE_GROUP_SESSION,
      ({ body, origin }, account) => {
        // The creator goes first, which makes him the owner. If he also names himself, the set
        // keeps his first place, and the limit is checked again with him counted in.
        const members = fitting([account, ...presentAmong(body.memberAccounts)]);
        // Counted after the clean-up, so a list of only unknown or departed people, or of the
        // creator alone, fails here.
        if (members.length < 2) fail('请选择群成员');
        const { conversationId } = chat.createGroup(members, groupName(body.name), avatarOf(body.avatar, origin));
        return { conversationId };
      },
    );
    postAsMember<{ page: number; size: number }>(IM_API.GET_MY_GROUPS, ({ body, origin }, account) => {
      // Reuses `infoOf` and keeps just the few fields the group list needs.
      const groups = chat.groupsOf(account).map((group): MyGroup => {
        const { conversationId, conversationInfo } = infoOf(group, account, origin);
        const { name, avatar, extras } = conversationInfo;
        return { id: conversationId, conversationInfo: { conversationId, name, avatar, extras } };
      });
      return pageOf(groups, body).data;
    });
    postAsMember<Named & { inviteMemberAccounts: string[] }>(
      IM_API.GROUP_INVITE_MEMBER,
      ({ body, origin }, account) => {
        const group = ownedGroup(account, body.conversationId);
        const invited = presentAmong(body.inviteMemberAccounts);
        if (!invited.length) fail('请选择群成员');
        // Called only for its check: members and guests together, each counted once, must stay
        // within the limit. Inviting somebody who is already in therefore does not use up a place.
        fitting([...group.members, ...invited]);
        chat.invite(
          group,
          account,
          invited.map((member) => contactOf(world, member, origin)),
        );
      },
    );
    postAsMember<Named & { removeMemberAccounts: string[] }>(IM_API.GROUP_REMOVE_MEMBER, ({ body }, account) => {
      // Members may take themselves out, but naming anybody else requires the owner. The
      // comparison is with the public id, the form in which members are stored.
      const isLeaving = body.removeMemberAccounts.every((member) => member === account);
      const group = isLeaving ? groupOf(account, body.conversationId) : ownedGroup(account, body.conversationId);
      chat.remove(group, body.removeMemberAccounts);
    });
    postAsMember<Named & { name: string }>(IM_API.GROUP_EDIT_NAME, ({ body }, account) => {
      // The left side is evaluated first, so somebody who is not the owner is refused before the
      // name is looked at.
      ownedGroup(account, body.conversationId).name = groupName(body.name);
    });
    postAsMember<Named & { avatar: string }>(IM_API.GROUP_EDIT_AVATAR, ({ body, origin }, account) => {
      // Any member may change the picture, unlike the name, which is left to the owner.
      const group = groupOf(account, body.conversationId);
      // The group is passed along so that its present picture is known as the one from before.
      group.avatar = avatarOf(body.avatar, origin, group);
    });
    postAsMember<Named>(IM_API.GROUP_DISMISS, ({ body }, account) => {
      chat.dismiss(ownedGroup(account, body.conversationId));
    });

    postAsMember<Named & { lastMessageId: string }>(IM_API.GET_HISTORY_MESSAGES, ({ body, origin }, account) => {
      const conversation = conversationOf(account, body.conversationId);
      const { messages } = conversation;
      // The client names the oldest message it has, and the page holds those just before it. With
      // 45 messages and a known index of 25 it is `slice(5, 25)`, newest first. An id that is not
      // found gives -1 and so the latest page, `slice(25, 45)`. `Math.max` keeps the start from
      // going negative, which `slice` would count from the end.
      const known = messages.findIndex(({ msgId }) => msgId === body.lastMessageId);
      const end = known < 0 ? messages.length : known;
      const page = messages.slice(Math.max(0, end - HISTORY_PAGE), end).reverse();
      return page.map((message) => recordOf(conversation, message, origin));
    });

    // What waits for a member may also be entries without a message; those are dropped here, along
    // with conversations that were not asked for.
    const waitingMessages = (account: string, conversationIds: string[]) => {
      const wanted = new Set(conversationIds);
      return chat
        .waitingFor(account)
        .flatMap(({ conversation, message }) =>
          message && wanted.has(conversation.conversationId) ? { conversation, message } : [],
        );
    };
    postAsMember<{ conversationIds: string[] }>(IM_API.GET_OFFLINE_MESSAGES, ({ body, origin }, account) =>
      waitingMessages(account, body.conversationIds).map(({ conversation, message }) =>
        recordOf(conversation, message, origin),
      ),
    );
    postAsMember<{ conversationIds: string[] }>(IM_API.GET_OFFLINE_MESSAGE_NUMS, ({ body }, account) => {
      // Only conversations with something waiting get an entry: three messages in one and none in
      // another give a single key with the value 3.
      const counts: Record<string, number> = {};
      for (const { conversation } of waitingMessages(account, body.conversationIds)) {
        counts[conversation.conversationId] = (counts[conversation.conversationId] ?? 0) + 1;
      }
      return counts;
    });

    postAsMember(IM_API.UPLOAD_MESSAGE_IMAGE, async ({ files: [file], origin }) => {
      const picture = file ?? fail('请选择图片');
      // Reading the metadata first means that a file which is no picture fails before anything is
      // stored.
      const { width, height } = await sharp(picture.bytes)
        .metadata()
        .catch(() => fail('无法识别的图片'));
      const url = `${origin}/img/${world.upload(picture)}`;
      return { url, thumb: `${url}?x-oss-process=style/small`, width, height };
    });

    /** Nobody but the approval system is asked, whatever address a message has named, and only for who has the card. */
    postAsMember<{ targetId: string }>(IM_API.GET_OA_MESSAGE_STATUS, ({ body, headers }, account) => {
      if (headers.callback !== APPROVAL_SYSTEM) fail('审批地址无效');
      // Whether the member has the card is tested first, so an approval he was never sent looks
      // the same as one that does not exist.
      const approval = chat.hasCard(account, body.targetId) && chat.approvals.get(body.targetId);
      return approval || fail('审批不存在');
    });

    post<{ searchInfo?: string }>(DEFAULT_API.GET_AGENT_LIST_FOR_IM, ({ body, origin }) => {
      // A missing or blank search becomes the empty string, which every name includes, so all
      // staff with the app are listed.
      const wanted = world.staff
        .filter(({ name, hasApp }) => hasApp && name.includes(body.searchInfo?.trim() ?? ''))
        .map(({ publicId, name }) => ({ publicId, name, letter: initialOf(name) }))
        .sort((one, other) => one.letter.localeCompare(other.letter) || compareNames(one.name, other.name));
      const sections: Record<string, ContactUser[]> = {};
      for (const { publicId, name, letter } of wanted) {
        const { avatar, extras } = contactOf(world, publicId, origin);
        // People arrive sorted by letter and then by name, so the sections are created in
        // alphabetical order and each one is already sorted.
        sections[letter] ??= [];
        sections[letter].push({ publicId, name, groupName: extras ?? '', onePhotoUrl: avatar });
      }
      return sections;
    });
  };
