import { randomUUID } from 'node:crypto';

/** A page of the platform that does one thing, once: it signs, stands for a call, or takes a payment. */
interface LinkPage {
  title: string;
  lines: string[];
  /** What has to be pressed first; without it, opening the page is enough. */
  button?: string;
  /** What the page says afterwards. */
  done: string;
  /** What it tells the app when its button has done its work, so that the app goes on. */
  tells?: 'Certificate';
  act(): void;
}

export interface Link extends LinkPage {
  isUsed: boolean;
  /** Used up without having done anything. */
  isWithdrawn?: boolean;
}

/** Does what the page is for, unless that was done. */
export function follow(link: Link) {
  if (link.isUsed) return;
  link.act();
  link.isUsed = true;
}

export class Links {
  private readonly links = new Map<string, Link>();

  /** The path of the new page, under an id that nobody can guess. */
  create(page: LinkPage) {
    const id = randomUUID();
    this.links.set(id, { ...page, isUsed: false });
    return `/h5/link/${id}`;
  }

  get(id: string) {
    return this.links.get(id);
  }

  at(path: string) {
    return this.get(path.split('/').pop() ?? '');
  }

  /** The page does nothing any more, unless it has done it already, and says why. */
  withdraw(path: string, why: string) {
    if (!this.at(path)?.isUsed) this.revoke(path, why);
  }

  /** What the page has done counts no longer either. */
  revoke(path: string, why: string) {
    const link = this.at(path);
    if (link) Object.assign(link, { isUsed: true, isWithdrawn: true, done: why });
  }
}
