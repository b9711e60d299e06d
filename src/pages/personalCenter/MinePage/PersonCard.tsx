/*
 * Shows who the user is, with photo, name, role and group, above the counts of his work. Until the
 * user is loaded, those four come from what AppStorage holds, so the card is filled from the first
 * render. The photo and the link at the right lead to the same personal page. Care mode only
 * exchanges text sizes here and is passed on to WorkCounts.
 */
import { LinearGradient } from 'expo-linear-gradient';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Avatar } from '@/component/shared/contact/Avatar';
import { QualificationBadge } from '@/component/shared/contact/QualificationBadge';
import { WorkCounts } from '@/component/shared/work/WorkCounts';
import { AppStorage } from '@/core/AppStorage';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { UserInfo } from '@/services/accountService';
import type { MyCounts } from '@/services/personalCenterService';
import { useCareMode } from './useCareMode';

interface Props {
  ownId: string;
  /** What the phone knows stands in until it is there. */
  user?: UserInfo;
  /**
   * Not drawn on this card, just handed to the personal page as shopStatus.
   */
  isShopOpen: boolean;
  isQualified: boolean;
  /**
   * Undefined while loading; WorkCounts gets it as it is, like the score below.
   */
  counts?: MyCounts;
  creditScore?: number;
}

/**
 * Role type 1 belongs to a department, and other types are shown by the group of their shop. A
 * missing link in that chain gives undefined, which the card draws as "-".
 */
const groupOf = ({ roleType, departmentName, orgnzInfoVO }: UserInfo) =>
  roleType === 1 ? departmentName : orgnzInfoVO?.storeGroupInfo?.ogzGroupName;

export function PersonCard({ ownId, user, isShopOpen, isQualified, counts, creditScore }: Props) {
  const isCare = useCareMode();
  // The stored name also steps in when the loaded user has none, and the empty string comes last
  // so that the badge below gets a string. An empty name from the user is kept, since ?? passes
  // over null and undefined only.
  const name = user?.name ?? AppStorage.get('Name') ?? '';
  // Unlike name and photo, role and group come from the user alone once he is loaded, even if
  // empty. Falling back here as well could show a stored role or group that no longer applies
  // beside fresh data. An empty role hides its coloured label.
  const roleName = user ? user.roleName : AppStorage.get('RoleName');
  const group = user ? groupOf(user) : AppStorage.get('GroupName');
  // Falls back in the same way as the name; Avatar and QualificationBadge share the result, so
  // both refer to one photo.
  const photoId = user?.onePhotoId ?? AppStorage.get('PhotoId') ?? '';

  // Shared by the photo and the link, so both open the page with the same id and shop state.
  const openOwnPage = () => NavigationService.goPage({ Id: ownId, shopStatus: isShopOpen }, 'BusinessCard');

  return (
    <View style={styles.card}>
      <View style={styles.person}>
        <Pressable onPress={openOwnPage} accessibilityRole="button" accessibilityLabel="头像">
          <Avatar onePhotoId={photoId} style={styles.photo} />
        </Pressable>
        <View style={styles.facts}>
          <View style={styles.line}>
            <Text style={[styles.name, isCare && styles.largeName]} numberOfLines={1}>
              {name}
            </Text>
            {isQualified && <QualificationBadge photoId={photoId} userId={ownId} name={name} />}
          </View>
          <View style={styles.line}>
            {Boolean(roleName) && (
              <LinearGradient colors={['#5B97E6', '#337DE0']} start={[0, 0]} end={[1, 0]} style={styles.role}>
                <Text style={[styles.roleName, isCare && styles.largeText]}>{roleName}</Text>
              </LinearGradient>
            )}
            <Text style={[styles.group, isCare && styles.largeText]} numberOfLines={1}>
              {group || '-'}
            </Text>
          </View>
        </View>
        <Pressable
          style={({ pressed }) => [styles.ownPage, pressed && styles.pressed]}
          onPress={openOwnPage}
          accessibilityRole="button"
        >
          <Text style={[styles.ownPageText, isCare && styles.largeText]}>个人主页</Text>
          <ChevronRight size={scaleSize(28)} color={TEXT_COLOR.T_999} />
        </Pressable>
      </View>
      <WorkCounts counts={counts} creditScore={creditScore} isLarge={isCare} />
    </View>
  );
}

/**
 * The photo's radius is half its side, 56 of 112, which makes it a circle. The name may shrink, so
 * a long one is cut with an ellipsis and leaves room for the badge beside it. facts takes the
 * width between the photo and the link.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: scaleSize(24),
    padding: scaleSize(24),
    gap: scaleSize(16),
    borderRadius: scaleSize(16),
    backgroundColor: '#FFFFFF',
  },
  person: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(20) },
  photo: { width: scaleSize(112), height: scaleSize(112), borderRadius: scaleSize(56) },
  facts: { flex: 1, gap: scaleSize(12) },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  name: {
    flexShrink: 1,
    fontSize: TEXT_FONTSIZE.TEXT_20_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  largeName: { fontSize: TEXT_FONTSIZE.TEXT_24_SIZE },
  role: { paddingHorizontal: scaleSize(12), paddingVertical: scaleSize(4), borderRadius: scaleSize(6) },
  roleName: { fontSize: TEXT_FONTSIZE.TEXT_11_SIZE, color: '#FFFFFF' },
  group: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
  largeText: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE },
  ownPage: { flexDirection: 'row', alignItems: 'center', paddingVertical: scaleSize(12) },
  ownPageText: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
  pressed: { opacity: 0.6 },
});
