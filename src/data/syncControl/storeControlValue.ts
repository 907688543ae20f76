import { database } from '@/data/dbConfig/database';
import { SyncControlSchema } from '@/data/dbConfig/SyncControlSchema';
import { insert, type Operation, update } from '@/lib/database/operations';

/** The operation that stores a value under its key. Ask for it in the write block that applies it. */
export async function storeControlValue(key: string, content: unknown): Promise<Operation> {
  const [row] = await database.query(SyncControlSchema).where({ key }).fetch();
  const value = JSON.stringify(content);
  return row ? update(SyncControlSchema, row, { value }) : insert(SyncControlSchema, { key, value });
}
