/*
 * Pages through colleagues and draws a `ContactCell` for each. The `type` param picks one of two
 * requests, and that choice is also what the list depends on, while title and rows are the same
 * either way.
 */
import { StyleSheet } from 'react-native';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { ContactCell } from '@/component/shared/organization/ContactCell';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import { contactsApi } from '@/services/contactsService';
import { ContactsPage } from '../parts/ContactsPage';

interface Params {
  /** 0 or '': everybody of the city; else those who belong to no group. */
  type?: number | '';
  /** The title. */
  route?: string;
}

/** Colleagues in one list, without levels. */
export default function ContactNoGrouped({ params: { type, route } }: ScreenProps<Params>) {
  // Compared strictly, because a missing `type` is falsy as well: `!type` would send undefined to
  // the whole city, where it now leads to the ungrouped.
  const isWholeCity = type === 0 || type === '';
  // The whole city is asked for 15 at a time, the ungrouped 1000 at a time.
  const list = usePagedList(
    (page) =>
      isWholeCity
        ? contactsApi.postUserContactList({ page, size: 15 })
        : contactsApi.postNotUserContactList({ page, size: 1000 }),
    [isWholeCity],
  );
  return (
    <ContactsPage title={route} style={styles.page}>
      <PagedList
        list={list}
        skeleton="singleImgeLine"
        onEndReachedThreshold={0.2}
        keyExtractor={({ userId, id }) => userId ?? id ?? ''}
        renderItem={(contact) => <ContactCell contact={contact} />}
      />
    </ContactsPage>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR } });
