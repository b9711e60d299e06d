/*
 * Signs people in and out, resets and changes passwords, and lets a person move between the posts
 * he holds. Password sign-in, a change of post and signing in as a colleague all run through
 * openSession, which gets its token from the sessions shared with the rest of the server. The
 * routes marked open serve people who have no session yet, so they prove who is asking by
 * password, text message or signature. Checks come before changes: fail throws, and a refused
 * request stops there.
 */
import { DEFAULT_API, MID_API } from '@/core/api';
import type { UserInfo } from '@/services/accountService';
import { isSignedByTheApp } from '../appSignature';
import { type Area, fail } from '../area';
import type { Sessions } from '../sessions';
import { readSignInPassword } from '../signInPassword';
import { douyinNumbers } from '../world/douyinNumbers';
import { groupOf, postIn } from '../world/organization';
import { isPasswordOf, setPassword } from '../world/passwords';
import { type Account, type Post, postAtSignIn, type User } from '../world/people';
import { postNamesOf } from '../world/postNames';
import { regionOf } from '../world/regions';
import { roleOf } from '../world/roles';
import { worksAsTalent } from '../world/staffChanges';
import { brandOf, brands, storeOf } from '../world/stores';

const NEEDS_CODE = -40005;
const NOT_WORKING = { joining: '您的入职申请正在审核中', gone: '该账号已离职，无法登录' };
const SEALED = '该账号已被封停，请联系店长';
/** What codes are sent for: neither is good for the other. */
const SIGNING_IN = '登录';
const NEW_PASSWORD = '重置密码';
const APP = '1002';
const COMPUTER = '1001';

interface SignInRequest {
  account: string;
  password: string;
  s: number;
  smsCode?: string;
}

/**
 * Shared by both ways into an account. Employment is looked at first, so somebody who has left and
 * is sealed as well is told that he has left.
 */
function refuseUnlessWorking({ employment, isSealed }: Account) {
  if (employment !== 'working') fail(NOT_WORKING[employment]);
  if (isSealed) fail(SEALED);
}

export const sessionArea =
  (sessions: Sessions): Area =>
  ({ get, post, world }) => {
    // Gives undefined for a number that nobody has, so each caller must handle that before sending
    // or changing anything.
    const accountOfPhone = (phone: string) => world.people.find((person) => person.phone === phone);

    // The earlier token is handed on to sessions.open. Password sign-in has none, a change of post
    // passes the current one, and signing in as a colleague passes the caller's own.
    const openSession = (account: Account, place: Post, earlier?: string) => {
      const { region, cityCode, cityName } = regionOf(place.region);
      return {
        token: sessions.open(account, place, earlier),
        userId: account.publicId,
        name: account.name,
        role: place.roleNum,
        region,
        details: { regionCode: cityCode, regionName: cityName },
        firstLogin: account.firstLogin,
        programScope: account.hasApp ? [COMPUTER, APP] : [COMPUTER],
      };
    };

    post<SignInRequest>(
      MID_API.LOGIN_V2,
      ({ body }) => {
        const account = world.account(body.account);
        const password = readSignInPassword(body.password, body.s);
        // An unknown account and a wrong password get one answer, so the reply does not tell which
        // it was. The password is compared only once an account has been found.
        if (!account || !isPasswordOf(world, account, password)) fail('账号或密码错误');
        // Stands after the password check, so only somebody who knows the password learns that the
        // account is sealed or not working.
        refuseUnlessWorking(account);
        // Signing in with a code takes two rounds. The first, without smsCode, is refused with
        // NEEDS_CODE and the phone number that the code is to be sent to; the second brings
        // account and password again, with the code.
        if (account.needsCode && !body.smsCode) {
          fail('该账号需要短信验证，请获取验证码', NEEDS_CODE, { cellPhone: account.phone });
        }
        // Comes last, so that a wrong password or a sealed account is refused before the code is
        // touched. A code sent for a new password does not count, as the purpose is passed along.
        if (account.needsCode && !world.sms.take(account.phone, body.smsCode, SIGNING_IN)) fail('验证码错误或已过期');
        return openSession(account, postAtSignIn(account));
      },
      { open: true },
    );

    post<{ phone: string }>(
      MID_API.SEND_OAUTH_SMS_CODE,
      ({ body }) => {
        if (!accountOfPhone(body.phone)) fail('该手机号未绑定账号');
        world.sms.send(body.phone, SIGNING_IN);
      },
      { open: true },
    );

    post(MID_API.LOGOUT, ({ token }) => {
      sessions.end(token);
    });

    get(DEFAULT_API.GET_SELF_INFO, ({ user, origin }) => ({
      ...profileOf(user, origin),
      douyinUserId: douyinNumbers(world).of(user)?.number,
    }));

    // All three checks precede setPassword, so a refused change leaves the old password in force.
    post<Record<'oldPassWord' | 'newPassWord' | 'newPassWordConfirm', string>>(
      MID_API.CHANGE_PASSWORD,
      ({ user, body }) => {
        if (!isPasswordOf(world, user, body.oldPassWord)) fail('原密码错误');
        if (body.newPassWord !== body.newPassWordConfirm) fail('两次输入的密码不一致');
        if (body.newPassWord === user.password) fail('新密码不能与原密码相同');
        setPassword(world, user, body.newPassWord);
      },
    );

    post<{ phone: string }>(
      MID_API.FP_SEND_VERCODE,
      ({ body, headers }) => {
        // The time is used twice: as text at the end of what was signed, and as a number for the
        // check. For phone '123' and t '1700000000000' the signed text is
        // {"phone":"123"}1700000000000, so the JSON must keep exactly this shape.
        const time = String(headers.t);
        if (!isSignedByTheApp(JSON.stringify({ phone: body.phone }) + time, String(headers.sign), Number(time))) {
          fail('签名校验失败');
        }
        if (!accountOfPhone(body.phone)) fail('该手机号未绑定账号');
        world.sms.send(body.phone, NEW_PASSWORD);
      },
      { open: true },
    );

    post<{ phone: string; code: string; freshPassword: string }>(
      MID_API.FIND_PASSWORD,
      ({ body }) => {
        // The code takes the place of the old password here. A number without an account is
        // refused like a wrong code, and no code is taken for it.
        const account = accountOfPhone(body.phone);
        if (!account || !world.sms.take(body.phone, body.code, NEW_PASSWORD)) return fail('验证码错误或已过期');
        setPassword(world, account, body.freshPassword);
      },
      { open: true },
    );

    // Several posts in one region give one city. The Set keeps the order of first appearance:
    // posts in sz, wx and sz give sz, then wx.
    get(MID_API.GET_USER_CITY_LIST, ({ user }) =>
      [...new Set(user.posts.map(({ region }) => region))].map((name) => {
        const { region, cityCode, cityName, pinyin } = regionOf(name);
        return { region, cityCode, cityName, pinyin };
      }),
    );

    get(MID_API.GET_USER_BRAND_LIST, ({ user, query }) => {
      // Filtering the list of brands, not the posts, yields each brand once and in the order of
      // that list, even when two posts share a brand.
      const held = user.posts.filter(({ region }) => region === query.region).map(({ brandId }) => brandId);
      return brands.filter(({ id }) => held.includes(id)).map(({ id, name }) => ({ brandId: id, brandName: name }));
    });

    post<{ region: string; brandId: string }>(MID_API.GET_USER_ROLE_LIST, ({ user, body }) => {
      const held = user.posts
        .filter(({ region, brandId }) => region === body.region && brandId === body.brandId)
        .map(({ roleNum, brandId }) => ({ ...roleOf(roleNum), brandId }));
      // Groups appear in the order in which the posts first name them. Roles of groups A, B and A
      // become A with two roles and B with one.
      return [...new Set(held.map(({ group }) => group))].map((groupName) => ({
        groupName,
        roles: held
          .filter(({ group }) => group === groupName)
          .map(({ roleNum, name, brandId }) => ({ roleCode: roleNum, roleName: name, brandId: brandId || null })),
      }));
    });

    post<{ region: string; brandId: string; roleCode: string }>(MID_API.SWITCH_USER_ROLE, ({ user, token, body }) => {
      // Region, brand and role must all fit one and the same post of the user. Holding the role in
      // another city or brand is not enough.
      const place = user.posts.find(
        ({ region, brandId, roleNum }) =>
          region === body.region && brandId === body.brandId && roleNum === body.roleCode,
      );
      if (!place) return fail('您没有该角色，请重新选择');
      // Not for somebody whom a colleague has signed in as.
      if (sessions.isOwn(token, user)) user.chosenPost = place;
      return openSession(user, place, token);
    });

    post<{ userId: string }>(DEFAULT_API.SUPER_LOGIN, ({ user, token: own, body, origin, region }) => {
      if (!user.authenticate.contactListSuperLogin) fail('暂无权限');
      const account = world.accountById(body.userId) ?? fail('账号不存在');
      refuseUnlessWorking(account);
      // The app stays in its city, so the colleague works in the post that he has there.
      const place = postIn(account, region) ?? fail('该账号不在此城市');
      // Opened for the colleague, with the caller's token as the earlier one. Only three fields
      // are taken over, since details carries a whole profile here instead of the city.
      const { token, userId, role } = openSession(account, place, own);
      return {
        token,
        userId,
        role,
        details: { ...profileOf({ ...account, ...place, post: place }, origin), levelApp: place.role },
      };
    });

    post(
      DEFAULT_API.REGISTER_PUSH_NOTIFICATION,
      ({ user, body }) => {
        // The body is spread first, so userId and at are set by the server whatever the request
        // contains. Each registration adds an entry, also a repeated one.
        world.sinks.devices.push({ ...body, userId: user.id, at: Date.now() });
      },
      { host: 'common' },
    );

    // The app reports a sign-out when it has given its token up already.
    get(DEFAULT_API.UNREGISTER_PUSH_NOTIFICATION, () => undefined, { open: true, host: 'common' });
  };

/**
 * Describes a person in the post that he works in now, for himself and for a colleague's sign-in.
 * Whether the post belongs to a store decides much of it: without one, roleType is 1,
 * departmentName is the group's name and storeInfo stays undefined.
 */
function profileOf(user: User, origin: string): UserInfo {
  const store = storeOf(user.storeId);
  const brand = brandOf(user.brandId);
  const { id: groupId, name: groupName } = groupOf(user, user.post);
  const { cityName, provinceName } = regionOf(user.region);
  // An empty id comes back as it is, so no address is made up for a picture that is not there.
  const addressOf = (photoId: string) => photoId && `${origin}/img/${photoId}`;
  return {
    id: user.id,
    name: user.name,
    userCode: user.userCode,
    cellPhone: user.phone,
    roleName: user.roleName,
    roleType: store ? 2 : 1,
    brandId: brand?.id,
    brandWatermark: brand?.watermark ?? '',
    brandLogo: brand && addressOf(`logo-${brand.id}`),
    certificateNumber: user.certificateNumber,
    onePhotoId: user.photoId,
    onePhotoUrl: addressOf(user.photoId),
    photoId: user.uprightPhotoId,
    photo: addressOf(user.uprightPhotoId),
    weChatUrl: addressOf(user.weChatCodeId ?? ''),
    isShow: user.showsWeChatCode ? 1 : 0,
    isAMaster: worksAsTalent(user),
    companyId: store?.companyId ?? '',
    storeId: user.storeId,
    groupId,
    groupName,
    departmentName: store ? '' : groupName,
    departmentList: postNamesOf(user),
    orgnzInfoVO: {
      storeInfo: store && {
        ogzStoreId: store.id,
        ogzStoreName: store.name,
        storeCode: store.code,
        provinceName,
        cityName,
        countryName: store.districtName,
        address: store.address,
      },
      storeGroupInfo: { ogzGroupName: groupName },
    },
  };
}
