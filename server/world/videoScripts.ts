import { fail } from '../area';
import type { User } from './people';
import { seeded } from './random';
import { recordsOf } from './recordsOf';
import { type ScriptText, scriptTexts } from './scriptTexts';

interface VideoScript extends ScriptText {
  id: string;
  typeId: string;
  views: number;
}

/** Ready-made scripts for short videos. */
class VideoScripts {
  readonly types = Object.keys(scriptTexts).map((name, index) => ({ id: String(index + 1), name }));
  private readonly all: VideoScript[];
  private readonly seenToday = new Set<string>();

  constructor() {
    const byType = Object.values(scriptTexts).map((texts, type) =>
      texts.map((text, index) => ({ ...text, id: `script-${type + 1}-${index + 1}`, typeId: String(type + 1) })),
    );
    // The newest come from all types in turn.
    const most = Math.max(...byType.map(({ length }) => length));
    this.all = Array.from({ length: most }, (_, index) => byType.flatMap((scripts) => scripts[index] ?? []))
      .flat()
      .map((script, index) => ({ ...script, views: seeded(index + 70).int(80, index % 9 ? 6000 : 26_000) }));
  }

  /** The newest first; of all types without one. */
  of = (typeId: string) => this.all.filter((script) => !typeId || script.typeId === typeId);

  find = (id: unknown) => this.all.find((script) => script.id === id) ?? fail('脚本不存在');

  /** Somebody counts once a day, however often he comes back to it. */
  view(script: VideoScript, user: User) {
    const view = [new Date().toDateString(), user.id, script.id].join();
    if (!this.seenToday.has(view)) script.views += 1;
    this.seenToday.add(view);
  }
}

export const videoScripts = recordsOf(() => new VideoScripts());
