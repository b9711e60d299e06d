import { FAILED, imService } from '@/services/imService';
import { getGroupContactMembers, insertLargeGroupContactMembersToDb } from './imDatabase';
import { CONVERSATION_TYPE, type ImGroupMember } from './messageTypes';

type Contact = Pick<ImGroupMember, 'avatar' | 'name'>;

/** Names and pictures of a group's members by account, for the senders of its messages. */
export interface GroupMembers {
  conversationId: string;
  groupContactInfo: Map<string, Contact>;
  init(): Promise<void>;
  addMembers(members: Pick<ImGroupMember, 'account' | 'name' | 'avatar'>[]): void;
  /** Keeps a sender that the group's list lacks. */
  addItemToGroupInfo(account: string, avatar: string, name: string): void;
  getGroupInfoByAccount(account: string): Contact | undefined;
  clearInstance(): void;
}

let instance: GroupMembers | undefined;

/** The members there are; for a group that they are not of, new ones. */
export function GroupConversationInstance(conversationId?: string): GroupMembers | undefined {
  if (conversationId && instance?.conversationId !== conversationId) instance = createMembers(conversationId);
  return instance;
}

/** The members of a group as the server knows them, kept on this phone. */
export async function loadGroupMembers(conversationId: string) {
  const reply = await imService.getConversionInfo({ conversationId, conversationType: CONVERSATION_TYPE.group }, true);
  const members = reply === FAILED ? [] : (reply.conversationInfo.members ?? []);
  await insertLargeGroupContactMembersToDb(members.map((member) => ({ ...member, conversationId })));
  return members;
}

function createMembers(conversationId: string) {
  const members: GroupMembers = {
    conversationId,
    groupContactInfo: new Map(),

    async init() {
      const rows = await getGroupContactMembers(conversationId);
      members.addMembers(rows.length ? rows : await loadGroupMembers(conversationId));
    },
    addMembers(added) {
      for (const { account, avatar, name } of added) {
        members.groupContactInfo.set(account, { avatar: avatar || '', name });
      }
    },
    addItemToGroupInfo(account, avatar, name) {
      if (members.groupContactInfo.has(account)) return;
      members.addMembers([{ account, avatar, name }]);
      insertLargeGroupContactMembersToDb([{ account, avatar, name, conversationId }]).catch(() => undefined);
    },
    getGroupInfoByAccount: (account) => members.groupContactInfo.get(account),
    clearInstance() {
      if (instance === members) instance = undefined;
    },
  };
  return members;
}
