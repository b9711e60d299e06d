/*
 * Lets the user search for a colleague and hands the chosen one back to the screen that opened it.
 * Typed text becomes a query only on submit, and the new query reloads the paged list. A tap on a
 * row checks that the user has not picked himself, calls the `chooseAgent` callback from the
 * parameters and closes the screen.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Toast } from '@/component/PQComponent';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { Avatar } from '@/component/shared/contact/Avatar';
import { PagedList } from '@/component/shared/lists/PagedList';
import { SearchInput } from '@/component/shared/lists/SearchInput';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { AppStorage } from '@/core/AppStorage';
import { useScreen } from '@/core/hooks/useScreen';
import { pixelRatio, scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { isSameId } from '@/core/utils/isSameId';
import type { PartnerCandidate } from '@/services/customerRecords';
import { customerApi } from '@/services/customerService';

/** Chooses the colleague who is to work for a customer too. */
export default function CustomerPartnerPicker({
  params: { chooseAgent },
}: ScreenProps<{ chooseAgent?: (agent: PartnerCandidate) => void }>) {
  const { closeScreen } = useScreen();
  // Follows every keystroke, so it must not drive the list; otherwise each letter would send a
  // request.
  const [searchText, setSearchText] = useState('');
  // The submitted query, without surrounding spaces. Typing ' li ' changes nothing in the list
  // until submit sets 'li' here. It starts empty, so the first load goes out with an empty name.
  const [name, setName] = useState('');
  // `name` is both sent and listed as a dependency. Any further filter has to be added in both
  // places, or the list would not follow it.
  const list = usePagedList(
    (page) => customerApi.getCustomerBindPartnerList({ isValid: true, name, page, size: 20, status: 1 }),
    [name],
  );

  // Returning the toast's result is merely a short way to stop: the screen stays open, and another
  // colleague can be chosen.
  const choose = (agent: PartnerCandidate) => {
    // The user's own row is not removed from the list, so the check is made at the tap. The id is
    // read from storage at that moment.
    if (isSameId(agent.id, AppStorage.get('Id'))) return Toast.show('不能绑定自己为合作人');
    // The choice is handed over before the screen closes. Without a callback the tap just closes
    // the screen.
    chooseAgent?.(agent);
    closeScreen();
  };

  return (
    <Page title="绑定客源合作人">
      <View style={styles.search}>
        <SearchInput
          value={searchText}
          onChangeText={setSearchText}
          onSubmit={() => setName(searchText.trim())}
          placeholder="搜索"
        />
      </View>
      <PagedList
        list={list}
        skeleton="singleImgeLine"
        onEndReachedThreshold={0.2}
        renderItem={(agent) => (
          <PressableCard style={styles.row} onPress={() => choose(agent)}>
            <Avatar onePhotoId={agent.onePhotoId} imgId={agent.photoId} style={styles.photo} />
            <View style={styles.texts}>
              <Text style={styles.name}>{agent.name || '-'}</Text>
              <Text style={styles.code}>系统号：{agent.userCode || '-'}</Text>
            </View>
            <Text style={styles.code}>
              合作<Text style={styles.count}>{agent.partnerNum ?? 0}</Text>次
            </Text>
          </PressableCard>
        )}
      />
    </Page>
  );
}

/**
 * Used for both sides and, halved, for the radius, so the photo stays round at any size. It must
 * be defined before `styles` reads it.
 */
const PHOTO = scaleSize(80);

/**
 * `texts` takes the free width of a row, which pushes the number of cooperations to the right
 * edge. `code` is shared by the system number and that count's caption, while `count` only changes
 * the colour inside it.
 */
const styles = StyleSheet.create({
  search: {
    flexDirection: 'row',
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(16),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(20),
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(20),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  photo: { width: PHOTO, height: PHOTO, borderRadius: PHOTO / 2 },
  texts: { flex: 1, gap: scaleSize(6) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
  code: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  count: { color: TEXT_COLOR.THEME },
});
