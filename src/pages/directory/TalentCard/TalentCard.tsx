/*
 * Loads a talent by the userId of the route and shows the page once there is something to show.
 * LoadedPage hands the loaded talent to TalentPage, which stacks head, figures and analysis in a
 * scroll view beneath a header laid over it. The scroll offset is shared through one animated
 * value: the scroll view writes it and the header reads it. A footer for writing and calling
 * appears if the talent can be called.
 */
import { useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { callNumber } from '@/component/shared/contact/callNumber';
import { DETAILS_HEADER, DetailsHeader } from '@/component/shared/details/DetailsHeader';
import { useContact } from '@/component/shared/organization/useContact';
import { LoadedPage } from '@/component/shared/page/LoadedPage';
import { PageFooter, useRoomBelow } from '@/component/shared/page/PageFooter';
import { WatermarkContainer } from '@/component/shared/page/WatermarkContainer';
import { useLoad } from '@/core/hooks/useLoad';
import { useScreen } from '@/core/hooks/useScreen';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import { directoryApi, type TalentInfo } from '@/services/directoryService';
import { TalentAnalysis } from './TalentAnalysis';
import { TalentFigures } from './TalentFigures';
import { TalentHead } from './TalentHead';

/** Who a talent is, what he has brought in this month, and how to reach him. */
export default function TalentCard({ params: { userId } }: ScreenProps<{ userId: string }>) {
  // The id is also the dependency of the load, so the result belongs to the userId of the current
  // route.
  const talentInfo = useLoad(() => directoryApi.getTalentInfo(userId), [userId]);
  return (
    <LoadedPage title="" load={talentInfo} skeleton="findAgent">
      {(talent) => <TalentPage talent={talent} />}
    </LoadedPage>
  );
}

/**
 * Kept apart from TalentCard so that its hooks run only with a loaded talent and need no case for
 * missing data.
 */
function TalentPage({ talent }: { talent: TalentInfo }) {
  const { closeScreen } = useScreen();
  // The ref keeps the first Animated.Value through all renders; a fresh one each time would cut
  // the header off from the scroll position.
  const scrolled = useRef(new Animated.Value(0)).current;
  const { userId, publicId, masterName, onePhotoId, onePhotoUrl, fourPhotoUrl } = talent;
  // useContact expects the field names of a member, so the talent's are mapped onto them. The
  // photo follows onePhotoId: if it is set, onePhotoUrl is used, otherwise fourPhotoUrl.
  const { chat, call } = useContact({
    userId,
    publicId,
    name: masterName,
    photoId: onePhotoId ? onePhotoUrl : fourPhotoUrl,
  });
  // The footer hangs on call: without it bar is falsy and nothing is drawn. With it, the chat
  // button is added only if chat exists too.
  const bar = call && {
    footer: chat && <Button text="在线联系" line type="primary" onPress={chat} style={styles.chat} />,
    mainButton: { text: '电话咨询', onPress: () => callNumber(talent.cellPhone, { text: '是否拨打: ' }) },
  };
  // Called even without a bar, with an empty object, because hooks must run in the same order on
  // every render. The result pads the end of the scrolled content.
  const paddingBottom = useRoomBelow(bar ?? {}, true);

  return (
    <View style={styles.page}>
      <WatermarkContainer>
        <Animated.ScrollView
          onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrolled } } }], { useNativeDriver: false })}
          scrollEventThrottle={16}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.blocks, { paddingBottom }]}
        >
          <TalentHead talent={talent} />
          <TalentFigures talent={talent} />
          <TalentAnalysis talent={talent} />
        </Animated.ScrollView>
      </WatermarkContainer>
      <DetailsHeader isTitled controls={[]} onBack={closeScreen} scrolled={scrolled} fadeEnd={DETAILS_HEADER} />
      {bar && <PageFooter {...bar} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  blocks: { gap: scaleSize(16) },
  chat: { width: scaleSize(260) },
});
