import { Platform } from 'react-native';
import { Toast } from '@/component/PQComponent/Toast';
import { AppStorage } from '@/core/AppStorage';
import { actionTypes } from '@/core/actionTypes';
import { Authenticate } from '@/core/api/Authenticate';
import { config } from '@/core/config';
import { DeviceInfo } from '@/core/DeviceInfo';
import { events } from '@/core/events';
import type { ReplyEnvelope } from '@/core/http/RequestOptions';
import { isRefusedDuplicate } from '@/core/http/request';
import { sessionExpiry } from '@/core/http/sessionExpiry';
import { NavigationService } from '@/core/NavigationService';
import { currentSession } from '@/core/session';
import { sessionFlagStore } from '@/core/sessionFlagStore';
import { credentialStore } from '@/device/credentialStore';
import { accountService, type LoginRequest, type LoginResult, type UserInfo } from '@/services/accountService';
import { systemApi } from '@/services/systemService';
import type { AppDispatch, AsyncAction } from '../appStore';
import type { LoginAction } from '../slices/loginReducer';
import { deviceRegistration } from './deviceRegistration';

/** The programme that an account needs for this app. */
const APP_SCOPE = '1002';
const SMS_CODE_NEEDED = -40005;
/** These phones are registered when their maker's push service has handed out a token. */
const BRANDS_WITH_LATE_TOKEN = ['HUAWEI', 'HONOR', 'OPPO'];

/** What pages find out about the user and keep; a colleague is another one. */
const OF_ONE_PERSON = ['userAuthState', 'userAuthenticate', 'UserDyAccount'];

interface VerifyCodeOptions {
  isShowVerifyCode?: boolean;
  receiveVerifyCodeOfPhone?: string;
}

export const updateShowVerifyCode = ({
  isShowVerifyCode = false,
  receiveVerifyCodeOfPhone,
}: VerifyCodeOptions = {}): LoginAction => ({
  type: actionTypes.UPDATE_LOGIN_IS_SHOW_VERIFY_CODE,
  isShowVerifyCode,
  receiveVerifyCodeOfPhone,
});

const regionOf = ({ region, details }: LoginResult) => ({
  region: region ?? 'sz',
  regionCode: details?.regionCode ?? '320500',
  regionString: details?.regionName ?? '苏州',
});

/** Speaks for a session that is not stored yet. */
function headersOf(reply: LoginResult) {
  const { region, regionCode } = regionOf(reply);
  return { Authorization: `Bearer ${reply.token}`, region, regionCode };
}

function showFailure(error: unknown) {
  if (isRefusedDuplicate(error)) return;
  Toast.show((error as ReplyEnvelope).errorMsg || '登录失败，请联系管理员');
}

/** From the accepted request of a sign-in or a change of role to the main page. */
export const enterApp =
  (ask: () => Promise<LoginResult>): AsyncAction =>
  async (dispatch) => {
    Toast.loading('正在登录...');
    sessionFlagStore.setItem('isSigningIn', true);
    const isCurrent = currentSession();
    try {
      const reply = await ask();
      const profile = await accountService.getUserInfo(false, headersOf(reply));
      // A change of role whose session has ended meanwhile must not open the app for whoever signs in next.
      if (isCurrent()) await dispatch(loginAction(reply, profile));
      else Toast.clear();
    } catch (error) {
      const { code, data } = error as ReplyEnvelope<{ cellPhone?: string }>;
      if (code === SMS_CODE_NEEDED) {
        dispatch(updateShowVerifyCode({ isShowVerifyCode: true, receiveVerifyCodeOfPhone: data?.cellPhone }));
      }
      showFailure(error);
    } finally {
      sessionFlagStore.setItem('isSigningIn', false);
    }
  };

export const getLoginCity = (request: LoginRequest, password: string): AsyncAction =>
  enterApp(async () => {
    const reply = await accountService.login(request);
    AppStorage.save('loginName', request.account);
    credentialStore.save(password);
    return reply;
  });

/**
 * Makes an accepted sign-in the session of this phone. Role and rights are asked for first, so that a failure
 * leaves the earlier session as it was.
 */
export const loginAction =
  (reply: LoginResult, profile: UserInfo): AsyncAction =>
  async (dispatch) => {
    if (!String(reply.programScope).includes(APP_SCOPE)) {
      Toast.show('暂无权限，请联系管理员');
      return;
    }
    sessionExpiry.resetLoginState = false;
    if (reply.firstLogin) {
      dispatch({ type: actionTypes.USER_LOGOUT });
      AppStorage.save('UserToken', reply.token);
      NavigationService.replacePage({}, 'ModifyPassword');
      Toast.clear();
      return;
    }
    try {
      const headers = headersOf(reply);
      const isCurrent = currentSession();
      const [abbreviations, authenticate] = await Promise.all([
        accountService.getUserRoleName({ type: 'userRoleCodeToAbbr' }, false, headers),
        systemApi.getAuthority({ server: 'App', resource: [...Authenticate.Detail] }, headers),
      ]);
      if (!isCurrent()) return Toast.clear();
      // What still runs for an earlier session must not go on under the new one.
      if (AppStorage.get('Token')) events.emit('SignedOut');
      dispatch({ type: actionTypes.USER_LOGOUT });
      storeSession(reply, profile, abbreviations?.[reply.role] ?? 'N', authenticate, regionOf(reply));
      registerForPush(reply.userId);
      dispatch({ type: actionTypes.UPDATE_USER_AUTHENTICATE, authenticate });
      openMainPage(dispatch);
    } catch (error) {
      showFailure(error);
    }
  };

/**
 * Goes on as a colleague, in the same city. All that can fail is asked for first: his keys are stored together, when the
 * earlier session has ended, or not at all.
 */
export const superLogin =
  (userId: string): AsyncAction =>
  async (dispatch) => {
    const isCurrent = currentSession();
    try {
      const reply = await accountService.superLogin({ userId }, true);
      const headers = { Authorization: `Bearer ${reply.token}` };
      const authenticate = await systemApi.getAuthority({ server: 'App', resource: [...Authenticate.Detail] }, headers);
      if (!isCurrent()) return;
      sessionExpiry.resetLoginState = false;
      events.emit('SignedOut');
      dispatch({ type: actionTypes.USER_LOGOUT });
      storeSession(reply, reply.details, reply.details.levelApp ?? 'N', authenticate);
      AppStorage.save('StoreName', '');
      for (const key of OF_ONE_PERSON) AppStorage.delete(key);
      dispatch({ type: actionTypes.UPDATE_USER_AUTHENTICATE, authenticate });
      events.emit('startKwcCustomerPushListener');
      NavigationService.navigation?.reset('RootPage');
      Toast.show('切换成功');
    } catch {
      // The refusal has been shown, and the user goes on as himself.
    }
  };

function storeSession(
  reply: Pick<LoginResult, 'token' | 'userId' | 'role'>,
  profile: UserInfo,
  role: string,
  authenticate: Authenticate,
  city: object = {},
) {
  const session = {
    ...city,
    Token: reply.token,
    UserToken: reply.token,
    publicId: reply.userId,
    RoleNum: reply.role,
    brandId: profile.brandId,
    brandWatermark: profile.brandWatermark || '',
    userCode: profile.userCode,
    Id: profile.id,
    Name: profile.name,
    RoleName: profile.roleName ?? '',
    PhotoId: profile.onePhotoId || profile.photoId,
    CellPhone: profile.cellPhone,
    GroupId: profile.groupId,
    GroupName: profile.groupName ?? '',
    CompanyId: profile.companyId,
    StoreId: profile.storeId,
    Role: role,
    Authenticate: authenticate,
    isFirst: 'N',
  };
  for (const [key, value] of Object.entries(session)) AppStorage.save(key, value);
}

function registerForPush(publicId: string) {
  if (config.APP_ENV === 'dev') return;
  if (Platform.OS === 'android') {
    const prefix = config.APP_ENV === 'test' ? 'test' : '';
    events.emit('registerAndriodPush', { userId: prefix + publicId.replaceAll('-', '') });
  }
  if (!BRANDS_WITH_LATE_TOKEN.includes(DeviceInfo.brand)) events.emit('registerDevicePush');
}

function openMainPage(dispatch: AppDispatch) {
  dispatch({ type: actionTypes.UPDATE_FIRST_LOGIN, firstLogin: true });
  setTimeout(() => dispatch({ type: actionTypes.UPDATE_IS_ACTIVITY_SWIPER, isActivitySwiper: true }), 500);
  events.emit('startKwcCustomerPushListener');
  import('./appActions').then(({ appActions }) => dispatch(appActions.getUserStoreLocation())).catch(() => {});
  Toast.clear();
  NavigationService.navigation?.reset('RootPage');
}

/** Tells the push service which phone the user works with. */
export const registerPushNotification = (): AsyncAction => async (dispatch, getState) => {
  const { firstLogin } = getState().login;
  try {
    await accountService.registerPushNotification(await deviceRegistration(firstLogin));
    if (firstLogin) dispatch({ type: actionTypes.UPDATE_FIRST_LOGIN, firstLogin: false });
  } catch {
    // The next start registers again.
  }
};

export const unRegisterPushNotification = (): AsyncAction => async () => {
  await accountService.unRegisterPushNotification().catch(() => undefined);
};

/** Ends the session with the server and on this phone; on the phone also when the server is out of reach. */
export const signOut = (): AsyncAction => async (dispatch) => {
  dispatch(unRegisterPushNotification());
  await accountService.logout().catch(() => undefined);
  dispatch({ type: actionTypes.UPDATE_IS_ACTIVITY_SWIPER, isActivitySwiper: false });
  NavigationService.resetToLoginPage();
};

/** The way in and out, and what the push service knows of this phone. */
export const loginActions = {
  signOut,
  getLoginCity,
  loginAction,
  superLogin,
  registerPushNotification,
  unRegisterPushNotification,
  updateShowVerifyCode,
};
