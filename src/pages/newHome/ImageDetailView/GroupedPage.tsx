/*
 * Lays out named groups as titled cards under a row of tabs, where the first tab shows all groups
 * and each other tab shows one. It owns the tab selection and the counts, while `renderGroup`
 * supplies the content of a card. The remaining props go to `Page` unchanged.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { Page, type PageProps } from '@/component/shared/page/Page';
import { scaleSize } from '@/core/metrics';
import { GroupTabs } from '../gallery/GroupTabs';

interface Group<Item> {
  name: string;
  imageList: readonly Item[];
}

interface Props<Item, Each extends Group<Item>> extends Omit<PageProps, 'children'> {
  groups: readonly Each[];
  /** After the name of a group. */
  unit?: string;
  /**
   * `index` is the position in the full `groups` array, even when a single group is shown.
   */
  renderGroup: (group: Each, index: number) => ReactNode;
}

/** Everything that the groups hold, or what one of them does. */
export function GroupedPage<Item, Each extends Group<Item>>({
  groups,
  unit = '',
  renderGroup,
  ...page
}: Props<Item, Each>) {
  // -1 stands for all groups. The tab row has "不限" in front, so its index is one higher: tab 0 is
  // -1, and tab 3 is group 2.
  const [selectTitleIndex, setSelectTitleIndex] = useState(-1);
  // Name "3", unit "居" and 4 entries give "3居(4)". The label is also the card's key, so labels
  // must be distinct, and a changed count mounts the card anew.
  const labels = groups.map(({ name, imageList }) => `${name}${unit}(${imageList.length})`);
  const count = groups.reduce((sum, { imageList }) => sum + imageList.length, 0);
  return (
    <Page {...page}>
      <View style={styles.tabs}>
        <GroupTabs
          labels={[`不限(${count})`, ...labels]}
          current={selectTitleIndex + 1}
          onChange={(index) => setSelectTitleIndex(index - 1)}
        />
      </View>
      <ScrollView bounces={false} contentContainerStyle={styles.groups}>
        {groups.map(
          (group, index) =>
            (selectTitleIndex === -1 || selectTitleIndex === index) && (
              <TitledCard key={labels[index]} title={labels[index]}>
                {renderGroup(group, index)}
              </TitledCard>
            ),
        )}
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  tabs: { paddingHorizontal: scaleSize(32), paddingVertical: scaleSize(20), backgroundColor: '#FFFFFF' },
  groups: { gap: scaleSize(16), paddingTop: scaleSize(16), paddingBottom: scaleSize(100) },
});
