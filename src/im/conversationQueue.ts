import { type TaskQueue, taskQueue } from '@/core/taskQueue';

const queues = new Map<string, TaskQueue>();

/** What arrives for a conversation is handled one after another: each step builds on what the last one has stored. */
export function inTurn<T>(conversationId: string, task: () => Promise<T>) {
  const queue = queues.get(conversationId) ?? taskQueue();
  queues.set(conversationId, queue);
  return queue(task);
}
