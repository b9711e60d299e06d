/*
 * Shows the first few experts of a community in a titled card. The section cuts the list and puts
 * dividers between the entries, and `Expert` draws one person with photo, name, marks and group.
 * Nothing is loaded or kept here; the order is that of the data handed in.
 */
import Award from 'lucide-react-native/icons/award';
import { Fragment } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/component/PQComponent/Picture';
import { Avatar } from '@/component/shared/contact/Avatar';
import { QualificationBadge } from '@/component/shared/contact/QualificationBadge';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { Chip } from '@/component/shared/houseCards/cardParts';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { CommunityExpert } from '@/services/communityRecords';

/**
 * Further experts are left out without a hint: of five, the first three are shown.
 */
const SHOWN = 3;

/** Who knows the community best. */
export const CommunityExpertsSection = ({ data }: { data: CommunityExpert[] }) => (
  <TitledCard title="社区专家" beside={<Picture source={Award} color="#E59A1C" style={styles.award} />}>
    {data.slice(0, SHOWN).map((expert, index) => (
      <Fragment key={index}>
        {index > 0 && <DividerLine />}
        <Expert {...expert} />
      </Fragment>
    ))}
  </TitledCard>
);

/**
 * The marks beside the name depend on the data. The badge needs a `qualification` and prefers
 * `onePhotoId` to `photoId`. The "无效" chip needs an explicit `false`, so an expert whose `isValid`
 * is missing is not marked.
 */
const Expert = ({ userName, onePhotoId, photoId, brand, qualification, isValid, groupName }: CommunityExpert) => (
  <View style={styles.expert}>
    <Avatar onePhotoId={onePhotoId} imgId={photoId} style={styles.photo} />
    <View style={styles.texts}>
      <View style={styles.line}>
        <Text style={styles.name} numberOfLines={1}>
          {userName}
        </Text>
        {Boolean(brand) && <Chip text={brand ?? ''} color={TEXT_COLOR.TEXT_425987_COLOR} background="#E5EDF9" />}
        {qualification && (
          <QualificationBadge
            photoId={onePhotoId ?? photoId}
            userId={qualification.userId}
            name={qualification.userName}
          />
        )}
        {isValid === false && <Chip text="无效" color={TEXT_COLOR.T_999} background="#F5F5F5" />}
      </View>
      <Text style={styles.group} numberOfLines={1}>
        {groupName}
      </Text>
    </View>
  </View>
);

/**
 * Named because the radius is derived from it: half the side makes the square photo a circle.
 */
const PHOTO = scaleSize(96);

/**
 * The automatic right margin of `award` takes up the free room of its line, which keeps the icon
 * next to what stands before it. `name` has a greatest width so that a long one is cut and leaves
 * room for the chips.
 */
const styles = StyleSheet.create({
  award: { width: scaleSize(40), height: scaleSize(40), marginLeft: scaleSize(12), marginRight: 'auto' },
  expert: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(24) },
  photo: { width: PHOTO, height: PHOTO, borderRadius: PHOTO / 2 },
  texts: { flex: 1, gap: scaleSize(8) },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  name: {
    maxWidth: scaleSize(225),
    fontSize: TEXT_FONTSIZE.TEXT_15_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
  },
  group: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
});
