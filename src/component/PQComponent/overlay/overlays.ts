import type { ReactNode } from 'react';
import { isSameId } from '@/core/utils/isSameId';

interface OverlayOptions {
  /** Lies over what opens after it, too. */
  staysAbove?: boolean;
}

interface Overlay extends Required<OverlayOptions> {
  id: number;
  node: ReactNode;
}

export interface OverlayHandle {
  update(node: ReactNode): void;
  destroy(): void;
}

let overlays: readonly Overlay[] = [];
let lastId = 0;
const listeners = new Set<() => void>();

function change(next: readonly Overlay[]) {
  overlays = next;
  for (const listener of listeners) listener();
}

/** What is drawn above every screen. The newest overlay lies on top, unless another one stays above. */
export const overlayStore = {
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
  read: () => overlays,
};

export function showOverlay(node: ReactNode, { staysAbove = false }: OverlayOptions = {}): OverlayHandle {
  lastId += 1;
  const id = lastId;
  const all = [...overlays, { id, node, staysAbove }];
  change(all.sort((one, other) => Number(one.staysAbove) - Number(other.staysAbove)));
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
