/*
 * Shows one level of a tree and lets the user walk down it. The typed text settles into a keyword,
 * the keyword and the group's id drive one request, and the nodes of the reply go to
 * `FoundContacts`. Opening a group asks for this same screen again, with that group's id and a
 * trail that is one step longer.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SearchInput } from '@/component/shared/lists/SearchInput';
import { Breadcrumb, type Level } from '@/component/shared/organization/Breadcrumb';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { useLoad } from '@/core/hooks/useLoad';
import { useSettled } from '@/core/hooks/useSettled';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import { contactsApi } from '@/services/contactsService';
import { ContactsPage } from '../parts/ContactsPage';
import { FoundContacts } from '../parts/FoundContacts';
import { TOP } from '../parts/trail';

interface Params {
  /** The group whose level is shown, and its name. */
  id: string;
  /**
   * Serves both as the title and as the last step of the breadcrumb.
   */
  route?: string;
  level?: number;
  type?: number;
  /** The levels above it. */
  routeList?: Level[];
}

/** One level of the organisation: its groups, then its people. The search looks through everything below it. */
export default function ContactList({ params: { id, route = '', routeList = [TOP] } }: ScreenProps<Params>) {
  const [text, setText] = useState('');
  // Trimmed before it settles, so a blank typed after a word changes neither the keyword nor the
  // request.
  const [keyword] = useSettled(text.trim());
  // A new array, so the list in the params stays as it was. Opened without a `routeList` for group
  // A, it is [TOP, A]; from there group B receives that as its `routeList` and shows [TOP, A, B].
  const trail = [...routeList, { route }];
  const level = useLoad(() => contactsApi.getDepartmentOrUserList({ parentId: id, name: keyword }), [id, keyword]);

  return (
    <ContactsPage title={route} hideUnderLine style={styles.page}>
      <View style={styles.search}>
        <SearchInput value={text} onChangeText={setText} placeholder="搜索" />
      </View>
      <Breadcrumb trail={trail} />
      <LoadedRecord load={level} skeleton="smallList">
        {(nodes) => (
          <FoundContacts
            nodes={nodes}
            keyword={keyword}
            onOpen={(group) =>
              NavigationService.pushPage(
                { id: group.id, route: group.name, type: group.type, routeList: trail },
                'ContactList',
              )
            }
          />
        )}
      </LoadedRecord>
    </ContactsPage>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  search: { flexDirection: 'row', alignItems: 'center', height: scaleSize(100), paddingHorizontal: scaleSize(32) },
});
