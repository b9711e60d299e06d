/*
 * Draws one survey photo with its room choices and the actions on it. It changes nothing itself:
 * each press hands the picture to a function of actions, SurveyForm updates its list, and the row
 * is drawn again with the new picture. The small image is loaded with config.IMAGE_COMMON added to
 * its address, while the preview opens the bare address. A title photo shows a hint in place of
 * the room choices.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import X from 'lucide-react-native/icons/x';
import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/component/PQComponent/IconButton';
import { ImagePreview } from '@/component/PQComponent/ImagePreview';
import { ChosenMark } from '@/component/shared/forms/ChosenMark';
import { config } from '@/core/config';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { NetworkPicture } from '@/device/NetworkPicture';
import type { SurveyDescription } from '@/services/houseSurveyService';
import { roomLevels, type SurveyPicture } from './surveyPictures';

/**
 * SurveyForm keeps one such object for all rows and overwrites its functions at each render. The
 * rows therefore read a function from it at the moment of the press; one taken out while drawing
 * could be outdated, as an unchanged row is not drawn again.
 */
export interface PictureActions {
  /** 0 for the kind of room, 1 for its name, 2 for the description. */
  pickRoom: (picture: SurveyPicture, level: number) => void;
  /**
   * The form finds the entry by the picture's imgUrl, which the replacement then changes.
   */
  replace: (picture: SurveyPicture) => void;
  /**
   * Setting one photo clears the mark on the others, and pressing the marked one again leaves none
   * marked.
   */
  toggleTitle: (picture: SurveyPicture) => void;
  /**
   * Only starts the removal: the form first asks, or refuses when a change would take out the last
   * photo.
   */
  remove: (picture: SurveyPicture) => void;
}

/**
 * Memo compares these three by identity, so the row is spared only while the parent passes the
 * same objects.
 */
interface Props {
  /**
   * Must be replaced by a new object when something in it changes, as an entry altered in place
   * would not be drawn. Untouched entries must stay the same objects.
   */
  picture: SurveyPicture;
  /**
   * Offers the choices that roomLevels matches with the picture; a level without a choice shows
   * 请选择.
   */
  tree: SurveyDescription[];
  actions: PictureActions;
}

/** A photo of the survey with what it shows. Many lie in one form: each is drawn again only when it changes itself. */
export const PictureRow = memo(({ picture, tree, actions }: Props) => {
  // The index of a level in the list from roomLevels is what pickRoom receives, so their order
  // matters.
  const { imgUrl, isTitle } = picture;
  return (
    <View style={styles.row}>
      <View style={styles.body}>
        <Pressable
          onPress={() => ImagePreview.show({ images: [imgUrl], canSave: false })}
          accessibilityRole="button"
          accessibilityLabel="查看图片"
        >
          <NetworkPicture uri={imgUrl + config.IMAGE_COMMON} style={styles.photo} />
        </Pressable>
        <IconButton
          icon={X}
          label="删除图片"
          size={24}
          color={TEXT_COLOR.T_FFF}
          strokeWidth={2.5}
          style={styles.cross}
          onPress={() => actions.remove(picture)}
        />
        <View style={styles.levels}>
          {isTitle ? (
            <Text style={styles.hint}>标题图显示在房源列表和相册首页，无需选择功能间</Text>
          ) : (
            roomLevels(tree, picture).map(({ key, title, chosen }, level) => (
              <Pressable
                key={key}
                style={styles.level}
                onPress={() => actions.pickRoom(picture, level)}
                accessibilityRole="button"
              >
                <Text style={styles.label}>{title}</Text>
                <Text style={[styles.value, !chosen && styles.empty]} numberOfLines={1}>
                  {chosen?.name ?? '请选择'}
                </Text>
                <ChevronDown size={scaleSize(28)} color={TEXT_COLOR.T_999} strokeWidth={1.75} />
              </Pressable>
            ))
          )}
        </View>
      </View>
      <View style={styles.actions}>
        <Pressable
          style={styles.toggle}
          onPress={() => actions.toggleTitle(picture)}
          hitSlop={8}
          accessibilityRole="radio"
          aria-checked={isTitle}
        >
          <ChosenMark isChosen={isTitle} />
          <Text style={styles.action}>设为标题图</Text>
        </Pressable>
        <Pressable onPress={() => actions.replace(picture)} hitSlop={8} accessibilityRole="button">
          <Text style={[styles.action, styles.link]}>编辑图片</Text>
        </Pressable>
      </View>
    </View>
  );
});

/**
 * The sizes depend on each other. The cross starts at 264 and is 36 wide, so it ends at 300 and
 * stands 12 out from the 288 wide photo, as it does at the top. Three levels of 72 add up to the
 * photo's height of 216. The row's height is fixed at 340, so a taller part needs a new sum.
 */
const styles = StyleSheet.create({
  row: {
    height: scaleSize(340),
    justifyContent: 'center',
    gap: scaleSize(20),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  body: { flexDirection: 'row', gap: scaleSize(24) },
  photo: { width: scaleSize(288), height: scaleSize(216), borderRadius: scaleSize(12), backgroundColor: '#F1F2F4' },
  cross: {
    position: 'absolute',
    top: -scaleSize(12),
    left: scaleSize(264),
    width: scaleSize(36),
    height: scaleSize(36),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSize(18),
    backgroundColor: 'rgba(0,0,0,0.55)',
  },
  levels: { flex: 1, justifyContent: 'center' },
  hint: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, lineHeight: scaleSize(40), color: TEXT_COLOR.T_999 },
  level: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8), height: scaleSize(72) },
  label: { width: scaleSize(136), fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
  value: { flex: 1, textAlign: 'right', fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  empty: { color: TEXT_COLOR.T_999 },
  actions: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  toggle: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8) },
  action: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
  link: { color: TEXT_COLOR.THEME },
});
