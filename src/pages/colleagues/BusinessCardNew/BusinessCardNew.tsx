/*
 * Shows a team member's details from the record handed over by the opener; the page itself loads
 * nothing. Photo, name and number stand in the head, the other facts in a card below. The button
 * in the title bar opens the share sheet, which gets its texts from the same fields. Calling is
 * offered only for somebody else's card.
 */
import Share2 from 'lucide-react-native/icons/share-2';
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { FactRow } from '@/component/shared/details/FactRow';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { Page } from '@/component/shared/page/Page';
import { AppStorage } from '@/core/AppStorage';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { isSameId } from '@/core/utils/isSameId';
import type { StationMember } from '@/services/contactsService';
import { CardHead } from '../parts/CardHead';
import { callColleague } from '../parts/callColleague';
import { CardShareSheet } from './CardShareSheet';

/** The card of a colleague from one of the other teams, as the list there knows him. */
export default function BusinessCardNew({ params: { userInfo } }: ScreenProps<{ userInfo: StationMember }>) {
  // The defaults stand in for fields left undefined, so that the roles can be mapped and the sheet
  // gets strings for name and phone.
  const { userId, userName = '', userCode, cityName, storeName, roleInfoList = [], cellPhone = '' } = userInfo;
  // The sheet stays mounted and is told by this flag when to open; it reports back through
  // `onClose`.
  const [isShared, setShared] = useState(false);
  // An empty `onePhotoUrl` counts as missing too, so `photoUrl` then takes its place.
  const photo = userInfo.onePhotoUrl || userInfo.photoUrl;
  // Used in two forms: one post on each line among the facts, and in a single line behind the
  // store on the shared card. Store S with posts A and B gives "S · A · B"; without a store it is
  // "A · B".
  const posts = roleInfoList.map(({ roleName }) => roleName);

  return (
    <Page
      title="个人信息"
      rightIcon={Share2}
      rightIconLabel="分享名片"
      rightClick={() => setShared(true)}
      scroll
      style={styles.page}
      mainButton={
        isSameId(userId, AppStorage.get('Id'))
          ? undefined
          : { text: '电话咨询', onPress: () => callColleague(cellPhone) }
      }
    >
      <CardHead photo={photo}>
        <Text style={styles.name} numberOfLines={1}>
          {userName}
        </Text>
        <Text style={styles.code}>{`系统号：${userCode || '-'}`}</Text>
      </CardHead>
      <TitledCard title="个人简介" style={styles.facts}>
        <FactRow label="城市" value={cityName} isRight />
        <DividerLine />
        <FactRow label="门店" value={storeName} isRight />
        <DividerLine />
        <FactRow label="岗位" value={posts.join('\n')} isRight />
        <DividerLine />
        <FactRow label="移动电话" value={cellPhone || '-'} isRight />
      </TitledCard>
      <CardShareSheet
        isOpen={isShared}
        onClose={() => setShared(false)}
        photo={photo}
        name={userName}
        detail={[storeName, ...posts].filter(Boolean).join(' · ')}
        phone={cellPhone}
      />
    </Page>
  );
}

/**
 * The page spaces its cards by `gap`, so they need no margins of their own.
 */
const styles = StyleSheet.create({
  page: { gap: scaleSize(20), padding: scaleSize(24) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_20_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TEXT_VVI_COLOR },
  code: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
  facts: { borderRadius: scaleSize(16) },
});
