import type { Call } from './area';

export const fileAt = ({ origin }: Pick<Call, 'origin'>, id?: string) => (id ? `${origin}/img/${id}` : '');

/** The other way round; nothing for an address that no picture here has. */
export const pictureIdOf = (address?: string | null) => /\/img\/([\w-]+)$/.exec(address ?? '')?.[1];
