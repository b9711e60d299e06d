import { pendingRequests } from './http/PendingRequests';
import { surroundings } from './surroundings';

/** Covers the screen until the answer is there, unless the user has not asked for it. */
export async function whileLoading<Answer>(answer: Promise<Answer>, text = '加载中...'): Promise<Answer> {
  const endLoading = pendingRequests.isQuiet() ? undefined : surroundings.showLoading(text);
  try {
    return await answer;
  } finally {
    endLoading?.();
  }
}
