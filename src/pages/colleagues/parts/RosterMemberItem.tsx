import { StyleSheet } from 'react-native';
import { ContactButton } from '@/component/shared/contact/ContactButton';
import { callNumber } from '@/component/shared/contact/callNumber';
import { PersonCell } from '@/component/shared/organization/PersonCell';
import { useContact } from '@/component/shared/organization/useContact';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { RosterMember } from '@/services/rosterService';
import { StaffTags } from './StaffTags';

export const ROSTER_ROW = scaleSize(145);

interface Props {
  item: RosterMember;
  /** Blue in the name. */
  keyword?: string;
}

/** Somebody on the books of a store; his record opens. */
export function RosterMemberItem({ item, keyword }: Props) {
  const { id, publicId, name, userCode, photoUrl, cellPhone } = item;
  const { chat, call } = useContact({ userId: id, publicId, name, onePhotoId: photoUrl });
  return (
    <PersonCell
      person={{ name, userCode, avatar: photoUrl }}
      keyword={keyword}
      labels={<StaffTags {...item} />}
      onPress={() => NavigationService.goPage({ userId: id }, 'RosterMemberDetail')}
      style={styles.row}
    >
      {chat && <ContactButton way="chat" name={name} onPress={chat} />}
      {call && <ContactButton way="call" name={name} onPress={() => callNumber(cellPhone)} />}
    </PersonCell>
  );
}

const styles = StyleSheet.create({ row: { height: ROSTER_ROW } });
