/*
 * Gives the web build `undefined` under the phone's type, so callers can test for it alike.
 */
import type * as phone from './nativePage';

export const NativePage: typeof phone.NativePage = undefined;
