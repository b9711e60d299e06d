/*
 * Draws the head of a person's page: photo, name with badge and labels, workplace, and system
 * number. The record arrives as a running load, and the parts that need it are drawn inside
 * `LoadedPart`, while the frame with the photo stands around it. `isSelf` decides which name and
 * workplace are read and whether the edit button appears. Two taps lead on: the pencil to the
 * personal details, the workplace line to the list of departments, which gets the whole record.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import SquarePen from 'lucide-react-native/icons/square-pen';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/component/PQComponent/IconButton';
import { QualificationBadge } from '@/component/shared/contact/QualificationBadge';
import { ColorLabel } from '@/component/shared/details/ColorLabel';
import { LoadedPart } from '@/component/shared/details/LoadedCard';
import type { Load } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { CardHead } from '../parts/CardHead';
import { type Agent, hindrancesOf, workplaceOf } from './agent';

interface Props {
  id: string;
  /**
   * Has to match the way the record was loaded, because the name is read from a different field in
   * each case.
   */
  isSelf: boolean;
  load: Load<Agent>;
  /**
   * Decided by the caller; here it only shows or hides the badge.
   */
  isQualified: boolean;
}

/** Who somebody is and where he works; all his departments open with a tap on that line. */
export function AgentHead({ id, isSelf, load, isQualified }: Props) {
  // Read outside `LoadedPart`, so it is undefined until the record is there. An empty `onePhotoId`
  // also gives way to `photoId`.
  const photo = load.data?.onePhotoId || load.data?.photoId;
  return (
    <CardHead photo={photo}>
      <LoadedPart load={load}>
        {(agent) => {
          const { roleName, userCode } = agent;
          // Falls back to an empty string, because the badge is handed the name as well.
          const name = (isSelf ? agent.name : agent.userName) ?? '';
          // Either part may be empty, and the line below drops empty ones before joining. Store A
          // with group B gives "A·B"; store A alone gives "A", without a stray dot.
          const { store, groupName } = workplaceOf(agent, isSelf);
          return (
            <>
              <View style={styles.line}>
                <Text style={styles.name} numberOfLines={1}>
                  {name}
                </Text>
                {isQualified && <QualificationBadge photoId={photo ?? ''} userId={id} name={name} />}
                {hindrancesOf(agent).map((text) => (
                  <ColorLabel key={text} text={text} tone="orange" />
                ))}
                {isSelf && (
                  <IconButton
                    icon={SquarePen}
                    label="编辑个人信息"
                    color={TEXT_COLOR.THEME}
                    style={styles.edit}
                    onPress={() => NavigationService.goPage({}, 'PersonalInfo')}
                  />
                )}
              </View>
              <Pressable
                style={({ pressed }) => [styles.line, pressed && styles.pressed]}
                onPress={() => NavigationService.goPage({ data: agent }, 'MoreDepartment')}
                accessibilityRole="button"
              >
                {Boolean(roleName) && <ColorLabel text={roleName ?? ''} tone={['#337DE0', '#FFFFFF']} />}
                <Text style={styles.place} numberOfLines={2}>
                  {[store, groupName].filter(Boolean).join('·')}
                </Text>
                <ChevronRight size={scaleSize(28)} color={TEXT_COLOR.T_999} />
              </Pressable>
              <Text style={styles.code}>{`系统号：${userCode || '-'}`}</Text>
            </>
          );
        }}
      </LoadedPart>
    </CardHead>
  );
}

/**
 * The name may shrink, so a long one is cut short before it pushes the labels out of the line. The
 * automatic left margin moves the edit button to the far end.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  name: {
    flexShrink: 1,
    fontSize: TEXT_FONTSIZE.TEXT_20_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  edit: { marginLeft: 'auto' },
  pressed: { opacity: 0.6 },
  place: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_666 },
  code: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_666 },
});
