/*
 * Loads the people of one department, or of one channel within it, and draws a card for each.
 * `CooperationList` mounts this only beneath an open row, so it is the unfolding that brings the
 * request about. A press on a card opens the person's business card, while the button inside it
 * places a call instead.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { Avatar } from '@/component/shared/contact/Avatar';
import { ContactButton } from '@/component/shared/contact/ContactButton';
import { callNumber } from '@/component/shared/contact/callNumber';
import { LoadedPart } from '@/component/shared/details/LoadedCard';
import { AppStorage } from '@/core/AppStorage';
import { useLoad } from '@/core/hooks/useLoad';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { isSameId } from '@/core/utils/isSameId';
import { contactsApi, type StationMember } from '@/services/contactsService';

interface Props {
  deptId: string;
  /** Null but for the channel department. */
  channelType: number | null;
}

/** The people of an open team. */
export function Members({ deptId, channelType }: Props) {
  // One page of up to 1000 takes the place of paging, as these rows are drawn in full inside the
  // scroll view of the screen. The department alone would not do as a dependency: its channels
  // share one `deptId` and differ only in `channelType`.
  const members = useLoad(
    () => contactsApi.getContactFunctionUserList({ deptId, channelType, page: 1, size: 1000 }),
    [deptId, channelType],
  );
  return (
    <View style={styles.members}>
      <LoadedPart load={members}>
        {({ data }) => data?.map((member) => <Member key={member.userId} member={member} />)}
      </LoadedPart>
    </View>
  );
}

/**
 * The whole member travels on as `userInfo`, so the next screen is opened with everything this
 * reply held about the person. The row whose id equals the stored 'Id' gets no call button, since
 * there the users would be calling themselves.
 */
function Member({ member }: { member: StationMember }) {
  // A missing role list becomes an empty one, so that `map` below has something to run over. Of
  // the two photos `onePhotoUrl` goes first; `||` rather than `??` lets an empty string fall
  // through to `photoUrl` as well.
  const { userId, userName, onePhotoUrl, photoUrl, roleInfoList = [], cellPhone } = member;
  return (
    <PressableCard
      style={styles.member}
      onPress={() => NavigationService.goPage({ userInfo: member }, 'BusinessCardNew')}
      holdsButton
    >
      <Avatar onePhotoId={onePhotoUrl || photoUrl} style={styles.photo} />
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={1}>
          {userName}
        </Text>
        <View style={styles.roles}>
          {roleInfoList.map(({ roleCode, roleName }) => (
            <Text key={roleCode} style={styles.role} numberOfLines={2}>
              {roleName}
            </Text>
          ))}
        </View>
      </View>
      {!isSameId(userId, AppStorage.get('Id')) && (
        <ContactButton way="call" name={userName} onPress={() => callNumber(cellPhone, { confirmText: '确认' })} />
      )}
    </PressableCard>
  );
}

/**
 * Shared by width, height and radius, so the photo stays a circle when the size changes. It has to
 * stand above the styles, which read it as the module loads.
 */
const PHOTO = scaleSize(80);

const styles = StyleSheet.create({
  members: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  member: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(24),
    minHeight: scaleSize(128),
    marginLeft: scaleSize(64),
    paddingRight: scaleSize(32),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  photo: { width: PHOTO, height: PHOTO, borderRadius: PHOTO / 2 },
  texts: { flex: 1, gap: scaleSize(8) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
  roles: { flexDirection: 'row', flexWrap: 'wrap', gap: scaleSize(8) },
  role: {
    paddingHorizontal: scaleSize(10),
    paddingVertical: scaleSize(2),
    borderRadius: scaleSize(6),
    overflow: 'hidden',
    fontSize: TEXT_FONTSIZE.TEXT_11_SIZE,
    color: TEXT_COLOR.THEME,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_E4F1FF,
  },
});
