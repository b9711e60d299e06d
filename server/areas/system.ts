/*
 * Serves the small endpoints that belong to no larger area: fixed settings, the user's rights,
 * enumerations, city configuration, and sinks for analytics and errors. Handlers return plain data
 * or call fail; what clients report is pushed onto lists in the shared world.
 */
import { BFF_API, DEFAULT_API, MID_API } from '@/core/api';
import { type Area, fail, RawReply } from '../area';
import { cityConfiguration } from '../world/configuration';
import { systemEnums } from '../world/systemEnums';

const skin = {
  switch: true,
  launchSwitch: false,
  showRegisterAndroid: true,
  showRegisterIos: true,
};

/**
 * Object.hasOwn keeps inherited names out: a query for "toString" is refused like any unknown
 * enumeration.
 */
const isKnown = (type: string): type is keyof typeof systemEnums => Object.hasOwn(systemEnums, type);

export const systemArea: Area = ({ get, post, world }) => {
  get(MID_API.SKIN, () => JSON.stringify(skin), { open: true });

  post(DEFAULT_API.GET_AUTHENTICATE, ({ user }) => user.authenticate);

  get(BFF_API.GET_SYSTEM_ENUM, ({ query: { type } }) => (isKnown(type) ? systemEnums[type] : fail('枚举不存在')));

  get(DEFAULT_API.GET_USER_CONFIG_LIST, ({ query }) => cityConfiguration(query.region), { host: 'configuration' });

  post(DEFAULT_API.POST_BURIED_POINT, ({ body, user }) => {
    world.sinks.analytics.push({ ...body, userId: user.id });
  });

  post(DEFAULT_API.POST_UPLOAD_FILE, ({ files: [file], origin }) => {
    const id = world.upload(file ?? fail('请选择文件'));
    return { id, httpPath: `${origin}/img/${id}` };
  });

  post(
    MID_API.DD_WEBHOOK,
    ({ body }) => {
      world.sinks.errors.push(body);
      // The caller gets exactly this object as its answer, hence the RawReply around it.
      return new RawReply({ errcode: 0, errmsg: 'ok' });
    },
    { open: true, host: 'chat-robot' },
  );
};
