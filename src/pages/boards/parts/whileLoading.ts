import { surroundings } from '@/core/surroundings';

/** Covers the screen until the answer is there. */
export async function whileLoading<Answer>(answer: Promise<Answer>) {
  const endLoading = surroundings.showLoading('加载中...');
  try {
    return await answer;
  } finally {
    endLoading();
  }
}
