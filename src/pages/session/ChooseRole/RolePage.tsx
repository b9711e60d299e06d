/*
 * Draws the role step: brands on the left, the selected brand's roles on the right, and the
 * buttons for going back and confirming. It keeps no state; presses go to the parent through
 * callbacks, and the new choice returns as props. The right side follows roles, which is either a
 * word for a load under way or failed, or the groups to show.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { ActivityIndicator, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/PQComponent';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { UserBrand, UserRole } from '@/services/accountService';
import type { Roles } from './ChooseRole';
import { choiceStyles } from './choiceStyles';
import { isSameBrand } from './roleChoice';

/**
 * RoleList takes these same props. selectRole is undefined right after a change of brand, until a
 * role is pressed.
 */
interface Props {
  brandList: UserBrand[];
  selectBrand: UserBrand;
  onChooseBrand: (brand: UserBrand) => void;
  roles: Roles;
  selectRole: UserRole | undefined;
  onChooseRole: (role: UserRole) => void;
  /**
   * Tells whether a role is the one the user has now, which can be a different one from the
   * selected.
   */
  isPresent: (role: UserRole) => boolean;
  onBack: () => void;
  onConfirm: () => void;
}

export function RolePage(props: Props) {
  const { brandList, selectBrand, onChooseBrand, selectRole, isPresent, onBack, onConfirm } = props;
  // Needs a selected role that has a code and isn't the present one. When the page opens with the
  // present role preselected the button is disabled, and choosing another role enables it.
  const canConfirm = Boolean(selectRole?.roleCode) && !(selectRole && isPresent(selectRole));
  return (
    <>
      <Text style={choiceStyles.title}>角色选择</Text>
      <View style={styles.columns}>
        <ScrollView style={styles.brands}>
          {brandList.map((brand) => {
            // A brandId can be missing, so brands are compared through isSameBrand, and the key
            // below falls back to an empty string.
            const isSelected = isSameBrand(brand.brandId, selectBrand.brandId);
            return (
              <Pressable
                key={brand.brandId ?? ''}
                onPress={() => onChooseBrand(brand)}
                style={[styles.brand, isSelected && styles.selectedBrand]}
                accessibilityRole="tab"
                aria-selected={isSelected}
              >
                {isSelected && <View style={styles.brandMark} />}
                <Text style={[styles.brandName, isSelected && styles.selectedText]}>{brand.brandName}</Text>
              </Pressable>
            );
          })}
        </ScrollView>
        <View style={styles.roles}>
          <RoleList {...props} />
        </View>
      </View>
      <View style={choiceStyles.footer}>
        <Button type="primary" line text="上一步" onPress={onBack} style={choiceStyles.button} />
        <Button type="primary" text="确定" disabled={!canConfirm} onPress={onConfirm} style={choiceStyles.button} />
      </View>
    </>
  );
}

/**
 * The two words are dealt with first. They are strings and have a length too, so the test for an
 * empty list and the map are right only for an array.
 */
function RoleList({ roles, selectRole, onChooseRole, isPresent }: Props) {
  if (roles === 'loading') return <ActivityIndicator style={styles.loading} color={TEXT_COLOR.THEME} />;
  // Pressing a brand, even the one already selected, asks for its roles again.
  if (roles === 'failed') return <EmptyStates Type="loadingFailed" _Flex />;
  // Reached when the load went well but left no group with a role in it.
  if (roles.length === 0) return <EmptyStates Type="emptyData" StatesText="暂无角色可选" _Flex />;
  // Chips are marked by comparing role codes, so one selection holds across all groups of the
  // brand.
  return (
    <ScrollView contentContainerStyle={styles.groups}>
      {roles.map((group) => (
        <View key={group.groupName}>
          <Text style={styles.groupName}>{group.groupName}</Text>
          <View style={styles.chips}>
            {group.roles.map((role) => (
              <RoleChip
                key={role.roleCode}
                role={role}
                isSelected={role.roleCode === selectRole?.roleCode}
                isPresent={isPresent(role)}
                onPress={() => onChooseRole(role)}
              />
            ))}
          </View>
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * isSelected and isPresent are independent: the present role keeps its 当前 mark while another one
 * is selected, and a chip can show both marks.
 */
interface ChipProps {
  role: UserRole;
  isSelected: boolean;
  isPresent: boolean;
  onPress: () => void;
}

/**
 * Acts as a radio button: a press selects, and pressing again doesn't clear. A role without a name
 * shows a dash, and long names are cut after two lines.
 */
const RoleChip = ({ role, isSelected, isPresent, onPress }: ChipProps) => (
  <Pressable
    onPress={onPress}
    style={[styles.chip, isSelected && styles.selectedChip]}
    accessibilityRole="radio"
    aria-checked={isSelected}
  >
    <Text style={[styles.roleName, isSelected && styles.selectedText]} numberOfLines={2}>
      {role.roleName ?? '-'}
    </Text>
    {isPresent && <Text style={styles.present}>当前</Text>}
    {isSelected && <CircleCheck size={scaleSize(32)} color={TEXT_COLOR.THEME} strokeWidth={1.75} />}
  </Pressable>
);

/**
 * A chip has its border at all times, in its own background colour until selected, so selecting
 * changes colours and not the size. The brand column keeps its fixed width and the roles take the
 * rest. present hides overflow so that the text's background follows the rounded corners.
 */
const styles = StyleSheet.create({
  columns: { flex: 1, flexDirection: 'row' },
  brands: { flexGrow: 0, width: scaleSize(210), backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  brand: {
    minHeight: scaleSize(100),
    justifyContent: 'center',
    paddingHorizontal: scaleSize(24),
    paddingVertical: scaleSize(16),
  },
  selectedBrand: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  brandMark: {
    position: 'absolute',
    left: 0,
    width: scaleSize(6),
    height: scaleSize(32),
    borderRadius: scaleSize(3),
    backgroundColor: TEXT_COLOR.THEME,
  },
  brandName: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_666 },
  selectedText: { color: TEXT_COLOR.THEME },
  roles: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  loading: { marginTop: scaleSize(120) },
  groups: { padding: scaleSize(24), gap: scaleSize(32) },
  groupName: { marginBottom: scaleSize(20), fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_999 },
  chips: { gap: scaleSize(20) },
  chip: {
    minHeight: scaleSize(88),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(8),
    padding: scaleSize(20),
    borderRadius: scaleSize(12),
    borderWidth: pixelRatio(2),
    borderColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  selectedChip: { borderColor: TEXT_COLOR.THEME, backgroundColor: BACKGROUND_COLOR.BACKGROUND_BLUE_I_COLOR },
  roleName: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  present: {
    paddingHorizontal: scaleSize(8),
    paddingVertical: scaleSize(4),
    borderRadius: scaleSize(6),
    overflow: 'hidden',
    fontSize: TEXT_FONTSIZE.TEXT_10_SIZE,
    color: TEXT_COLOR.T_FFF,
    backgroundColor: TEXT_COLOR.THEME,
  },
});
