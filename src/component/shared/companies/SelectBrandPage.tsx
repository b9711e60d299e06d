import Check from 'lucide-react-native/icons/check';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Cell } from '@/component/PQComponent';
import { PagedList } from '@/component/shared/lists/PagedList';
import type { PagedListSource } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { useScreen } from '@/core/hooks/useScreen';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props<Brand> {
  list: PagedListSource<Brand>;
  defaultBrand?: string;
  onChoose: (brand: Brand) => void;
}

/** One brand of a list; every screen that asks for a brand is one call of it. */
export function SelectBrandPage<Brand extends { id: string; name: string }>(props: Props<Brand>) {
  const { list, defaultBrand = '', onChoose } = props;
  const { closeScreen } = useScreen();
  const [selectedBrand, setSelectedBrand] = useState(defaultBrand);

  const confirm = () => {
    if (!selectedBrand) return;
    const brand = list.rows.find(({ id }) => id === selectedBrand);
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
          <Cell
            content={name}
            icon={id === selectedBrand ? Mark : undefined}
            iconStyle={styles.mark}
            onPress={() => setSelectedBrand(id)}
            style={styles.row}
          />
        )}
      />
    </Page>
  );
}

const Mark = ({ size }: { size?: number }) => <Check size={size} color={TEXT_COLOR.THEME} strokeWidth={1.75} />;

const styles = StyleSheet.create({
  confirm: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.THEME },
  inactive: { color: TEXT_COLOR.T_999 },
  row: {
    height: scaleSize(96),
    marginVertical: 0,
    paddingHorizontal: scaleSize(32),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: '#FFFFFF',
  },
  mark: { width: scaleSize(40), height: scaleSize(40) },
});
