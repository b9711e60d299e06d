import Building2 from 'lucide-react-native/icons/building-2';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Pressable, StyleSheet, Text } from 'react-native';
import { VirtualList } from '@/component/PQComponent/PQBigList/VirtualList';
import { NothingFound } from '@/component/shared/lists/NothingFound';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { useLoad } from '@/core/hooks/useLoad';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { type ApprovalDepartment, type ApprovalPerson, approvalApi } from '@/services/approvalService';
import { PersonCell } from './PersonCell';

interface Props {
  parentId: string;
  /** Looked for in the whole organisation. */
  keyword: string;
  chosen: ApprovalPerson[];
  onOpen: (department: ApprovalDepartment) => void;
  onChoose: (person: ApprovalPerson) => void;
}

type Row = { id: string; department?: ApprovalDepartment; person?: ApprovalPerson };

const nothing = () => undefined;

/** One level of the organisation, or everybody found. */
export function OrganizationList({ parentId, keyword, chosen, onOpen, onChoose }: Props) {
  const level = useLoad(
    () => approvalApi.postOrganizationTree({ parentId, name: keyword }, false),
    [parentId, keyword],
  );
  const renderRow = ({ department, person }: Row) => {
    if (department) return <DepartmentCell department={department} onPress={() => onOpen(department)} />;
    if (!person) return null;
    const isChosen = chosen.some(({ id }) => id === person.id);
    return <PersonCell person={person} keyword={keyword} isChosen={isChosen} onPress={() => onChoose(person)} />;
  };

  return (
    <LoadedRecord load={level} skeleton="smallList">
      {({ departmentList, userList }) => {
        const rows: Row[] = [
          ...departmentList.map((department) => ({ id: department.id, department })),
          ...userList.map((person) => ({ id: person.id, person })),
        ];
        return (
          <VirtualList
            rows={rows}
            keyOf={({ id }) => id}
            renderRow={renderRow}
            footer={!rows.length && <NothingFound keyword={keyword} />}
            refreshing={false}
            onEndReached={nothing}
          />
        );
      }}
    </LoadedRecord>
  );
}

const DepartmentCell = ({ department, onPress }: { department: ApprovalDepartment; onPress: () => void }) => (
  <Pressable
    style={({ pressed }) => [styles.department, pressed && styles.pressed]}
    onPress={onPress}
    accessibilityRole="button"
  >
    <Building2 size={scaleSize(40)} color={TEXT_COLOR.THEME} strokeWidth={1.75} />
    <Text style={styles.name} numberOfLines={5}>
      {department.name}
    </Text>
    <ChevronRight size={scaleSize(32)} color={TEXT_COLOR.T_CCC} />
  </Pressable>
);

const styles = StyleSheet.create({
  department: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(24),
    minHeight: scaleSize(104),
    marginLeft: scaleSize(32),
    paddingRight: scaleSize(32),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  pressed: { opacity: 0.6 },
  name: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
});
