import { randomInt } from 'node:crypto';
import { fail } from '../area';
import { textEntered } from '../entered';
import { WrongTries } from './wrongTries';

const VALID = 5 * 60_000;
/** The app lets its user ask again after a minute, and counts that a little short. */
const PAUSE = 58_000;

/** The codes and links sent to phones. There is no phone here: they are kept for tests, and `tell` makes them appear. */
export class SmsCodes {
  /** Where the platform runs for people, what was sent stands in its log. */
  tell = (_text: string) => {};
  /** By the phone, since a new code would let somebody who guesses go on. */
  readonly wrongTries = new WrongTries<string>('验证码错误次数过多，请10分钟后再试');
  readonly sent: { phone: string; code?: string; purpose?: string; link?: string; text?: string; at: number }[] = [];

  private newest = (phone: string, purpose: string) =>
    this.sent.findLast((message) => message.phone === phone && message.code && message.purpose === purpose);

  /** A code that was sent for a purpose is good for nothing else. Only who has used his may have another one at once. */
  send(to: string, purpose: string) {
    // Strangers name it: a list with the number in it would never equal the one before.
    const phone = textEntered(to);
    if ((this.newest(phone, purpose)?.at ?? 0) + PAUSE > Date.now()) fail('验证码已发送，请一分钟后再获取');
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
  take(phone: string, code: unknown, purpose: string) {
    const newest = this.newest(phone, purpose);
    if (!newest) return false;
    if (!this.wrongTries.judge(phone, newest.code === code && newest.at + VALID >= Date.now())) return false;
    newest.at = 0;
    return true;
  }
}
