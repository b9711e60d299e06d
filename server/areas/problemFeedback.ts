/*
 * Offers the kinds of problems to choose from and turns a report into one system message for the
 * staff with role 'SA'. The input is checked in order: types, text, length, pictures. A refusal at
 * any of these stops before `tell`, so no message goes out.
 */
import { DEFAULT_API } from '@/core/api';
import { type Area, fail } from '../area';
import { picturesEntered, textEntered, textRequired } from '../entered';
import { hasRole } from '../world/organization';
import { tell } from '../world/tell';

/**
 * Reports send the ids; the names appear in the message.
 */
const problemTypes = [
  { id: 'function', name: '功能异常' },
  { id: 'data', name: '数据错误' },
  { id: 'slow', name: '加载缓慢' },
  { id: 'crash', name: '闪退卡顿' },
  { id: 'account', name: '账号与权限' },
  { id: 'message', name: '消息与聊天' },
  { id: 'advice', name: '优化建议' },
  { id: 'other', name: '其他' },
];

const LONGEST = 500;

interface Report {
  typeList?: string[];
  content?: unknown;
  imgList?: unknown;
  roleName?: unknown;
}

/** What users report goes to the administrators, who see the first photo. */
export const problemFeedbackArea: Area = ({ get, post, world }) => {
  get(DEFAULT_API.GET_FEEDBACK_TYPE, () => problemTypes);

  post<Report>(DEFAULT_API.GET_FEEDBACK_SAVE, ({ user, body: { typeList = [], imgList, ...report } }) => {
    // Filtering this list and not the one sent drops unknown ids, counts repeated ones once and
    // keeps a fixed order.
    const types = problemTypes.filter(({ id }) => typeList.includes(id)).map(({ name }) => name);
    if (!types.length) fail('还未选择问题类型');
    const text = textRequired(report.content, '问题描述为空，请填写');
    if (text.length > LONGEST) fail(`问题描述最多${LONGEST}字`);
    const photos = picturesEntered(world, imgList, { most: 10 });

    // The role sent along is preferred, and that of the account fills in when it is empty.
    const sender = [user.name, textEntered(report.roleName) || user.roleName, user.phone].join('，');
    // Brings its own comma, so that without photos nothing is left hanging: two photos end the
    // brackets with '，附图2张'.
    const photoCount = photos.length ? `，附图${photos.length}张` : '';
    tell(
      world,
      world.staff.filter((person) => hasRole(person, 'SA')),
      '系统消息',
      { title: '问题反馈', content: `【${types.join('、')}】${text}（${sender}${photoCount}）`, pictureId: photos[0] },
    );
  });
};
