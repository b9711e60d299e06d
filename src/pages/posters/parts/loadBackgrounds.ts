import { type PosterBackground, type PosterBackgroundRequest, posterApi } from '@/services/postersService';

/** The grounds of a kind of posters; nothing where the network has none. */
export async function loadBackgrounds(
  wanted: Pick<PosterBackgroundRequest, 'type' | 'version' | 'houseType'>,
): Promise<PosterBackground[] | null> {
  const reply = await posterApi.getPosterBackground({ subject: '', isValid: true, ...wanted });
  return reply?.data?.length ? reply.data : null;
}
