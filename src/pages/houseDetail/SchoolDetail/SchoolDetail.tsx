/*
 * Shows a school's pictures, its basic facts and its admission texts, all from one request made by
 * the school's id. DetailsPage receives that load and passes the record to three parts: Pictures,
 * Facts and Enrolment. Only Enrolment keeps state, namely which topic is open; the other two draw
 * straight from what they are given. Fields that are empty are replaced by a fallback text or
 * picture, so a sparse record still fills the page.
 */
import MapPin from 'lucide-react-native/icons/map-pin';
import Phone from 'lucide-react-native/icons/phone';
import School from 'lucide-react-native/icons/school';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ImagePreview } from '@/component/PQComponent';
import { DetailsPage } from '@/component/shared/details/DetailsPage';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { AlbumCarousel } from '@/component/shared/photos/AlbumCarousel';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { watermark } from '@/core/watermark';
import type { SchoolDetailRecord } from '@/services/houseEstateService';
import { houseApi } from '@/services/houseService';

/** What parents ask about admission, by topic. */
const topics = [
  { text: '招生范围', key: 'enrollmentScope' },
  { text: '招生计划', key: 'enrollmentPlan' },
  { text: '入学条件', key: 'enrollmentCondition' },
  { text: '报名时间', key: 'enrollmentTime' },
] as const;

/** A school that takes the children of a community. */
export default function SchoolDetail({ params: { schoolId } }: ScreenProps<{ schoolId: string }>) {
  const school = useLoad(() => houseApi.getSchoolDistrictDetail(schoolId), [schoolId]);
  // The default covers a record whose picture list is undefined, so Pictures can count on having
  // an array to map over.
  return (
    <DetailsPage
      load={school}
      title="学校详情"
      picture={({ imagesList = [] }) => <Pictures images={imagesList} />}
      intro={(detailInfo) => <Facts detailInfo={detailInfo} />}
      sections={(detailInfo) => [{ content: <Enrolment detailInfo={detailInfo} /> }]}
    />
  );
}

/**
 * The carousel gets the plain addresses, while the preview gets them with the large watermark
 * suffix added. The mapping keeps the order and the length, so the index that was pressed points
 * at the same picture in the preview. There is a single group, which is why the handler's first
 * argument is ignored.
 */
const Pictures = ({ images }: { images: string[] }) => (
  <AlbumCarousel
    groups={[{ name: '图片', type: 'image', imageList: images }]}
    onPress={(_, index) => ImagePreview.show({ images: images.map((address) => address + watermark.default.l), index })}
    empty={
      <View style={styles.empty}>
        <School size={scaleSize(96)} color={TEXT_COLOR.TEXT_X_COLOR} strokeWidth={1.25} />
      </View>
    }
  />
);

const Facts = ({ detailInfo }: { detailInfo: SchoolDetailRecord }) => {
  const { schoolName, publicOrPrivate, schoolPeriodTextList, featureTypeTextList, contact, address } = detailInfo;
  // Periods come before features, and either list may be null or undefined. The text of a tag is
  // also its React key, so a text should occur once across both lists.
  const tagList = [...(schoolPeriodTextList ?? []), ...(featureTypeTextList ?? [])];
  // The name, telephone and address fall back on any empty value, an empty string included,
  // because || is used and not ??. The first tag is read from a truthy flag, so a record without
  // it is labelled as private.
  return (
    <View style={styles.card}>
      <Text style={styles.name}>{schoolName || '暂无'}</Text>
      <View style={styles.line}>
        <Text style={[styles.tag, styles.kind]}>{publicOrPrivate ? '公立' : '私立'}</Text>
        {tagList.map((tag) => (
          <Text key={tag} style={styles.tag}>
            {tag}
          </Text>
        ))}
      </View>
      <View style={styles.line}>
        <Phone size={scaleSize(30)} color={TEXT_COLOR.T_999} strokeWidth={1.75} />
        <Text style={styles.label}>联系电话：</Text>
        <Text style={styles.value}>{contact || '暂无'}</Text>
      </View>
      <View style={styles.line}>
        <MapPin size={scaleSize(30)} color={TEXT_COLOR.T_999} strokeWidth={1.75} />
        <Text style={styles.label}>地址信息：</Text>
        <Text style={styles.value}>{address || '暂无'}</Text>
      </View>
    </View>
  );
};

/**
 * The captions and the text shown both come from topics, so the tab's index is enough to find the
 * field: index 2, for example, reads enrollmentCondition. A new topic needs just an entry in that
 * table, provided the record has a field of that name.
 */
function Enrolment({ detailInfo }: { detailInfo: SchoolDetailRecord }) {
  const [tabIndex, setTabIndex] = useState(0);
  const text = detailInfo[topics[tabIndex].key];
  // A topic with a null or empty text shows the empty state, and the tabs stay above it so that
  // another topic can still be chosen.
  return (
    <TitledCard title="招生简章">
      <CaptionTabs captions={topics.map((topic) => topic.text)} index={tabIndex} onChange={setTabIndex} />
      {text ? (
        <Text style={styles.text}>{text}</Text>
      ) : (
        <View style={styles.nothing}>
          <EmptyStates Type="emptyData" />
        </View>
      )}
    </TitledCard>
  );
}

/**
 * The tags need overflow hidden for their background to be clipped to the rounded corners, as they
 * are Text and not View.
 */
const styles = StyleSheet.create({
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  card: { gap: scaleSize(20), padding: scaleSize(32), backgroundColor: '#FFFFFF' },
  name: { fontSize: TEXT_FONTSIZE.TEXT_20_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(10) },
  tag: {
    paddingHorizontal: scaleSize(12),
    paddingVertical: scaleSize(3),
    borderRadius: scaleSize(6),
    overflow: 'hidden',
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.T_666,
    backgroundColor: '#F1F2F4',
  },
  kind: { color: '#FFFFFF', backgroundColor: TEXT_COLOR.THEME },
  label: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_999 },
  value: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  text: {
    minHeight: scaleSize(240),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: scaleSize(46),
    color: TEXT_COLOR.T_666,
  },
  nothing: { height: scaleSize(650) },
});
