/*
 * Offers the valid brands of one city in a paged list and hands the chosen one to the caller's
 * callback.
 */
import { SelectBrandPage } from '@/component/shared/companies/SelectBrandPage';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import type { ScreenProps } from '@/core/routes';
import { type RegisterBrand, registerApi } from '@/services/registerService';

interface Params {
  /** The short code of the city whose brands are offered. */
  region: string;
  defaultBrand?: string;
  goBack: (brand: RegisterBrand) => void;
}

export default function RegisterSelectBrand({ params: { region, defaultBrand, goBack } }: ScreenProps<Params>) {
  // Pages hold 20 brands. The region is a dependency, since the list belongs to that city.
  const list = usePagedList((page) => registerApi.getBrandList(region, { isValid: true, page, size: 20 }), [region]);
  return <SelectBrandPage list={list} defaultBrand={defaultBrand} onChoose={goBack} />;
}
