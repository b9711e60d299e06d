/*
 * Shows a store as a record card with three facts, leaving state, paleness, height and press to
 * the caller.
 */
import Store from 'lucide-react-native/icons/store';
import type { ComponentProps } from 'react';
import type { StoreRow } from '@/services/expansionService';
import { RecordCard } from '../parts/RecordCard';

/** In design units, without buttons. */
export const STORE_CARD = 280;

interface Props
  extends Pick<ComponentProps<typeof RecordCard>, 'state' | 'isPale' | 'height' | 'onPress' | 'children'> {
  store: StoreRow;
}

/**
 * Missing parts of the address are dropped before joining: a city and a street without a country
 * still give one unbroken text.
 */
export const StoreCard = ({ store, ...card }: Props) => (
  <RecordCard
    {...card}
    icon={Store}
    name={store.name}
    facts={[
      ['公司名称：', store.companyName ?? ''],
      ['法人代表：', store.legalPerson || '-'],
      ['门店地址：', [store.cityName, store.countryName, store.address].filter(Boolean).join('')],
    ]}
  />
);
