/*
 * Keeps an SQL database in memory and makes it last through two IndexedDB stores, the whole file
 * and a journal of write lists. Opening and every write first catch up on what those stores hold
 * beyond memory; a write then runs in memory, is journalled, and is committed only once the
 * journal's transaction has ended. Reads and writes take turns, so no read sees a half-done write.
 * Reads use memory alone, as of the last catch-up.
 */
import type { Database as SqlDatabase } from 'sql.js';
import { taskQueue } from '@/core/taskQueue';
import type { Database, Statement } from './database';

/** So many writes are repeated at most when the database is opened. */
const LONGEST_JOURNAL = 2000;

const answer = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

const end = (transaction: IDBTransaction) =>
  new Promise<void>((resolve, reject) => {
    transaction.oncomplete = () => resolve();
    transaction.onabort = () => reject(transaction.error ?? new Error('the transaction was given up'));
  });

function openStores(name: string) {
  const opening = indexedDB.open(name, 1);
  opening.onupgradeneeded = () => {
    opening.result.createObjectStore('file');
    opening.result.createObjectStore('journal', { autoIncrement: true });
  };
  return answer(opening);
}

function runAll(database: SqlDatabase, statements: Statement[]) {
  for (const { sql, values } of statements) database.run(sql, values);
}

/**
 * The browser's SQL database lives in memory. What outlives the page is its file, saved now and then, and a journal of
 * the writes since. Another tab may write too, so whatever it has added is repeated here first.
 */
export async function openDatabase(name: string): Promise<Database> {
  const [{ default: initSqlJs }, stores] = await Promise.all([
    import('sql.js/dist/sql-wasm-inline.js'),
    openStores(name),
  ]);
  const { Database: Sql } = await initSqlJs();
  const inTurn = taskQueue();
  let memory = new Sql();
  /** The journal's last entry that is in memory, and the last one that is in the file. */
  let reached = 0;
  let saved = 0;

  async function catchUp(transaction: IDBTransaction) {
    const file = transaction.objectStore('file');
    const journal = transaction.objectStore('journal');
    const missed = IDBKeyRange.lowerBound(reached, true);
    const [inFile = 0, keys] = await Promise.all([
      answer<number | undefined>(file.get('reached')),
      answer(journal.getAllKeys(missed)),
    ]);
    saved = inFile;
    // A newer file has been saved elsewhere and the entries it covers removed. With `reached` 40
    // and a file at 100, the file is loaded and only entries from 101 on are left to repeat.
    if (saved > reached) {
      const bytes = await answer<Uint8Array>(file.get('bytes'));
      memory.close();
      memory = new Sql(bytes);
      reached = saved;
    }
    if (!keys.length) return;
    for (const statements of await answer<Statement[][]>(journal.getAll(missed))) runAll(memory, statements);
    reached = Number(keys.at(-1));
  }

  async function save() {
    const transaction = stores.transaction(['file', 'journal'], 'readwrite');
    const ended = end(transaction);
    const file = transaction.objectStore('file');
    file.put(memory.export(), 'bytes');
    file.put(reached, 'reached');
    // Shares the file's transaction, so both change together. Entries past `reached` stay, because
    // this file lacks them.
    transaction.objectStore('journal').delete(IDBKeyRange.upperBound(reached));
    await ended;
    saved = reached;
  }

  async function write(statements: Statement[]) {
    // Being "readwrite", it keeps other tabs' writes out from the catch-up to the new entry. Only
    // its own requests may be awaited before that entry is added, or the browser would end it
    // early.
    const transaction = stores.transaction(['file', 'journal'], 'readwrite');
    const ended = end(transaction);
    await catchUp(transaction);
    memory.run('BEGIN');
    try {
      runAll(memory, statements);
      const key = answer(transaction.objectStore('journal').add(statements));
      // Memory commits after the journal has: if storing fails, the rollback below leaves both
      // without the write.
      await ended;
      reached = Number(await key);
    } catch (error) {
      memory.run('ROLLBACK');
      // A failing SQL statement leaves this transaction without an error of its own, so it is
      // given up here and the catch-up's locks are released.
      if (!transaction.error) transaction.abort();
      await ended.catch(() => undefined);
      throw error;
    }
    memory.run('COMMIT');
    // With `saved` at 500, the write that reaches 2501 triggers a save. If that fails, the write
    // still stands, as the journal keeps its entries.
    if (reached - saved > LONGEST_JOURNAL) await save().catch(() => undefined);
  }

  await inTurn(() => catchUp(stores.transaction(['file', 'journal'], 'readonly')));

  return {
    read: <Row>({ sql, values = [] }: Statement) =>
      inTurn(() => {
        const query = memory.prepare(sql, values);
        const rows: Row[] = [];
        while (query.step()) rows.push(query.getAsObject() as Row);
        query.free();
        return rows;
      }),
    write: (statements) => inTurn(() => write(statements)),
    close: () =>
      inTurn(() => {
        memory.close();
        stores.close();
      }),
  };
}
