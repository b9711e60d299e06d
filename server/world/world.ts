import type { UploadedFile } from '../area';
import { type Account, createPeople } from './people';

/** Everything the platform knows; kept in memory and made anew, the same, at every start. */
export class World {
  readonly people: Account[] = createPeople();
  readonly uploads = new Map<string, UploadedFile>();
  /** What the app reports and nobody answers, for tests to read. */
  readonly sinks: Record<'analytics' | 'devices' | 'errors', unknown[]> = { analytics: [], devices: [], errors: [] };

  account(loginName: string) {
    return this.people.find((person) => person.loginName === loginName || person.phone === loginName);
  }

  accountById(id: string) {
    return this.people.find((person) => person.id === id || person.publicId === id);
  }
}
