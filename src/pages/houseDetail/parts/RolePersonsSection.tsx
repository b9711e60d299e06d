/*
 * Lists who plays which part for a house. The decisions are left to personRows: it gets the loaded
 * roles together with the user's id, the right to chat and the channel, and returns rows that say
 * what to draw and which buttons to offer. Person then draws one such row. A row need not stand
 * for a person, and in that case it has neither a role nor a store line. A press on chat goes back
 * to the caller through onChat, while a call goes straight to callNumber.
 */
import Camera from 'lucide-react-native/icons/camera';
import UsersRound from 'lucide-react-native/icons/users-round';
import { StyleSheet, Text, View } from 'react-native';
import { Avatar } from '@/component/shared/contact/Avatar';
import { ContactButton } from '@/component/shared/contact/ContactButton';
import { callNumber } from '@/component/shared/contact/callNumber';
import { QualificationBadge } from '@/component/shared/contact/QualificationBadge';
import { LoadedCard } from '@/component/shared/details/LoadedCard';
import { SoftIcon } from '@/component/shared/details/SoftIcon';
import { AppStorage } from '@/core/AppStorage';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { RolePerson } from '@/services/houseRecords';
import type { House } from '../HouseDetail/useHouse';
import { type PersonRow, personRows } from './rolePersons';

interface Props {
  /**
   * Loaded by the caller; the section shows its state and result but starts no request of its own.
   */
  load: House['roles'];
  /** The channel the house came through. */
  refId?: number;
  /** Left out where the house was opened from a chat. */
  onChat?: (person: RolePerson) => void;
}

/** Everybody who plays a part for the house. */
export function RolePersonsSection({ load, refId, onChat }: Props) {
  // Read anew at each render; empty when no id is stored.
  const userId = AppStorage.get('Id') ?? '';
  // Needs both a handler from the caller and messageIM among the stored rights. Without onChat it
  // is false even for a user who has the right.
  const mayChat = Boolean(onChat && AppStorage.get('Authenticate')?.messageIM);

  return (
    <LoadedCard title="角色人" load={load}>
      {(loaded) =>
        personRows({ ...loaded, userId, mayChat, refId }).map((row) => (
          <Person key={row.kind} row={row} onChat={onChat} />
        ))
      }
    </LoadedCard>
  );
}

/**
 * Rows are keyed by kind, so personRows has to return each kind at most once.
 */
const Person = ({ row, onChat }: { row: PersonRow; onChat: Props['onChat'] }) => {
  // A person gets an Avatar even without a photo, and so does any other row that has one. Only a
  // row with neither falls back to an icon: the camera for 'survey', the group for the rest.
  const { person, name, isPerson, marks } = row;
  // May be missing; the badge needs it and a row that is a person.
  const { qualification } = person;
  // telePhone goes first, and an empty one gives way to phone. With neither, a press on the call
  // button does nothing.
  const phone = person.telePhone || person.phone;
  return (
    <View style={styles.person}>
      {isPerson || row.photo ? (
        <Avatar onePhotoId={row.photo} style={styles.photo} />
      ) : (
        <SoftIcon icon={row.kind === 'survey' ? Camera : UsersRound} tone="blue" size={80} style={styles.photo} />
      )}
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text style={styles.name} numberOfLines={1}>
            {name}
          </Text>
          {qualification && isPerson && (
            <QualificationBadge photoId={row.photo} userId={qualification.userId} name={qualification.userName} />
          )}
          {isPerson && <Text style={[styles.mark, styles.role]}>{person.roleName}</Text>}
          {row.isWaiting && <Text style={styles.waiting}>待审核</Text>}
          {marks.map((mark) => (
            <Text key={mark} style={styles.mark}>
              {mark}
            </Text>
          ))}
        </View>
        {isPerson && (
          <Text style={styles.store} numberOfLines={1}>
            {person.groupName}
          </Text>
        )}
      </View>
      {row.canChat && <ContactButton way="chat" name={name} onPress={() => onChat?.(person)} />}
      {row.canCall && <ContactButton way="call" name={name} onPress={() => phone && callNumber(phone)} />}
    </View>
  );
};

/**
 * Shared by photos and icons, so the texts of both kinds of row begin at the same place.
 */
const PHOTO = scaleSize(80);

/**
 * In the upper line only the name may shrink, so role and marks keep their width beside a long
 * one. role is laid over mark and replaces just its two colours.
 */
const styles = StyleSheet.create({
  person: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(20) },
  photo: { width: PHOTO, height: PHOTO, borderRadius: PHOTO / 2 },
  texts: { flex: 1, gap: scaleSize(6) },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8) },
  name: {
    flexShrink: 1,
    fontSize: TEXT_FONTSIZE.TEXT_15_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
  },
  mark: {
    paddingHorizontal: scaleSize(8),
    borderRadius: scaleSize(6),
    overflow: 'hidden',
    fontSize: TEXT_FONTSIZE.TEXT_11_SIZE,
    color: TEXT_COLOR.TEXT_VVV_COLOR,
    backgroundColor: BACKGROUND_COLOR.BG_F5F5F5,
  },
  role: { color: TEXT_COLOR.TEXT_425987_COLOR, backgroundColor: '#E5EDF9' },
  waiting: { fontSize: TEXT_FONTSIZE.TEXT_11_SIZE, color: TEXT_COLOR.TEXT_FF6010_COLOR },
  store: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
});
