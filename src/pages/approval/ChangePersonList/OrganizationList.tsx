/*
 * Loads the departments and people for a parent or a keyword and shows them in one list.
 * Departments lead a level deeper through `onOpen`, people are reported through `onChoose`; the
 * caller owns both the trail and the choice.
 */
import { VirtualList } from '@/component/PQComponent/PQBigList/VirtualList';
import { NothingFound } from '@/component/shared/lists/NothingFound';
import { DepartmentCell } from '@/component/shared/organization/DepartmentCell';
import { PersonCell } from '@/component/shared/organization/PersonCell';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { useLoad } from '@/core/hooks/useLoad';
import { isSameId } from '@/core/utils/isSameId';
import { type ApprovalDepartment, type ApprovalPerson, approvalApi } from '@/services/approvalService';

interface Props {
  parentId: string;
  /** Looked for in the whole organisation. */
  keyword: string;
  /**
   * Only read, to mark the people already picked; a tap on a marked person is reported like any
   * other.
   */
  chosen: ApprovalPerson[];
  onOpen: (department: ApprovalDepartment) => void;
  onChoose: (person: ApprovalPerson) => void;
}

/**
 * Exactly one of `department` and `person` is set in the rows built below, and `renderRow` tells
 * the kinds apart by that.
 */
type Row = { id: string; department?: ApprovalDepartment; person?: ApprovalPerson };

/**
 * The request has no page number, so there is nothing further to fetch at the end of the list.
 */
const nothing = () => undefined;

/** One level of the organisation, or everybody found. */
export function OrganizationList({ parentId, keyword, chosen, onOpen, onChoose }: Props) {
  // A new parent or keyword loads again; tapping a person does not, as `chosen` is no dependency.
  const level = useLoad(
    () => approvalApi.postOrganizationTree({ parentId, name: keyword }, false),
    [parentId, keyword],
  );
  const renderRow = ({ department, person }: Row) => {
    if (department) return <DepartmentCell name={department.name} onPress={() => onOpen(department)} />;
    if (!person) return null;
    const isChosen = chosen.some(({ id }) => isSameId(id, person.id));
    return <PersonCell person={person} keyword={keyword} isChosen={isChosen} onPress={() => onChoose(person)} />;
  };

  return (
    <LoadedRecord load={level} skeleton="smallList">
      {({ departmentList = [], userList = [] }) => {
        // Departments come before people. Their ids share one set of keys, so `keyOf` relies on no
        // department having the id of a person.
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
