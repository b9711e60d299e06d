/*
 * Shows the community a house belongs to, with a follow button, nearby schools and recent deals
 * where they apply. The estate id comes out of the load handed in by the parent, and up to three
 * further requests hang on it: the deal record, the deals and the schools. They are held back
 * until the id is there, and the last two also depend on the kind of house and the region. What
 * they return is optional, so the card appears as soon as the parent's load is done and fills up
 * afterwards.
 */
import Building2 from 'lucide-react-native/icons/building-2';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import School from 'lucide-react-native/icons/school';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { LoadedCard } from '@/component/shared/details/LoadedCard';
import { useCommunityFollow } from '@/component/shared/details/useCommunityFollow';
import { AppStorage } from '@/core/AppStorage';
import { BURIED_API } from '@/core/BURIED_API';
import { type Load, useLoad } from '@/core/hooks/useLoad';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { SchoolDistrict } from '@/services/houseEstateService';
import type { EstateBasisInfo } from '@/services/houseRecords';
import { houseApi } from '@/services/houseService';
import { CommunityDeals } from './CommunityDeals';
import { Fact, Facts } from './Facts';

interface Props {
  isForSale: boolean;
  load: Load<EstateBasisInfo>;
  hasFollowEstate?: boolean;
  /** Schools are told of a house on the market alone. */
  hasSchools?: boolean;
  /** False where nothing is to be done with the house. */
  canFollow?: boolean;
}

/** Deals are public in this region alone. */
const REGION_WITH_DEALS = 'sz';
/**
 * The size of the one page of deals that is requested; the card does not load a second.
 */
const DEALS = 5;

/** The community of a house: where it is, its schools, and what its homes were sold for. */
export function CommunityCard({ isForSale, load, hasFollowEstate, hasSchools = true, canFollow = true }: Props) {
  // An empty string means that there is no estate yet, or that the record names none; the
  // requests, the follow button and the link all test for it.
  const estateId = load.data?.estateId ?? '';
  const showsDeals = isForSale && AppStorage.get('region') === REGION_WITH_DEALS;
  const isWaiting = !estateId;
  // Asked for any house and not just where deals are shown, because its estate name is the
  // fallback when the parent's record has none.
  const { data: dealRecordInfo } = useLoad(() => houseApi.getDealRecordInfo(estateId), [estateId], { isWaiting });
  // Waits for the id and also for showsDeals, so a rental house, or one in another region, never
  // sends this request.
  const { data: deals } = useLoad(() => houseApi.getDealtList({ estateId, page: 1, size: DEALS }), [estateId], {
    isWaiting: isWaiting || !showsDeals,
  });
  // The default keeps the list an array while the request waits or is held back, so the length
  // check below also hides the section for rentals.
  const { data: schools = [] } = useLoad(() => houseApi.getSchoolDistrictInfo(estateId), [estateId], {
    isWaiting: isWaiting || !isForSale || !hasSchools,
  });
  const showCommunity = () => NavigationService.goPage({ estateId }, 'ExpertVillageDetail', BURIED_API.RENTDETAIL_XQXX);

  // The link in the header is offered when there is an id and the deals are not shown. A rental in
  // "sz" therefore has the link and neither deals nor schools, while a house for sale there has
  // the deals block in place of the link.
  return (
    <LoadedCard title="小区信息" load={load} onMore={!showsDeals && estateId ? showCommunity : undefined}>
      {({ estate }) => (
        <>
          <View style={styles.line}>
            <Building2 size={scaleSize(40)} color={TEXT_COLOR.THEME} strokeWidth={1.75} />
            <Text style={styles.name} numberOfLines={1}>
              {estate?.estateName || dealRecordInfo?.estateName || '-'}
            </Text>
            {canFollow && estateId !== '' && <FollowButton estateId={estateId} hasFollowEstate={hasFollowEstate} />}
          </View>
          <Facts>
            <Fact label="所在城区" value={estate?.countryArea} />
            <Fact label="所属商圈" value={estate?.tradeArea} />
          </Facts>
          {schools.length > 0 && <Schools schools={schools} />}
          {showsDeals && (
            <CommunityDeals estateId={estateId} dealRecordInfo={dealRecordInfo} dealtList={deals?.data ?? []} />
          )}
        </>
      )}
    </LoadedCard>
  );
}

/**
 * A component of its own because its hook needs a real id: the parent mounts it once the id is
 * known, whereas a hook called in the parent would run with the empty one too. hasFollowEstate is
 * handed to that hook, and the look of the button then goes by the hook's isFollowed.
 */
function FollowButton({ estateId, hasFollowEstate }: { estateId: string; hasFollowEstate?: boolean }) {
  const { isFollowed, toggle } = useCommunityFollow(estateId, hasFollowEstate);
  return (
    <Pressable
      style={[styles.follow, isFollowed && styles.followed]}
      hitSlop={8}
      onPress={toggle}
      accessibilityRole="button"
    >
      <Text style={[styles.followText, isFollowed && styles.followedText]}>{isFollowed ? '已关注' : '关注小区'}</Text>
    </Pressable>
  );
}

/**
 * The parent draws this for a list that is not empty, so the heading never stands alone. Each row
 * opens the school's page with nothing but its id, and that page loads the rest itself.
 */
const Schools = ({ schools }: { schools: SchoolDistrict[] }) => (
  <View style={styles.schools}>
    <Text style={styles.heading}>教育资源</Text>
    {schools.map(({ schoolId, schoolName, schoolPeriodName }) => (
      <PressableCard
        key={schoolId}
        style={styles.line}
        onPress={() => NavigationService.goPage({ schoolId }, 'SchoolDetail')}
      >
        <School size={scaleSize(36)} color={TEXT_COLOR.T_3CB298} strokeWidth={1.75} />
        <Text style={styles.school} numberOfLines={1}>
          {schoolName}
        </Text>
        <Text style={styles.period}>{schoolPeriodName}</Text>
        <ChevronRight size={scaleSize(32)} color={TEXT_COLOR.T_999} style={styles.arrow} />
      </PressableCard>
    ))}
  </View>
);

/**
 * Names of the community and of schools may shrink, so a long one is cut short and what follows it
 * stays on the line; the automatic left margins keep the follow button and the arrow at the right
 * edge.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  name: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  follow: {
    marginLeft: 'auto',
    paddingHorizontal: scaleSize(20),
    paddingVertical: scaleSize(6),
    borderWidth: pixelRatio(1),
    borderRadius: scaleSize(8),
    borderColor: TEXT_COLOR.THEME,
  },
  followed: { borderColor: TEXT_COLOR.T_CCC },
  followText: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.THEME },
  followedText: { color: TEXT_COLOR.T_999 },
  schools: {
    gap: scaleSize(20),
    paddingTop: scaleSize(24),
    borderTopWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  heading: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  school: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  period: {
    paddingHorizontal: scaleSize(10),
    borderRadius: scaleSize(6),
    overflow: 'hidden',
    fontSize: TEXT_FONTSIZE.TEXT_11_SIZE,
    color: TEXT_COLOR.TEXT_425987_COLOR,
    backgroundColor: '#E5EDF9',
  },
  arrow: { marginLeft: 'auto' },
});
