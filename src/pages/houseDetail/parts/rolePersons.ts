import { isPassed, isPending } from '@/component/shared/papers/paperState';
import { isByLinkage } from '@/core/customerOrigins';
import { isSameId } from '@/core/utils/isSameId';
import type { HouseCertificateData } from '@/services/entrustRecords';
import type { HouseRoleData, RoleKind, RolePerson } from '@/services/houseRecords';
import { employmentMark } from './noteMarks';

/** Some parts come with a paper: nobody has them without it. */
const kinds: Record<RoleKind, { paper?: 'keyDelegate' | 'delegate' | 'vipDelegate' }> = {
  discover: {},
  maintainer: {},
  keyOwner: { paper: 'keyDelegate' },
  delegater: { paper: 'delegate' },
  vipDelegater: { paper: 'vipDelegate' },
  survey: {},
  keepCertUser: {},
  videoUser: {},
};

const SURVEY_DEPARTMENT = 210;
const [TO_JOIN, LEFT] = [0, 2];

export interface PersonRow {
  kind: string;
  person: RolePerson;
  name: string;
  /** Id or address. */
  photo?: string;
  /** Otherwise a department or a partner stands there, of whom nothing else is told. */
  isPerson: boolean;
  /** The paper that gives the part waits for its review. */
  isWaiting: boolean;
  marks: string[];
  canChat: boolean;
  canCall: boolean;
}

interface Asked {
  people: HouseRoleData;
  papers: Partial<HouseCertificateData>;
  userId: string;
  mayChat: boolean;
  /** The channel the house came through. */
  refId?: number;
}

/** The people of a house, in the order the platform names them. */
export function personRows({ people: { assistDiscover, ...people }, papers, userId, mayChat, refId }: Asked) {
  return Object.entries(people).flatMap(([kind, person]): PersonRow[] => {
    const needed = kinds[kind as RoleKind];
    if (!needed || !person?.userName || !person.isCompute) return [];
    const paper = needed.paper && papers[needed.paper];
    const isWaiting = paper !== undefined && isPending(paper);
    if (needed.paper && !isWaiting && !(paper && isPassed(paper))) return [];

    const isPartner = isByLinkage(refId) && kind === 'discover';
    const isDepartment = kind === 'survey' && person.roleCode === SURVEY_DEPARTMENT;
    const isPerson = !isPartner && !isDepartment;
    const partner = isPartner && isSameId(assistDiscover?.agentBId, userId) ? assistDiscover : undefined;
    const isOther = !isSameId(person.userId, userId);
    const employment = person.status === TO_JOIN || (person.status === LEFT && isPerson);
    return [
      {
        kind,
        person,
        name: isPartner ? partner?.assistName || '全员联动' : isDepartment ? '实勘部' : person.userName,
        photo: isPerson ? person.onePhotoId || person.photoId : partner?.avatar,
        isPerson,
        isWaiting,
        marks: [...(person.isValid === false ? ['无效'] : []), ...(employment ? [employmentMark(person.status)] : [])],
        canChat: mayChat && isOther && isPerson,
        canCall: isOther && !isPartner,
      },
    ];
  });
}
