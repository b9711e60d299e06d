/*
 * Lists the groups and people that match a keyword, with the keyword passed on to each cell. The
 * mixed nodes are split by `isGroup`, joined again as one array of rows with a text row between
 * the two kinds, and `renderRow` picks the cell by the row's kind. Pressing a group hands it to
 * `onOpen`. When there are no rows, the footer says so.
 */
import { StyleSheet, Text } from 'react-native';
import { VirtualList } from '@/component/PQComponent/PQBigList/VirtualList';
import { NothingFound } from '@/component/shared/lists/NothingFound';
import { ContactCell } from '@/component/shared/organization/ContactCell';
import { DepartmentCell } from '@/component/shared/organization/DepartmentCell';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { Contact, ContactGroup, ContactNode } from '@/services/contactsService';
import { TEAM } from './icons';

interface Props {
  /** Groups and people, in any order. */
  nodes: (ContactNode | Contact)[];
  /** Blue in every name. */
  keyword: string;
  onOpen: (group: ContactGroup) => void;
}

/**
 * The label between groups and people is a row too, told apart from the others by being a string.
 */
type Row = ContactGroup | Contact | typeof PEOPLE;

const PEOPLE = '联系人';
/**
 * Only a level of exactly 0 makes a group; a node with another level, or with none, is treated as
 * a person.
 */
const isGroup = (node: Row): node is ContactGroup => typeof node === 'object' && 'level' in node && node.level === 0;
/**
 * A person goes by `userId` and falls back to `id`; the label is its own key, as it occurs at most
 * once.
 */
const keyOf = (row: Row) => (typeof row === 'string' ? row : ((isGroup(row) ? row.id : (row.userId ?? row.id)) ?? ''));
/**
 * All rows are handed over at once, so reaching the end has nothing more to load.
 */
const nothing = () => undefined;

/** Groups first, then the people; a line between them where there are both. */
export function FoundContacts({ nodes, keyword, onOpen }: Props) {
  const groups = nodes.filter(isGroup);
  const people = nodes.filter((node) => !isGroup(node));
  // Two groups and three people make six rows; three people alone make three, with no label. Order
  // within each kind stays as given.
  const rows: Row[] = [...groups, ...(groups.length && people.length ? [PEOPLE] : []), ...people] as Row[];

  const renderRow = (row: Row) => {
    // Strings must go first: what follows reads the row as an object.
    if (typeof row === 'string') return <Text style={styles.label}>{row}</Text>;
    if (!isGroup(row)) return <ContactCell contact={row} keyword={keyword} />;
    const { name = '-', count = 0 } = row;
    return (
      <DepartmentCell icon={TEAM} name={name} count={`(${count})`} keyword={keyword} onPress={() => onOpen(row)} />
    );
  };

  return (
    <VirtualList
      rows={rows}
      keyOf={keyOf}
      renderRow={renderRow}
      footer={!rows.length && <NothingFound keyword={keyword} most={Infinity} />}
      refreshing={false}
      onEndReached={nothing}
    />
  );
}

const styles = StyleSheet.create({
  label: {
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(16),
    fontSize: TEXT_FONTSIZE.TEXT_13_SIZE,
    color: TEXT_COLOR.T_999,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
});
