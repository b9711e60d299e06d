/*
 * Shows an album in a gallery and its position in the title; the index is held here so that both
 * move together.
 */
import { useState } from 'react';
import { Page } from '@/component/shared/page/Page';
import { AlbumGallery } from '@/component/shared/photos/AlbumGallery';
import { type AlbumGroup, allPictures } from '@/component/shared/photos/albumGroups';
import type { ScreenProps } from '@/core/routes';

/** An album in full; its groups lead to their pictures. */
export default function AlbumDemo({ params: { groups = [] } }: ScreenProps<{ groups?: AlbumGroup[] }>) {
  // Counts from zero, so the first of six pictures reads 1/6.
  const [index, setIndex] = useState(0);
  return (
    <Page title={`${index + 1}/${allPictures(groups).length}`}>
      <AlbumGallery groups={groups} index={index} onChange={setIndex} />
    </Page>
  );
}
