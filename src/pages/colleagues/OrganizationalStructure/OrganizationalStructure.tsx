/*
 * Walks down the organisation within a single screen. The chosen nodes are the whole position: the
 * last one gives the parent id for the next list, their number gives the level's name through
 * levelAfter, and their names make the trail. Choosing a node adds to them, pressing the trail
 * cuts them short, and Members takes the place of Level once people are reached.
 */
import X from 'lucide-react-native/icons/x';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Breadcrumb } from '@/component/shared/organization/Breadcrumb';
import { DepartmentCell } from '@/component/shared/organization/DepartmentCell';
import { Page } from '@/component/shared/page/Page';
import { useScreen } from '@/core/hooks/useScreen';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { type OrgLevelNode, personalCenterApi } from '@/services/personalCenterService';
import { Members } from '../parts/Members';
import { levelAfter } from './levels';

interface Params {
  /** The company in one city. */
  mainId: string;
  /**
   * First entry of the trail; pressing it closes the screen, as no level above it is kept here.
   */
  organizeName: string;
}

/** The organisation, one level after the other down to the people; the path above leads back up. */
export default function OrganizationalStructure({ params: { mainId, organizeName } }: ScreenProps<Params>) {
  const { closeScreen } = useScreen();
  // Kept in one state so that the position and the direction change together. Entry i of the trail
  // keeps the first i - 1 nodes: with A and B chosen, entry 2 is B and leaves A alone, which shows
  // the list B was picked from.
  const [{ chosen, isBack }, setPath] = useState<{ chosen: OrgLevelNode[]; isBack: boolean }>({
    chosen: [],
    isBack: false,
  });
  const opened = chosen.at(-1);
  // With two nodes chosen and the second no leaf, name is '店组', while title is '门店' on the way
  // down and '店组' on the way back.
  const { name, title, hasPeople } = levelAfter(chosen, isBack);
  // Until something is chosen, the id from the route is the parent. It is also the key of the list
  // below, so another parent mounts a new list.
  const id = opened?.mainId ?? mainId;

  return (
    <Page title={title} LeftIcon={X}>
      <Breadcrumb
        trail={[organizeName, ...chosen.map((node) => node.name), name].map((route) => ({ route }))}
        onPress={(index) =>
          index === 0 ? closeScreen() : setPath({ chosen: chosen.slice(0, index - 1), isBack: true })
        }
      />
      <View style={styles.list}>
        {hasPeople ? (
          <Members key={id} id={id} />
        ) : (
          <Level key={id} id={id} onChoose={(node) => setPath({ chosen: [...chosen, node], isBack: false })} />
        )}
      </View>
    </Page>
  );
}

function Level({ id, onChoose }: { id: string; onChoose: (node: OrgLevelNode) => void }) {
  // Asks for the direct parent's nodes, 20 to a page.
  const nodes = usePagedList(
    (page) => personalCenterApi.getOrganizationalStructureLevel({ size: 20, page, parentId: id }),
    [id],
  );
  return (
    <PagedList
      list={nodes}
      skeleton="renderContactList"
      keyExtractor={({ mainId }) => mainId}
      renderItem={(node) => <DepartmentCell name={node.name} onPress={() => onChoose(node)} />}
    />
  );
}

const styles = StyleSheet.create({ list: { flex: 1, marginTop: scaleSize(16), backgroundColor: '#FFFFFF' } });
