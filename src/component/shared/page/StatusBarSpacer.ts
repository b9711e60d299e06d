/** For screens that draw their own header. */
export { StatusBar as StatusBarSpacer, StatusBarHeight as headerH } from '@/component/PQComponent/StatusBar';
