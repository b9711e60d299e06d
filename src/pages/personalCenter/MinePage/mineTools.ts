/*
 * Builds the list of tools on the user's own page from his rights and a few loaded facts. Each
 * candidate entry carries either a function for the tap or a falsy value where a right or
 * condition is missing, and the last step drops the falsy ones. Most entries open a route with
 * parameters prepared here, while two call handlers of the caller. Storage is read during the
 * call, so the list has to be built again to follow a change there.
 */
import Award from 'lucide-react-native/icons/award';
import BookUser from 'lucide-react-native/icons/book-user';
import Building2 from 'lucide-react-native/icons/building-2';
import Clapperboard from 'lucide-react-native/icons/clapperboard';
import IdCard from 'lucide-react-native/icons/id-card';
import LifeBuoy from 'lucide-react-native/icons/life-buoy';
import MessageSquareWarning from 'lucide-react-native/icons/message-square-warning';
import UserRoundCog from 'lucide-react-native/icons/user-round-cog';
import UserRoundPlus from 'lucide-react-native/icons/user-round-plus';
import type { PictureSource } from '@/component/PQComponent/Picture';
import { tones } from '@/component/shared/details/SoftIcon';
import { AppStorage } from '@/core/AppStorage';
import type { Authenticate } from '@/core/api/Authenticate';
import { NavigationService } from '@/core/NavigationService';
import type { UserInfo } from '@/services/accountService';

export interface MineTool {
  name: string;
  icon: PictureSource;
  color: string;
  /** How much there is to do, in red. */
  count?: number;
  open: () => unknown;
}

interface Facts {
  rights: Authenticate;
  /** Missing until it is known. */
  user?: UserInfo;
  /**
   * Is raised to at least 0 for the badge, so -1 gives a count of 0.
   */
  companyNum: number;
  /** Of 信用分. */
  credit?: { creditScore?: number };
  /** Leads to the proof of who the user is. */
  proveIdentity: () => void;
  /** Gives the user the role of his store's talent. */
  becomeTalent: () => void;
}

const colorOf = (tone: keyof typeof tones) => tones[tone][1];

/**
 * Returns a handler and navigates only when that is called. `goPage` takes the parameters first
 * and the route second, the reverse of the order here.
 */
const opening =
  (route: string, params: object = {}) =>
  () =>
    NavigationService.goPage(params, route);

/** What the user may do for himself. */
export function mineTools({ rights, user, companyNum, credit, proveIdentity, becomeTalent }: Facts): MineTool[] {
  // The stored name bridges the time until the user is loaded. An empty name on the loaded user
  // still wins, since `??` passes over only null and undefined.
  const roleName = user?.roleName ?? AppStorage.get('RoleName') ?? '';
  const ownId = AppStorage.get('Id') ?? '';
  const qualification = {
    photoId: user?.onePhotoId ?? '',
    userId: ownId,
    name: user?.name ?? '',
    roleName,
    groupName: user?.groupName ?? '',
    userCode: user?.userCode ?? '',
    goldCoins: credit ?? {},
  };
  const feedback = { roleCode: AppStorage.get('RoleNum') ?? '', roleName };
  const isInStore = Boolean(AppStorage.get('StoreId'));

  // `right && handler` yields the falsy left side when the right is missing, which is why `open`
  // is looser here than in `MineTool`. The last entry is also falsy while `user` is undefined, so
  // it appears only once the user is known.
  const tools: (Omit<MineTool, 'open'> & { open?: MineTool['open'] | false })[] = [
    {
      name: '实名认证',
      icon: IdCard,
      color: colorOf('blue'),
      open: rights.personAuthentication && proveIdentity,
    },
    {
      name: '企业认证',
      icon: Building2,
      color: colorOf('green'),
      count: Math.max(companyNum, 0),
      open: rights.companyAuthentication && opening('EnterpriseCertificate'),
    },
    {
      name: '从业资质',
      icon: Award,
      color: colorOf('amber'),
      open: rights.qualification && opening('QualificationDetail', qualification),
    },
    {
      name: '账户设置',
      icon: UserRoundCog,
      color: colorOf('violet'),
      open: rights.accountSettings && opening('AccountSetting'),
    },
    { name: '通讯录', icon: BookUser, color: colorOf('sky'), open: opening('Contact') },
    { name: '帮助中心', icon: LifeBuoy, color: colorOf('orange'), open: opening('HelpCenter') },
    {
      name: '我的视频',
      icon: Clapperboard,
      color: colorOf('pink'),
      open: rights.tabbercreateVideo && opening('MyVideo'),
    },
    {
      name: '问题反馈',
      icon: MessageSquareWarning,
      color: colorOf('green'),
      open: opening('ProblemFeedback', feedback),
    },
    {
      name: '店内达人',
      icon: UserRoundPlus,
      color: colorOf('blue'),
      open: isInStore && user && !user.isAMaster && becomeTalent,
    },
  ];
  // An empty array adds nothing and an array of one adds the tool, so this filters, keeps the
  // order and narrows `open` to a function in one pass.
  return tools.flatMap(({ open, ...tool }) => (open ? [{ ...tool, open }] : []));
}
