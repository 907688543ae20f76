import type { Observable } from 'rxjs';

import type { Statement } from '@/platform/sqlite';

import { conditionFrom, type Match, oneOf } from './match';
import { columnOf, type Row, type Table } from './table';

export interface Reader {
  read<R>(...statement: Statement): Promise<R[]>;
  rows<T extends Table>(table: T, ...statement: Statement): Promise<Row<T>[]>;
  observe<T extends Table>(tables: readonly Table[], read: () => Promise<Row<T>[]>): Observable<Row<T>[]>;
}

/** A selection of rows of one table. Each method gives a new query, so a query can be kept and extended. */
export class Query<T extends Table> {
  constructor(
    private readonly reader: Reader,
    private readonly table: T,
    private readonly parts = { matches: [] as (readonly object[])[], order: [] as string[], limit: '' },
  ) {}

  /** Rows that match in every property. */
  where(match: Match<Row<T>>): Query<T> {
    return this.whereAny(match);
  }

  /** Rows that match at least one of these. */
  whereAny(...matches: Match<Row<T>>[]): Query<T> {
    return this.with({ matches: [...this.parts.matches, matches] });
  }

  withIds(ids: readonly string[]): Query<T> {
    return this.with({ matches: [...this.parts.matches, [{ id: oneOf(ids) }]] });
  }

  sortBy(property: keyof Row<T> & string, direction: 'asc' | 'desc' = 'asc'): Query<T> {
    return this.with({ order: [...this.parts.order, `${columnOf(this.table, property)} ${direction}`] });
  }

  take(count: number, skip = 0): Query<T> {
    return this.with({ limit: ` limit ${count} offset ${skip}` });
  }

  async fetch(): Promise<Row<T>[]> {
    return this.reader.rows(this.table, ...this.select(this.table.selection));
  }

  async count(): Promise<number> {
    const [sql, ...values] = this.select('1');
    const [result] = await this.reader.read<{ n: number }>(`select count(*) n from (${sql})`, ...values);
    return result?.n ?? 0;
  }

  /** The rows at once, and again whenever one joins, leaves, moves or changes. */
  observe(): Observable<Row<T>[]> {
    return this.reader.observe([this.table], () => this.fetch());
  }

  private with(parts: Partial<typeof this.parts>): Query<T> {
    return new Query(this.reader, this.table, { ...this.parts, ...parts });
  }

  private select(columns: string): Statement {
    const { matches, order, limit } = this.parts;
    const { sql, values } = conditionFrom(this.table, matches);
    const sorting = order.length ? ` order by ${order.join()}` : '';
    return [`select ${columns} from "${this.table.name}" where ${sql}${sorting}${limit}`, ...values];
  }
}
