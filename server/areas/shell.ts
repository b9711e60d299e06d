/*
 * Answers checks for updates, lists and delivers mini-programs, and names the contacts of the
 * customer service. Addresses in the replies start with the origin of the request, and the package
 * list shares PACKAGE with the download route, so what it hands out leads back here. The route for
 * pushed customers is the one that writes to the world, by marking what it has told.
 */
import { C_BFF_API, DEFAULT_API, MID_API } from '@/core/api';
import { phoneNumberAnonymous } from '@/core/utils/text';
import { versionTagOf } from '@/core/versionTag';
import type { CustomerServiceConfig, MiniAppPackage, PushedCustomer } from '@/services/baseService';
import type { UpdateCheck, UpdateCheckReply } from '@/services/systemService';
import { type Area, fail, RawReply } from '../area';
import { entryOf } from '../entryOf';
import { miniPrograms } from '../world/miniPrograms';

const PACKAGE = '/fetch/xcx/package';

/** What stands around all screens: new versions, mini-programs, the customer service and pushed customers. */
export const shellArea: Area = ({ get, post, world }) => {
  post<UpdateCheck>(
    MID_API.CHECK_UPDATE,
    ({ body, origin }): UpdateCheckReply => {
      const { version, ...release } = world.newestRelease;
      // Strictly greater: an app with the same or a later tag gets update false, though the
      // release is described all the same.
      const isNewer = versionTagOf(version) > body.versionTag;
      return { update: isNewer, url: `${origin}/h5/release`, currentVersion: version, ...release };
    },
    { open: true },
  );

  get(
    C_BFF_API.GET_MINIAPP_PACKAGE_LIST,
    ({ origin }): MiniAppPackage =>
      Object.fromEntries(
        Object.entries(miniPrograms).map(([name, program]) => [
          name,
          program && {
            appId: program.id,
            version: program.version,
            wgtUrl: `${origin}/consumer${PACKAGE}/${name}`,
          },
        ]),
      ),
  );

  // The host matches the /consumer part of wgtUrl, and the program's name at the end of that
  // address arrives as id.
  get(PACKAGE, ({ id }) => new RawReply(entryOf(miniPrograms, id) ?? fail('小程序不存在')), {
    open: true,
    host: 'consumer',
  });

  get(DEFAULT_API.GET_ONLINE_SERVICE_USER, () => {
    const { publicId, photoId } = world.account('xionghui') ?? fail('客服暂时不在线');
    return { userId: publicId, photoId, name: '在线客服' };
  });

  get(
    DEFAULT_API.GET_CUSTOMER_SERVICE_CONFIG,
    ({ origin }): CustomerServiceConfig => ({
      cusSer: true,
      cusPNumber: '4000000320',
      cusQrCode: `${origin}/img/${encodeURIComponent('code-customer-service')}`,
    }),
  );

  /** Each customer is announced once. */
  get(DEFAULT_API.GET_KWC_CUSTOMER_PUSH, ({ user }): PushedCustomer[] => {
    // Collected before the marking below, or nothing would be left to return. A second request
    // finds these marked and gets an empty list.
    const pushed = world.pushedCustomers.filter(({ agent, isAnnounced }) => agent === user && !isAnnounced);
    for (const push of pushed) push.isAnnounced = true;
    return pushed.map(({ customer, stream }) => ({
      customerName: customer.name,
      phone: phoneNumberAnonymous(customer.phones[0]),
      liveTitle: stream.title,
    }));
  });
};
