/*
 * Shows the members of one group and lets the user search them by name. The opener's params fill
 * the screen at first, and the record from `useGroup` takes over once it is there, so a reload
 * after a removal also redraws this list. Without a keyword the members stand in a grid, where the
 * group's owner also gets the handlers to add and remove people. With a keyword the matches are
 * drawn as rows instead, or a notice when nobody matches.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { NothingFound } from '@/component/shared/lists/NothingFound';
import { SearchInput } from '@/component/shared/lists/SearchInput';
import { Page } from '@/component/shared/page/Page';
import { pixelRatio, scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR, FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { ImGroupMember } from '@/im/messageTypes';
import { MemberAvatar } from '../../contacts/MemberAvatar';
import { MemberGrid } from '../../contacts/MemberGrid';
import { membershipScreens, useGroup } from '../useGroup';

interface Params {
  conversationId: string;
  /** Shown until the group has been loaded. */
  members: ImGroupMember[];
  isGroupOwner: boolean;
}

export default function ImGroupAllMember({ params }: ScreenProps<Params>) {
  const { group } = useGroup(params.conversationId);
  // Both values come from one source, the loaded group or the params, so the list and the
  // ownership never mix two states of the group.
  const { members, isGroupOwner } = group ?? params;
  const { pressAddMember, pressReduceMember } = membershipScreens(params.conversationId, members);
  const [searchText, setSearchText] = useState('');
  // Spaces alone count as no search and keep the grid.
  const keyword = searchText.trim();
  // A member without a name is searched as '' and so matches no real keyword. Case matters: "an"
  // finds "Tang" but not "TANG". An empty keyword matches everybody, but then the grid draws
  // `members` and not this list.
  const found = members.filter(({ name = '' }) => name.includes(keyword));

  return (
    <Page title={`全部群成员(${members.length})`}>
      <View style={styles.search}>
        <SearchInput value={searchText} onChangeText={setSearchText} placeholder="搜索群成员" />
      </View>
      {keyword && !found.length ? (
        <NothingFound keyword={keyword} />
      ) : (
        <ScrollView showsVerticalScrollIndicator={false} keyboardShouldPersistTaps="handled" style={styles.members}>
          {keyword ? (
            found.map((member) => <MemberRow key={member.account} member={member} />)
          ) : (
            <View style={styles.grid}>
              <MemberGrid
                members={members}
                onAdd={isGroupOwner ? pressAddMember : undefined}
                onRemove={isGroupOwner ? pressReduceMember : undefined}
              />
            </View>
          )}
        </ScrollView>
      )}
    </Page>
  );
}

/**
 * `extras` goes through `Boolean` because an empty string would otherwise land in the View as bare
 * text, which React Native allows only inside a Text.
 */
const MemberRow = ({ member }: { member: ImGroupMember }) => (
  <View style={styles.row}>
    <MemberAvatar avatar={member.avatar} size={80} />
    <View style={styles.texts}>
      <Text style={styles.name} numberOfLines={1}>
        {member.name}
      </Text>
      {Boolean(member.extras) && (
        <Text style={styles.extras} numberOfLines={1}>
          {member.extras}
        </Text>
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  search: {
    flexDirection: 'row',
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(16),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  members: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  grid: { paddingTop: scaleSize(24), paddingBottom: scaleSize(48) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(32),
    height: scaleSize(144),
    paddingLeft: scaleSize(32),
  },
  texts: {
    flex: 1,
    height: '100%',
    justifyContent: 'center',
    gap: scaleSize(8),
    paddingRight: scaleSize(32),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  name: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.T_333 },
  extras: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_999 },
});
