/*
 * Sums up the applicant in a card: photo, name, phone, store and store group. It is a plain
 * function of its props, and any text that is missing or empty is shown as a dash, so an
 * incomplete record still fills each line.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Avatar } from '@/component/shared/contact/Avatar';
import { ColorLabel } from '@/component/shared/details/ColorLabel';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { StaffRecord } from '@/services/approvalRecords';

/** A code before its name, as "SZ1001 湖东店". */
const withCode = (code: string | null | undefined, name: string | null | undefined) => `${code || '-'} ${name || '-'}`;

/**
 * `isLeaving` decides only on the orange label beside the name; absent or false, the card shows
 * none, as for somebody who joins.
 */
interface Props {
  person: StaffRecord;
  isLeaving?: boolean;
}

/**
 * Code and name fall back separately: a group with the code "A01" and no name reads "A01 -", and
 * one with neither reads "- -".
 */
export const StaffCard = ({ person, isLeaving }: Props) => (
  <TitledCard title="详情">
    <View style={styles.card}>
      <Avatar onePhotoId={person.onePhotoId} imgId={person.imgId} style={styles.photo} />
      <View style={styles.texts}>
        <View style={styles.title}>
          <Text style={styles.name} numberOfLines={1}>
            {person.name || '-'}
          </Text>
          {isLeaving && <ColorLabel text="申请离职" tone="orange" />}
        </View>
        <Text style={styles.text}>{`电话：${person.itCode || '-'}`}</Text>
        <Text style={styles.text}>{`商户：${withCode(person.storeCode, person.storeName)}`}</Text>
        <Text style={styles.text} numberOfLines={1}>
          {`店组：${withCode(person.ogzStoreGroupCode, person.ogzStoreGroupName)}`}
        </Text>
      </View>
    </View>
  </TitledCard>
);

/**
 * The name may shrink but does not grow, so a long one is cut short to leave room for the label,
 * and a short one keeps the label right beside it.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: scaleSize(24) },
  photo: { width: scaleSize(160), height: scaleSize(188), borderRadius: scaleSize(12) },
  texts: { flex: 1, justifyContent: 'space-between' },
  title: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(16) },
  name: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_666 },
});
