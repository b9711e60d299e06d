/*
 * Runs SQLite through sql.js behind a small interface on which values and results travel as JSON
 * text. The library is loaded once, and the returned function then opens databases without
 * waiting.
 */
import initialise from 'sql.js';
import type { Outside } from './outside';

/** Databases that last as long as the phone. */
export async function createDatabases(): Promise<Outside['openDatabase']> {
  const { Database } = await initialise();
  const opened = new Map<string, InstanceType<typeof Database>>();
  return (name) => {
    // Opening a name a second time gives the same database, with its tables and rows.
    const database = opened.get(name) ?? new Database();
    opened.set(name, database);
    return {
      exec: (source) => void database.exec(source),
      run(source, values) {
        const statement = database.prepare(source);
        statement.bind(JSON.parse(values));
        const rows = [];
        while (statement.step()) rows.push(statement.get());
        // Column names have to be read before the statement is freed.
        const columns = statement.getColumnNames();
        statement.free();
        const changes = database.getRowsModified();
        const lastInsertRowId = database.exec('select last_insert_rowid()')[0].values[0][0];
        return JSON.stringify({ columns, rows, changes, lastInsertRowId });
      },
    };
  };
}
