import type { PageMessage } from '@/device/pageFrameTypes';

interface ScreenRequest {
  routeName?: unknown;
  para?: { title?: unknown; houseId?: unknown; houseType?: unknown } | null;
}

/** What a page asks for; nothing when its text is none of ours. Of its values only the house reaches the screen. */
export function readPageMessage({ data, title }: Pick<PageMessage, 'data' | 'title'>) {
  const request = parse(data);
  if (!request) return;
  const { routeName, para } = request;
  return {
    routeName: typeof routeName === 'string' ? routeName : '',
    title: typeof para?.title === 'string' && para.title ? para.title : title,
    params: { houseId: para?.houseId, houseKind: para?.houseType },
  };
}

function parse(text: string): ScreenRequest | undefined {
  try {
    const value: unknown = JSON.parse(text);
    return typeof value === 'object' && value !== null && !Array.isArray(value) ? value : undefined;
  } catch {
    return;
  }
}
