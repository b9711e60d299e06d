/*
 * Holds back a list until it is shown for the first time and keeps it from then on, so returning
 * to it finds its rows again. Once there, it loads page by page and starts over when it gets a new
 * query object.
 */
import { useState } from 'react';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { useEvent } from '@/core/events';
import { dataDiskApi } from '@/services/dataDiskService';
import { CARD_HEIGHT, DiskHouseCard } from './DiskHouseCard';
import { type DiskDataType, type DiskHouseType, type DiskQuery, diskRequest } from './diskFilters';

interface Props {
  pool: DiskDataType;
  type: DiskHouseType;
  query: DiskQuery;
  isShown: boolean;
}

/** One of the four lists; it loads when it is first shown. */
export function DiskHouseList(props: Props) {
  const [wasShown, setWasShown] = useState(props.isShown);
  // Set while rendering, so the list appears without an empty frame; the check on wasShown keeps
  // this from repeating endlessly.
  if (props.isShown && !wasShown) setWasShown(true);
  return wasShown ? <LoadedList {...props} /> : null;
}

function LoadedList({ pool, type, query, isShown }: Props) {
  const list = usePagedList(
    (page) => dataDiskApi.getPreOwnedHouseList(diskRequest(pool, query, page), type === 'pre' ? 0 : 1),
    [query],
  );
  useEvent('DiskDataList', () => {
    // Only the list on show renews itself.
    if (isShown) list.renew();
  });

  return (
    <PagedList
      list={list}
      skeleton="list"
      keyExtractor={({ houseId }) => houseId}
      rowHeight={() => CARD_HEIGHT}
      onEndReachedThreshold={0.1}
      renderItem={(item) => <DiskHouseCard item={item} type={type} />}
    />
  );
}
