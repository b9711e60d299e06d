/*
 * Gives unit tests a `Database` that sql.js holds in memory, with a new, empty one for each
 * `openDatabase` call.
 */
import initSqlJs from 'sql.js';
import type { Database, Statement } from '@/device/database';

/** The device's SQL database for unit tests: `jest.mock('@/device/database', () => require('@/testing/memoryDatabase'))`. */
export async function openDatabase(): Promise<Database> {
  const memory = new (await initSqlJs()).Database();
  const run = ({ sql, values = [] }: Statement) => memory.run(sql, values);
  return {
    async read<Row>({ sql, values = [] }: Statement) {
      const query = memory.prepare(sql, values);
      const rows: Row[] = [];
      while (query.step()) rows.push(query.getAsObject() as Row);
      query.free();
      return rows;
    },
    async write(statements) {
      // Runs in order and without a transaction of its own: if the third statement throws, the
      // first two stay written.
      for (const statement of statements) run(statement);
    },
    async close() {
      memory.close();
    },
  };
}
