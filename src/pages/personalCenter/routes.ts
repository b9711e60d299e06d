/*
 * Maps route names to functions that import their screens, so a screen's module is asked for when
 * its function is called and not with this table.
 */
import type { Routes } from '@/core/routes';

/**
 * satisfies checks the table against Routes yet keeps the exact keys in its type, which an
 * annotation could widen.
 */
export const personalCenterRoutes = {
  AboutUs: () => import('./AboutUs/AboutUs'),
  AccountLogoff: () => import('./AccountLogoff/AccountLogoff'),
  AccountLogoffNext: () => import('./AccountLogoffNext/AccountLogoffNext'),
  AccountSecurity: () => import('./AccountSecurity/AccountSecurity'),
  ChangePassword: () => import('./ChangePassword/ChangePassword'),
  DeviceManage: () => import('./DeviceManage/DeviceManage'),
  PersonalAvatar: () => import('./PersonalAvatar/PersonalAvatar'),
  PersonalInfo: () => import('./PersonalInfo/PersonalInfo'),
  ProblemFeedback: () => import('./ProblemFeedback/ProblemFeedback'),
  ScanLogin: () => import('./ScanLogin/ScanLogin'),
  Setting: () => import('./Setting/Setting'),
  StoreQrCodeShare: () => import('./StoreQrCodeShare/StoreQrCodeShare'),
} satisfies Routes;
