import { addColumns, createTable } from '@/lib/database/migrations';

import { TableName } from '../tables';

const STAMPS = ['created_at', 'updated_at'];

/** The names of the columns stand in one text, in their order at that time. The time stamps come by themselves. */
export const create = (name: string, columns: string) =>
  createTable(name, [...columns.split(' '), ...STAMPS]);

export const add = (name: string, columns: string) => addColumns(name, columns.split(' '));

export const empty = (name: string) => `delete from ${name}`;

/** Logs that wait to be sent exist on this phone only, so they stay. */
export const emptySentLogs = `delete from ${TableName.LOGS} where is_pending_for_sync is not 1`;
