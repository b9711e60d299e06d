/*
 * Offers the valid brands in pages of 20 and passes the one chosen to the callback that came with
 * the route.
 */
import { SelectBrandPage } from '@/component/shared/companies/SelectBrandPage';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import type { ScreenProps } from '@/core/routes';
import { baseApi } from '@/services/baseService';

interface Params {
  /** Its id. */
  selectedBrand?: string;
  /**
   * A function in the route's params; the sales chart passes its state setter, so choosing a brand
   * here changes the chart directly.
   */
  goBack: (brand: { id: string; name: string }) => void;
}

/** Whose houses the sales-control chart shows. */
export default function SalesControlChartSelectBrand({ params: { selectedBrand, goBack } }: ScreenProps<Params>) {
  const list = usePagedList(
    (page) => baseApi.getBrandListPage(undefined, { isValid: true, page, size: 20, name: '' }),
    [],
  );
  return <SelectBrandPage list={list} defaultBrand={selectedBrand} onChoose={goBack} />;
}
