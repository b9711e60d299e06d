/*
 * Lists and adds the notes that agents write about a house, and serves the templates for them. A
 * new note arrives either as JSON fields or as plain text, and textOf makes one text of both
 * before it is stored.
 */
import { DEFAULT_API } from '@/core/api';
import type { FollowUpEntry } from '@/services/houseRecords';
import { type Area, type Call, fail, type Paged, pageOf } from '../area';
import { dateTime } from '../dateTime';
import { textEntered, textRequired } from '../entered';
import { type FollowUp, followUpTemplates } from '../world/followUps';
import { isMaintainer } from '../world/houseRights';
import { employmentCodes } from '../world/people';
import { houseNamed } from './houseRecord';

const MISSING = '请输入跟进内容';

interface Written {
  houseId?: string;
  content?: string;
  remark?: string;
  isTop?: boolean;
  type?: number;
}

const entryOf = ({ id, author, writtenAt, content, isTop, isValid }: FollowUp): FollowUpEntry => ({
  id,
  author: author.name,
  authorPhotoId: author.photoId,
  createTime: dateTime(writtenAt).slice(0, -3),
  isValid,
  status: employmentCodes[author.employment],
  content,
  isTop,
});

/** The page sends the fields of its template as JSON text, the sheet a plain text. */
function textOf({ type, ...written }: Written) {
  const [content, remark] = [written.content, written.remark].map((text) => textEntered(text));
  // Only type 0 with content is parsed. Other notes join content and remark by a line break,
  // leaving out whichever is empty.
  if (type !== 0 || !content) return [content, remark].filter(Boolean).join('\n');
  let fields: unknown;
  try {
    fields = JSON.parse(content);
  } catch {
    fail('跟进内容有误');
  }
  // A field named A with text b and the remark c give two lines, "A：b" and "c". JSON that is valid
  // but no list adds no lines, so the remark alone remains.
  const lines = Array.isArray(fields)
    ? fields.map(({ name, text }) => `${textEntered(name)}：${textRequired(text, MISSING)}`)
    : [];
  return [...lines, remark].filter(Boolean).join('\n');
}

/** What agents note about a house. */
export const houseFollowUpsArea: Area = ({ get, post, world }) => {
  get(DEFAULT_API.HOUSE_FOLLOW_UP_TEMPLATES, ({ id }) => followUpTemplates[id === '2' ? 'rent' : 'trade']);

  post<Paged & { houseId?: string }>(DEFAULT_API.HOUSE_FOLLOW_UP_LIST, (call) => {
    return pageOf(world.followUps.of(houseNamed(call, call.body.houseId)), call.body, entryOf);
  });

  post(DEFAULT_API.HOUSE_FOLLOW_UP, (call: Call<Written>) => {
    const { user, body } = call;
    const house = houseNamed(call, body.houseId);
    // Someone who does not maintain the house still gets the note added, just not at the top.
    const wantsTop = body.isTop === true && isMaintainer(house, user);
    const text = textRequired(textOf(body), MISSING);
    return world.followUps.add(house, user, text, wantsTop) ? 0 : 1;
  });
};
