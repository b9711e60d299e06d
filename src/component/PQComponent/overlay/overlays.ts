import type { ReactNode } from 'react';
import { isSameId } from '@/core/utils/isSameId';

/** Only the highest one is seen, also when something opens beneath it meanwhile. Messages are seen with each. */
const layers = { usual: 0, notice: 1, update: 2, message: Infinity };

interface OverlayOptions {
  layer?: keyof typeof layers;
}

interface Overlay extends Required<OverlayOptions> {
  id: number;
  node: ReactNode;
  isHidden: boolean;
}

export interface OverlayHandle {
  update(node: ReactNode): void;
  destroy(): void;
}

let overlays: readonly Overlay[] = [];
let lastId = 0;
const listeners = new Set<() => void>();

function change(next: readonly Overlay[]) {
  const highest = Math.max(...next.map(({ layer }) => (layer === 'message' ? 0 : layers[layer])));
  overlays = next
    .map((overlay) => ({ ...overlay, isHidden: layers[overlay.layer] < highest }))
    .sort((one, other) => Number(other.isHidden) - Number(one.isHidden) || one.id - other.id);
  for (const listener of listeners) listener();
}

/** What is drawn above every screen. The newest of those in sight lies on top. */
export const overlayStore = {
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
  read: () => overlays,
};

export function showOverlay(node: ReactNode, { layer = 'usual' }: OverlayOptions = {}): OverlayHandle {
  lastId += 1;
  const id = lastId;
  change([...overlays, { id, node, layer, isHidden: false }]);
  return {
    update: (next) =>
      change(overlays.map((overlay) => (isSameId(overlay.id, id) ? { ...overlay, node: next } : overlay))),
    destroy: () => change(overlays.filter((overlay) => !isSameId(overlay.id, id))),
  };
}

/** The one live overlay of a service: showing another one removes it first. */
export function overlaySlot(options?: OverlayOptions) {
  let live: OverlayHandle | undefined;
  return {
    show(node: ReactNode) {
      live?.destroy();
      live = showOverlay(node, options);
      return live;
    },
    update: (node: ReactNode) => live?.update(node),
    clear() {
      live?.destroy();
      live = undefined;
    },
    get live() {
      return live;
    },
  };
}
