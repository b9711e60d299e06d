import { randomUUID } from 'node:crypto';
import { fail, type UploadedFile } from '../area';
import type { Account } from './people';
import { recordsOf } from './recordsOf';
import type { World } from './world';

/** Where its picture and sound are kept. */
export interface Film {
  fileId: string;
  /** Of a picture out of it; empty when none could be taken. */
  coverId: string;
  /** In seconds. */
  duration: number;
}

const MB = 1024 * 1024;
const LARGEST = 100 * MB;
/** As long as a weak line needs for the largest film. */
const SIGNED_FOR = 30 * 60_000;

/** Every mp4 file says so in its first bytes. */
const isFilm = ({ bytes }: UploadedFile) => bytes.subarray(4, 8).toString('latin1') === 'ftyp';

/** The cloud service that keeps the films of phones; each belongs to whoever had its upload signed. */
class CloudFilms {
  private readonly signatures = new Map<string, { owner: Account; until: number }>();
  private readonly films = new Map<string, Film & { owner: Account }>();

  constructor(private readonly world: World) {}

  /** Lets the person bring one film. */
  sign(owner: Account) {
    const signature = randomUUID();
    this.signatures.set(signature, { owner, until: Date.now() + SIGNED_FOR });
    return signature;
  }

  keep(signature: unknown, film?: UploadedFile, cover?: UploadedFile, duration = 0) {
    const signed = this.signatures.get(String(signature));
    this.signatures.delete(String(signature));
    if (!signed || signed.until < Date.now()) return fail('上传签名已失效，请重新上传');
    if (!film || !isFilm(film)) return fail('仅支持MP4格式的视频');
    if (film.bytes.length > LARGEST) return fail('视频大小不能超过100M');
    const id = `film-${randomUUID()}`;
    const fileId = this.world.upload({ ...film, type: 'video/mp4' });
    const coverId = cover ? this.world.upload(cover) : '';
    this.films.set(id, { owner: signed.owner, fileId, coverId, duration });
    return { id, fileId };
  }

  own(owner: Account, id: string) {
    const film = this.films.get(id);
    return film?.owner === owner ? film : fail('视频不存在，请重新上传');
  }
}

export const cloudFilms = recordsOf((world) => new CloudFilms(world));
