/*
 * Shows the entry page of the contacts as up to three cards under a search field and a banner.
 * `useAddressBook` makes three requests; the one for the ungrouped count depends on the answer for
 * the groups. Its `type` steers the rest: which count is asked for, what the ungrouped row is
 * called, and what the search and the ungrouped page receive. A card whose count is zero or still
 * unknown stays away, except that of the groups, which also stands while they load.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { LoadedPart } from '@/component/shared/details/LoadedCard';
import { SearchEntry } from '@/component/shared/lists/SearchEntry';
import { DepartmentCell } from '@/component/shared/organization/DepartmentCell';
import { Page } from '@/component/shared/page/Page';
import { AppStorage } from '@/core/AppStorage';
import { listOf, useLoad } from '@/core/hooks/useLoad';
import { deviceWidth, scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import { contactsApi } from '@/services/contactsService';
import { OTHER_TEAMS, TEAM } from '../parts/icons';
import { TOP } from '../parts/trail';

/** The address book: the groups of the city, those who belong to none, and the teams that sell new homes. */
export default function Contact() {
  // Names the ungrouped row when there are no groups, and is part of the station's name.
  const city = AppStorage.get('regionString') ?? '';
  const { groups, hasGroups, type, ungrouped, station } = useAddressBook();
  // Needs both a total above zero and at least one organization; until the answer arrives the card
  // is hidden.
  const hasStation = Boolean(station?.totalNum && station.organizationList?.length);
  const openOrganization = () =>
    NavigationService.goPage(
      { mainId: AppStorage.get('regionCode') ?? '', organizeName: city },
      'OrganizationalStructure',
    );

  return (
    <Page title="通讯录" rightTitle="组织架构" rightClick={openOrganization}>
      <View style={styles.search}>
        <SearchEntry placeholder="搜索" onPress={() => NavigationService.goPage({ type }, 'ContactSearch')} />
      </View>
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <Image source={require('@/images/addressBook/colleagues.png')} style={styles.banner} />
        {hasGroups && (
          <View style={styles.card}>
            <LoadedPart load={groups}>
              {(nodes) =>
                nodes.map(
                  (node) =>
                    node.level === 0 && (
                      <DepartmentCell
                        key={node.id}
                        icon={TEAM}
                        name={node.name ?? '-'}
                        count={`(${node.count ?? 0}人)`}
                        onPress={() =>
                          NavigationService.pushPage(
                            { id: node.id, route: node.name, level: node.level },
                            'ContactList',
                          )
                        }
                      />
                    ),
                )
              }
            </LoadedPart>
          </View>
        )}
        {ungrouped > 0 && (
          <View style={styles.card}>
            <DepartmentCell
              icon={TEAM}
              name={type ? '未分组' : city}
              count={`(${ungrouped}人)`}
              onPress={() => NavigationService.goPage({ type, route: TOP.route }, 'ContactNoGrouped')}
            />
          </View>
        )}
        {hasStation && (
          <View style={styles.card}>
            <DepartmentCell
              icon={OTHER_TEAMS}
              name={`Pelqo新房${city}站`}
              count={`(${station?.totalNum}人)`}
              onPress={() => NavigationService.goPage({}, 'CooperationList')}
            />
          </View>
        )}
      </ScrollView>
    </Page>
  );
}

/** The groups show at once; how many belong to none is asked for when it is known whether there are groups. */
function useAddressBook() {
  const groups = useLoad(() => contactsApi.getContactLists({ parentId: null, name: null }), []);
  // Without a list the answer isn't known yet, which is not the same as an empty list.
  const known = listOf(groups);
  // Three values: an empty list gives 0, a list of three groups gives 1, and an unknown one gives
  // the empty string. An empty array is truthy, so it does reach `Number(false)`.
  const type: number | '' = known ? Number(known.length > 0) : '';
  // With groups it counts the people outside them, without groups those of the user contact list.
  // Only `totalRecords` is used from either answer, not the rows.
  const ungrouped = useLoad(
    () =>
      type
        ? contactsApi.postNotUserContactList({ page: 1, size: 1000, name: '' })
        : contactsApi.postUserContactList({ page: 1, size: 10, name: '' }),
    [type],
    { isWaiting: type === '' },
  );
  const station = useLoad(() => contactsApi.getContactFunctionList(), []);
  // Compared with 0 and not tested for truth: the card must also stand while `type` is still
  // empty, or the loading state of the groups would have no place.
  const hasGroups = type !== 0;
  // The count is 0 until its answer arrives, which keeps the ungrouped card hidden so long.
  return { groups, hasGroups, type, ungrouped: ungrouped.data?.totalRecords ?? 0, station: station.data };
}

/**
 * The banner fills the width of the device and keeps a ratio of 121 to 50: a width of 363 gives a
 * height of 150.
 */
const styles = StyleSheet.create({
  search: {
    paddingVertical: scaleSize(16),
    paddingHorizontal: scaleSize(32),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  content: { paddingBottom: scaleSize(40) },
  banner: { width: deviceWidth, height: (deviceWidth * 50) / 121 },
  card: { marginBottom: scaleSize(16), backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
});
