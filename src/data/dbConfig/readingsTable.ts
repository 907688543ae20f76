import { table } from '@/lib/database/table';

/** All readings of a sensor or of the phone's health store are kept in one form, under their time as id. */
export const readingsTable = (name: string) =>
  table(name, { client_time: 'number', timestamp: 'number', kind: 'string?', value: 'number' }, [
    ['timestamp'],
  ]);
