/*
 * Shows the leader of a unit as a card with portrait, name, role and ways to reach him. The outer
 * component decides whether there is a leader at all, and the inner one asks useContact what can
 * be done with him. The card itself opens his page, while chat and call have buttons of their own,
 * shown only where useContact offers them.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { Avatar } from '@/component/shared/contact/Avatar';
import { ContactButton } from '@/component/shared/contact/ContactButton';
import { ColorLabel } from '@/component/shared/details/ColorLabel';
import { useContact } from '@/component/shared/organization/useContact';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { AddressBookUnit } from '@/services/personalCenterService';
import { callColleague } from './callColleague';

/**
 * Compared as a string: '010' is labelled OD, another code that is not empty OM, and no code gets
 * no label.
 */
const LEADS_REGION = '010';

/** Who leads a region or a store; nothing while nobody does. */
export const ManagerCard = ({ item }: { item: AddressBookUnit }) =>
  item.userId && item.userName ? <Manager item={item} /> : null;

/**
 * Apart from ManagerCard so that useContact runs without a condition before it; hooks must not
 * come after an early return.
 */
function Manager({ item }: { item: AddressBookUnit }) {
  // userName is the person and name the unit; regionName goes before name in the second line.
  const { userId, userName, publicId, roleCode, regionName, name, cellPhone, onePhotoId, photoId } = item;
  // call only decides whether the button is there. The number dialled is cellPhone, by way of
  // callColleague.
  const { openCard, chat, call } = useContact({ userId, publicId, name: userName, onePhotoId, photoId });
  return (
    <PressableCard style={styles.card} onPress={openCard} holdsButton>
      <Avatar onePhotoId={item.photoUrl || onePhotoId} imgId={photoId} style={styles.photo} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text style={styles.name} numberOfLines={1}>
            {userName}
          </Text>
          {Boolean(roleCode) && <ColorLabel text={roleCode === LEADS_REGION ? 'OD' : 'OM'} tone="amber" />}
        </View>
        <Text style={styles.unit} numberOfLines={2}>
          {regionName || name}
        </Text>
      </View>
      {chat && <ContactButton way="chat" name={userName} onPress={chat} />}
      {call && <ContactButton way="call" name={userName} onPress={() => callColleague(cellPhone)} />}
    </PressableCard>
  );
}

const PHOTO = scaleSize(96);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(24),
    marginBottom: scaleSize(16),
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(28),
    backgroundColor: '#FFFFFF',
  },
  photo: { width: PHOTO, height: PHOTO, borderRadius: PHOTO / 2 },
  texts: { flex: 1, gap: scaleSize(8) },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  name: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  unit: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_999 },
});
