/*
 * Stands in for the native classes of the SQLite library, on top of the `openDatabase` it is
 * given. `prepareAsync` puts a `run` function into the statement, `runAsync` calls it and keeps
 * the result, and the other getters read from that result.
 */
import type { Database, Outside } from '../outside';

interface Found {
  columns: string[];
  rows: unknown[][];
  changes: number;
  lastInsertRowId: number;
}

/** The library prepares a statement, runs it and then asks for its rows. */
export function databaseClasses({ openDatabase }: Outside) {
  class NativeDatabase {
    private inner: Database;
    constructor(path: string) {
      this.inner = openDatabase(path);
    }
    async initAsync() {}
    async closeAsync() {}
    async execAsync(source: string) {
      this.inner.exec(source);
    }
    async prepareAsync(statement: NativeStatement, source: string) {
      statement.run = (values) => JSON.parse(this.inner.run(source, JSON.stringify(values)));
    }
  }

  class NativeStatement {
    run: (values: unknown) => Found = () => {
      throw new Error('The statement was not prepared.');
    };
    private found?: Found;
    async runAsync(_database: NativeDatabase, values: object, _bytes: object, isList: boolean) {
      // A list may arrive as an object with indexes for keys: {0: 'a', 1: 'b'} becomes ['a', 'b'].
      this.found = this.run(isList ? Object.values(values) : values);
      const { changes, lastInsertRowId, rows } = this.found;
      // The first row is taken out of the result, so of three rows `getAllAsync` gives the other
      // two.
      return { changes, lastInsertRowId, firstRowValues: rows.shift() ?? [] };
    }
    async getAllAsync() {
      return this.found?.rows.splice(0) ?? [];
    }
    async getColumnNamesAsync() {
      return this.found?.columns ?? [];
    }
    async resetAsync() {}
    async finalizeAsync() {}
  }
  return { NativeDatabase, NativeStatement };
}
