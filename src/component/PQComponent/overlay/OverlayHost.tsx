import { Fragment, useSyncExternalStore } from 'react';
import { overlayStore } from './overlays';

/** Draws the overlays; stands once, above the navigator. */
export function OverlayHost() {
  const overlays = useSyncExternalStore(overlayStore.subscribe, overlayStore.read, overlayStore.read);
  return overlays.map(({ id, node }) => <Fragment key={id}>{node}</Fragment>);
}
