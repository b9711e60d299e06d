export type Answers = Record<string, unknown>;

const ASKED_BY_THE_LANGUAGE = new Set(['then', 'toJSON', '$$typeof', 'prototype', 'constructor']);

/** A native module does much that nobody here looks at: whatever is not answered does nothing. */
export const withTheRest = (answers: Answers): Answers =>
  new Proxy(answers, {
    get(known, name) {
      if (name in known || typeof name !== 'string' || ASKED_BY_THE_LANGUAGE.has(name)) return Reflect.get(known, name);
      known[name] = name.endsWith('Async') ? async () => undefined : () => undefined;
      return known[name];
    },
  });
