import { useState } from 'react';
import { events, useEvent } from '@/core/events';
import type { SystemMessage } from '@/services/messageService';

/** After messages were read: every open list and every count of unread ones follows. */
export function announceRead(ids: string[]) {
  events.emit('SystemMessagesRead', ids);
  events.emit('ChangeUnreadNum');
  events.emit('refreshSystemNotificationUnreadNum');
}

/** Tells which messages of a list are unread, also after one was opened from it. */
export function useReadMarks() {
  const [readIds, setReadIds] = useState<ReadonlySet<string>>(new Set());
  useEvent('SystemMessagesRead', (ids) => setReadIds((known) => new Set([...known, ...ids.map(String)])));
  return ({ id, isRead }: SystemMessage) => isRead === false && !readIds.has(String(id));
}
