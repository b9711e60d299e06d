import { randomInt } from 'node:crypto';
import { fail } from '../area';

const VALID = 5 * 60_000;
const MOST_TRIES = 5;
const LOCKED = 10 * 60_000;

/** The codes and links sent to phones. There is no phone here: they are kept for tests, and `tell` makes them appear. */
export class SmsCodes {
  /** Where the platform runs for people, what was sent stands in its log. */
  tell = (_text: string) => {};
  private readonly wrongTries = new Map<string, { count: number; at: number }>();
  readonly sent: { phone: string; code?: string; purpose?: string; link?: string; text?: string; at: number }[] = [];

  /** A code that was sent for a purpose is good for nothing else. */
  send(phone: string, purpose?: string) {
    const code = String(randomInt(100_000, 1_000_000));
    this.sent.push({ phone, code, purpose, at: Date.now() });
    this.tell(`短信 → ${phone}：验证码 ${code}，5 分钟内有效`);
  }

  sendText(phone: string, text: string) {
    this.sent.push({ phone, text, at: Date.now() });
    this.tell(`短信 → ${phone}：${text}`);
  }

  sendLink(phone: string, text: string, link: string) {
    this.sent.push({ phone, link, at: Date.now() });
    this.tell(`短信 → ${phone}：${text} ${link}`);
  }

  /** True for the newest code of a phone, once. */
  take(phone: string, code: unknown, purpose?: string) {
    const newest = this.sent.findLast(
      (message) => message.phone === phone && message.code && message.purpose === purpose,
    );
    if (!newest) return false;
    if (!this.judge(phone, newest.code === code && newest.at + VALID >= Date.now())) return false;
    newest.at = 0;
    return true;
  }

  /** Counts wrong codes of a phone. Whoever guesses is stopped for a while, since a new code would let him go on. */
  judge(phone: string, isRight: boolean) {
    const before = this.wrongTries.get(phone);
    const count = before && before.at + LOCKED > Date.now() ? before.count : 0;
    if (count >= MOST_TRIES) fail('验证码错误次数过多，请10分钟后再试');
    if (isRight) this.wrongTries.delete(phone);
    else this.wrongTries.set(phone, { count: count + 1, at: Date.now() });
    return isRight;
  }
}
