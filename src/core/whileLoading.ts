import { surroundings } from './surroundings';

/** Covers the screen until the answer is there. */
export async function whileLoading<Answer>(answer: Promise<Answer>, text = '加载中...'): Promise<Answer> {
  const endLoading = surroundings.showLoading(text);
  try {
    return await answer;
  } finally {
    endLoading();
  }
}
