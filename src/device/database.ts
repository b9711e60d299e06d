import { taskQueue } from '@/core/taskQueue';

export type SqlValue = string | number | null;

export interface Statement {
  sql: string;
  values?: SqlValue[];
}

/** An SQL database on this device. Values are always bound, never written into a statement. */
export interface Database {
  read<Row>(statement: Statement): Promise<Row[]>;
  /** All of the statements or none. */
  write(statements: Statement[]): Promise<void>;
  close(): Promise<void>;
}

export async function openDatabase(name: string): Promise<Database> {
  const { openDatabaseAsync } = await import('expo-sqlite');
  const database = await openDatabaseAsync(`${name}.db`);
  // What runs meanwhile would become part of the transaction.
  const inTurn = taskQueue();

  return {
    read: <Row>({ sql, values = [] }: Statement) => inTurn(() => database.getAllAsync<Row>(sql, values)),
    write: (statements) =>
      inTurn(() =>
        database.withTransactionAsync(async () => {
          for (const { sql, values = [] } of statements) await database.runAsync(sql, values);
        }),
      ),
    close: () => inTurn(() => database.closeAsync()),
  };
}
