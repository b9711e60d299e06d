import BadgeCheck from 'lucide-react-native/icons/badge-check';
import Flag from 'lucide-react-native/icons/flag';
import UsersRound from 'lucide-react-native/icons/users-round';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import type { ClaimStatus } from '@/services/communityRecords';

/** How a community shows whether the user has claimed it: in a list, and as the button of its own page. */
const preemptStateEnum = [
  {
    key: 1,
    isOccupy: '已抢占',
    communityImg: BadgeCheck,
    rowColor: TEXT_COLOR.T_999,
    color: TEXT_COLOR.T_666,
    backgroundColor: '#FFFFFF',
    borderColor: TEXT_COLOR.T_CCC,
  },
  {
    key: 2,
    isOccupy: '去抢占',
    communityImg: Flag,
    rowColor: TEXT_COLOR.THEME,
    color: '#FFFFFF',
    backgroundColor: TEXT_COLOR.THEME,
    borderColor: TEXT_COLOR.THEME,
  },
  {
    key: 3,
    isOccupy: '名额已满',
    communityImg: UsersRound,
    rowColor: TEXT_COLOR.T_CCC,
    color: TEXT_COLOR.T_999,
    backgroundColor: '#F1F2F4',
    borderColor: '#F1F2F4',
  },
];

/** Any other can be tried to claim. */
export const isClaimed = (status?: ClaimStatus) => Number(status) === 1;

export const claimStateOf = (status?: ClaimStatus) => preemptStateEnum.find(({ key }) => key === Number(status));
