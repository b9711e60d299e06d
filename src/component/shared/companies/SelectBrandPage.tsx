/*
 * Lets the user tick one brand in a paged list and confirm it at the top right. A tap changes only
 * the local selection; the caller hears of it on confirming, just before the screen closes. The
 * caller also owns the list and its loading.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { PagedList } from '@/component/shared/lists/PagedList';
import { TickedRow } from '@/component/shared/lists/TickedRow';
import type { PagedListSource } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { useScreen } from '@/core/hooks/useScreen';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { isSameId } from '@/core/utils/isSameId';

interface Props<Brand> {
  list: PagedListSource<Brand>;
  /**
   * The id of a brand, not its name.
   */
  defaultBrand?: string;
  onChoose: (brand: Brand) => void;
}

/** One brand of a list; every screen that asks for a brand is one call of it. */
export function SelectBrandPage<Brand extends { id: string; name: string }>(props: Props<Brand>) {
  const { list, defaultBrand = '', onChoose } = props;
  const { closeScreen } = useScreen();
  // The default is read on the first render only; a later change of it does not move the tick.
  const [selectedBrand, setSelectedBrand] = useState(defaultBrand);

  // Without a selection a press does nothing and the page stays open, which the grey button hints
  // at. Only the id is kept in state, so the full brand is looked up among the rows loaded so far.
  const confirm = () => {
    if (!selectedBrand) return;
    const brand = list.rows.find(({ id }) => isSameId(id, selectedBrand));
    // One that was chosen before and stands on a later page stays as it is.
    if (brand) onChoose(brand);
    closeScreen();
  };

  return (
    <Page
      title="选择品牌"
      rightTitle="确定"
      rightTitleStyle={[styles.confirm, !selectedBrand && styles.inactive]}
      rightClick={confirm}
    >
      <PagedList
        list={list}
        onEndReachedThreshold={0.2}
        renderItem={({ id, name }) => (
          <TickedRow text={name} isChosen={isSameId(id, selectedBrand)} onPress={() => setSelectedBrand(id)} />
        )}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  confirm: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.THEME },
  inactive: { color: TEXT_COLOR.T_999 },
});
