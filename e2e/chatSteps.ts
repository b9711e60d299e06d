// What the tests of the chat do through the app's own actions, without its screens.
import type { Page } from '@playwright/test';
import type { imActions } from '@/im/imActions';
import type * as database from '@/im/imDatabase';
import type { imGroupActions } from '@/im/imGroupActions';
import type { SessionInfo } from '@/im/imReducer';
import type * as tracker from '@/im/ReadStatusInstance';
import type { appStore } from '@/store/appStore';

/** What the app under test offers its console. */
export interface ChatApp {
  appStore: typeof appStore;
  chat(): Promise<typeof imActions & typeof imGroupActions & typeof tracker & { database: typeof database }>;
}

declare const app: ChatApp;

export const openConversationWith = (page: Page, account: string) =>
  page.evaluate(async (userId) => {
    const { createImSession } = await app.chat();
    await app.appStore.dispatch(createImSession({ userId, name: '' }));
    return app.appStore.getState().im.sessionInfo as SessionInfo;
  }, account);

export const unreadOf = (page: Page, conversationId: string) =>
  page.evaluate((id) => app.appStore.getState().im.imUnread[id], conversationId);
