/*
 * Turns a community of the world into the two records the app reads, a row for lists and the
 * details for its own page. Both are built from the same place, market figures and claim status,
 * so a change to one of these helpers shows in both. The asker brings the world, the user whose
 * claims and follows count, and the origin that picture addresses are made with.
 */
import type { ClaimStatus, CommunityExpert, ExpertCommunityItem, FloorPlanGroup } from '@/services/communityRecords';
import type { EstateDetails } from '@/services/estateService';
import type { Call } from '../area';
import { fileAt } from '../fileAddress';
import { positionOf } from '../world/city';
import type { Community } from '../world/communities';
import { isExpertToday } from '../world/communityExperts';
import { communityFacts, floorPlansOf } from '../world/communityFacts';
import { marketFigures, soldLately } from '../world/communityMarket';
import { groupOf, postKnownIn } from '../world/organization';
import type { Account } from '../world/people';
import { brandOf, storeOf } from '../world/stores';

/**
 * A whole Call fits as well, which is how the community list passes its own on.
 */
type Asker = Pick<Call, 'world' | 'user' | 'origin'>;

/**
 * Gives 1 to an expert of the community, 3 if its places are taken and 2 if one is open. The
 * user's own claim has to be asked first, or an expert of a full community would read 3.
 */
function claimStatusOf(community: Community, { world, user }: Asker): ClaimStatus {
  if (world.communityExperts.isExpert(user, community)) return 1;
  return world.communityExperts.isFull(community) ? 3 : 2;
}

const placeOf = ({ id, name, area, tradeArea }: Community) => ({
  id,
  name,
  county: area.name,
  tradeName: tradeArea.name,
});

/** As the lists of communities show it. */
export const communityRow = (community: Community, asker: Asker): ExpertCommunityItem => ({
  ...placeOf(community),
  ...marketFigures(asker.world, community),
  firstImg: fileAt(asker, community.pictureId),
  status: claimStatusOf(community, asker),
});

/**
 * Brand, store and group come from the one post that is known in the community's region, so they
 * belong together. An unknown store adds nothing to the group name, and without a practice number
 * the qualification is left undefined.
 */
function expertOf(person: Account, community: Community): CommunityExpert {
  const { id, name, photoId, practiceNumber } = person;
  const post = postKnownIn(person, community.area.region);
  return {
    userName: name,
    photoId,
    brand: brandOf(post.brandId)?.name,
    qualification: practiceNumber ? { userId: id, userName: name } : undefined,
    isValid: isExpertToday(person, community),
    groupName: `${storeOf(post.storeId)?.name ?? ''}${groupOf(person, post).name}`,
  };
}

/**
 * Three plans with two rooms make one group titled 2居 with size 3. The area goes out under the key
 * spuare, so respelling it would change what the app receives.
 */
const planGroups = (community: Community, asker: Asker): FloorPlanGroup[] =>
  floorPlansOf(community).map(({ rooms, plans }) => ({
    title: `${rooms}居`,
    size: plans.length,
    houseTypeImgList: plans.map(({ pictureId, roomType, area }) => ({
      img: fileAt(asker, pictureId),
      roomType,
      spuare: area,
    })),
  }));

/** All that its own page tells. */
export const communityDetails = (community: Community, asker: Asker): EstateDetails => ({
  ...placeOf(community),
  ...marketFigures(asker.world, community),
  location: positionOf(community),
  tradeAveragePrice: community.tradeAveragePrice,
  rentAveragePrice: community.rentAveragePrice,
  hasFollowEstate: asker.world.follows(asker.user.id).communities.has(community.id),
  month: new Date().getMonth() + 1,
  dealCount: soldLately(asker.world, community),
  areaCode: community.area.id,
  communityCode: community.id,
  status: claimStatusOf(community, asker),
  estateSpecialist: asker.world.communityExperts.of(community).map((expert) => expertOf(expert, community)),
  baseData: communityFacts(community),
  houseTypeArr: planGroups(community, asker),
});
