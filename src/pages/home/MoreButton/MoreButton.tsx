/*
 * Shows the applications in two parts, the pinned ones in a sortable grid and below it the groups
 * of appTreeList, and lets the user change the pinned ones. The pinned list lives in the store,
 * not in this screen: dragging, adding and removing hand a complete new list to change, and the
 * grid draws what the store then holds. Editing starts from the title bar or from a long press on
 * a pinned tile. A copy of the list is taken at that moment, "完成" uploads the current list and
 * "取消" writes the copy back.
 */
import Plus from 'lucide-react-native/icons/plus';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { Divider } from '@/component/PQComponent/Divider';
import { Picture } from '@/component/PQComponent/Picture';
import { Page } from '@/component/shared/page/Page';
import { AppLinkRouter, type LinkItem } from '@/core/AppLinkRouter';
import { useLoad } from '@/core/hooks/useLoad';
import { useScreen } from '@/core/hooks/useScreen';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { homeActions } from '@/store/actions/homeActions';
import { useAppDispatch, useAppSelector } from '@/store/appStore';
import { AppIcon } from '../AppIcon';
import { AppName } from '../AppName';
import { PinnedGrid, TILE, TILE_GAP } from './PinnedGrid';

/** Applications of the main page's tabs open below this screen, so it has to make way. */
function jumpPage(item: LinkItem) {
  // Goes to RootPage first and to the application second; in the other order RootPage would end up
  // in front of what was just opened. Params that yield no object count as an ordinary
  // application, so the first step is left out.
  if (AppLinkRouter.analysisJsonObj(item.params)?.isNavigation) NavigationService.goPage({}, 'RootPage');
  AppLinkRouter.goPage(item);
}

/** All applications of the user, and the choice of those that come first on the home page. */
export default function MoreButton() {
  const dispatch = useAppDispatch();
  const { closeScreen } = useScreen();
  const { userCustomButton, primaryButton, appTreeList } = useAppSelector((state) => state.home);
  const [isEnterEdit, setEnterEdit] = useState(false);
  // Switched off while a tile is dragged, because the vertical movement would otherwise scroll the
  // page under the finger as well.
  const [scrollEnabled, setScrollEnabled] = useState(true);
  /** What "取消" goes back to. */
  const [recoverIconList, setRecoverIconList] = useState<LinkItem[]>([]);

  // An error is passed on only when no groups are there to show. With groups in the store it ends
  // in the catch, so useLoad sees a load that succeeded and editing becomes possible.
  const { status } = useLoad(
    () =>
      dispatch(homeActions.initUserApplicationButton()).catch((error) => {
        // What the home page has loaded serves as well.
        if (!appTreeList.length) throw error;
      }),
    [],
    { isOnce: true },
  );
  /** Without the pinned applications a change would save others in their place. */
  const isReady = status === 'ready';

  // Runs at "编辑" and at the start of every drag. The early return matters for the drags: a second
  // one would otherwise replace the copy with a list that has already been changed, and "取消" could
  // no longer reach the first state.
  const enterEdit = () => {
    if (isEnterEdit) return;
    setRecoverIconList(userCustomButton);
    setEnterEdit(true);
  };
  // The store has the final order already, since each change went there at once; what remains is
  // to upload it.
  const finish = () => {
    setEnterEdit(false);
    dispatch(homeActions.uploadIconData(userCustomButton));
  };
  // Undoes all changes since editing began in one step. With A, B, C at the start, removing B and
  // adding D gives A, C, D, and this puts A, B, C back.
  const cancel = () => {
    setEnterEdit(false);
    dispatch(homeActions.saveIconData(recoverIconList));
  };
  // Takes the complete list in its new order, not a single move, so whoever calls it has to
  // include the tiles that stay as they were.
  const change = (pinned: LinkItem[]) => dispatch(homeActions.saveIconData(pinned));

  // Compares by appName, which also serves as the key of the tiles. The applications of
  // primaryButton count as taken too, so they cannot be added although the pinned grid does not
  // show them.
  const taken = new Set([...userCustomButton, ...primaryButton].map(({ appName }) => appName));

  // While editing, both title buttons change their meaning: the left one cancels instead of
  // closing the screen, the right one finishes instead of starting. Until the load is ready the
  // right one has no caption and the grid cannot be sorted.
  return (
    <Page
      title="全部应用"
      showLeftIcon={!isEnterEdit}
      leftTitle={isEnterEdit ? '取消' : undefined}
      backClick={isEnterEdit ? cancel : closeScreen}
      rightTitle={isEnterEdit ? '完成' : isReady ? '编辑' : undefined}
      rightClick={isEnterEdit ? finish : enterEdit}
      style={styles.body}
    >
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} scrollEnabled={scrollEnabled}>
        <View style={styles.titleRow}>
          <Text style={styles.title}>置顶显示</Text>
          <Text style={styles.hint}>长按可拖动排序，保存后可在首页置顶显示</Text>
        </View>
        <PinnedGrid
          applications={userCustomButton}
          isEditing={isEnterEdit}
          canSort={isReady}
          onDragStart={() => {
            // Must take its copy before the drop reports a new order. That holds because the grid
            // calls onDragStart when the tile is lifted and onChange only after it is let go.
            enterEdit();
            setScrollEnabled(false);
          }}
          onDragEnd={() => setScrollEnabled(true)}
          onChange={change}
          onOpen={jumpPage}
        />
        <View style={styles.divider}>
          <Divider />
        </View>
        {appTreeList
          .filter(({ children }) => children.length > 0)
          .map(({ type, name, children }) => (
            <View key={type}>
              <Text style={[styles.title, styles.groupTitle]}>{name}</Text>
              <View style={styles.tiles}>
                {children.map((item) => (
                  <GroupTile
                    key={item.appName}
                    item={item}
                    isEditing={isEnterEdit}
                    isTaken={taken.has(item.appName)}
                    onOpen={() => jumpPage(item)}
                    onAdd={() => change([...userCustomButton, item])}
                  />
                ))}
              </View>
            </View>
          ))}
        <View style={styles.end} />
      </ScrollView>
    </Page>
  );
}

/**
 * The tile keeps no state of its own; whether it is taken is worked out by the screen from the
 * store, so a tile turns grey as soon as it is pinned.
 */
interface GroupTileProps {
  item: LinkItem;
  isEditing: boolean;
  isTaken: boolean;
  onOpen: () => void;
  onAdd: () => void;
}

function GroupTile({ item, isEditing, isTaken, onOpen, onAdd }: GroupTileProps) {
  // Taken tiles are blocked only during editing, which keeps an application from being pinned
  // twice. Outside editing they open like the others.
  const isOff = isEditing && isTaken;
  return (
    <Pressable
      style={({ pressed }) => [styles.tile, isEditing && styles.editedTile, pressed && styles.pressed]}
      accessibilityRole="button"
      accessibilityLabel={isEditing ? `添加${item.appName}` : item.appName}
      disabled={isOff}
      onPress={isEditing ? onAdd : onOpen}
    >
      <AppIcon icon={item.twoLevelIcon} />
      <AppName name={item.appName} />
      {isOff && <View style={styles.veil} />}
      {isEditing && (
        <View style={[styles.mark, isTaken && styles.takenMark]}>
          <Picture source={Plus} style={styles.markIcon} color="#FFFFFF" />
        </View>
      )}
    </Pressable>
  );
}

/**
 * One size for width, height and radius: half of it as the radius makes the mark round.
 */
const MARK = scaleSize(32);

/**
 * The tile carries a transparent border at rest, so that editing only changes its colour. A border
 * added later would take up room and shift the icons.
 */
const styles = StyleSheet.create({
  body: { backgroundColor: '#FFFFFF' },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(16), padding: scaleSize(24) },
  title: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  hint: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_11_SIZE, color: TEXT_COLOR.T_999 },
  divider: { marginTop: scaleSize(16) },
  groupTitle: { padding: scaleSize(24), paddingBottom: scaleSize(16) },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', rowGap: scaleSize(16), columnGap: TILE_GAP, paddingHorizontal: 12 },
  tile: {
    width: TILE,
    minHeight: scaleSize(136),
    paddingVertical: scaleSize(8),
    alignItems: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: scaleSize(12),
    borderColor: 'transparent',
  },
  editedTile: { borderColor: '#E4E6EA' },
  pressed: { opacity: 0.6 },
  veil: { ...StyleSheet.absoluteFillObject, backgroundColor: 'rgba(255,255,255,0.5)' },
  mark: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: MARK,
    height: MARK,
    borderRadius: MARK / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: TEXT_COLOR.THEME,
  },
  takenMark: { backgroundColor: '#D4D7DD' },
  markIcon: { width: scaleSize(22), height: scaleSize(22) },
  end: { height: scaleSize(64) },
});
