/*
 * Searches an agent's customers page by page and hands the tapped one back as the tenant. What is
 * typed and what is asked for are kept apart: the field follows each keystroke, while the list
 * follows the settled keyword. Submitting or emptying the field asks at once. A tapped record goes
 * through tenantOf to the caller before the screen closes.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NothingFound } from '@/component/shared/lists/NothingFound';
import { PagedList } from '@/component/shared/lists/PagedList';
import { SearchInput } from '@/component/shared/lists/SearchInput';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { AppStorage } from '@/core/AppStorage';
import { useScreen } from '@/core/hooks/useScreen';
import { useSettled } from '@/core/hooks/useSettled';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import { isSameId } from '@/core/utils/isSameId';
import type { TenantCandidate } from '@/services/onlineSignRecords';
import { rentOnlineSignApi } from '@/services/onlineSignService';
import { PersonRow } from '../parts/PersonRow';
import { type TenantInfo, tenantOf } from '../parts/pickedPeople';

interface Params {
  /**
   * Just `customerId` is read, to tick the customer chosen earlier.
   */
  selectdCustom?: Partial<TenantInfo>;
  /** In mode 2 the customers are those of `agentId`. */
  contractSignMode?: 1 | 2;
  agentId?: string;
  CallBack?: (tenant: TenantInfo) => void;
}

/**
 * Used for the list's reckoning and for the row itself; the two must stay equal.
 */
const ROW_HEIGHT = scaleSize(185);

/** Picks the tenant of a new contract among an agent's customers. */
export default function SelectTouristSource({ params }: ScreenProps<Params>) {
  const { selectdCustom, contractSignMode, agentId, CallBack } = params;
  const { closeScreen } = useScreen();
  const [keywords, setKeywords] = useState('');
  // The keyword is trimmed first, so a space at the end does not count as a new search.
  const [asked, ask] = useSettled(keywords.trim());
  // In mode 2 the stored `Id` is not used, even when `agentId` is missing; the id sent is then an
  // empty string. In mode 1, or without a mode, it is the stored one.
  const brokerId = (contractSignMode === 2 ? agentId : AppStorage.get('Id')) ?? '';
  // The settled keyword is the dependency, so typing alone does not reload the list.
  const list = usePagedList(
    (page) => rentOnlineSignApi.getRentOnlineSignCustomerList({ page, size: 10, serchCondition: asked, brokerId }),
    [asked],
  );

  const type = (text: string) => {
    setKeywords(text);
    // An emptied field brings back the full list without waiting; other text waits until it
    // settles or is submitted. Blanks alone are not empty here and wait as well.
    if (!text) ask(text);
  };
  const choose = (tenant: TenantCandidate) => {
    CallBack?.(tenantOf(tenant));
    closeScreen();
  };

  // Price and area share one extra line: both give 'price·area', one alone stands without the dot,
  // and with neither `more` is undefined, so that PersonRow leaves the line out.
  return (
    <Page title="选择租客">
      <View style={styles.search}>
        <SearchInput
          value={keywords}
          onChangeText={type}
          onSubmit={() => ask(keywords.trim())}
          placeholder="客源姓名/手机号/客源编号"
        />
      </View>
      <PagedList
        list={list}
        keyExtractor={({ cusId }) => cusId}
        rowHeight={() => ROW_HEIGHT}
        skeleton="bigList"
        failureText="加载失败, 点击重新加载"
        empty={<NothingFound keyword={asked} />}
        renderItem={(tenant) => (
          <PersonRow
            name={tenant.cusName}
            phone={tenant.cusTel}
            label="客源编号"
            text={tenant.cusNo}
            more={[tenant.price, tenant.square].filter(Boolean).join('·') || undefined}
            height={ROW_HEIGHT}
            isChosen={isSameId(tenant.cusId, selectdCustom?.customerId)}
            onPress={() => choose(tenant)}
          />
        )}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  search: {
    flexDirection: 'row',
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(16),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
});
