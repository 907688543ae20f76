interface Values {
  number: number;
  string: string;
  boolean: boolean;
  'number?': number | null;
  'string?': string | null;
  'boolean?': boolean | null;
}
export type Columns = Record<string, keyof Values>;

const STAMPS = { created_at: 'number', updated_at: 'number' } as const;

export interface Table<C extends Columns = Columns> {
  readonly name: string;
  readonly columns: C & typeof STAMPS;
  /** Each index as the list of its columns. */
  readonly indexes: readonly (readonly string[])[];
  /** From property to column: "createdAt" to "created_at". */
  readonly properties: ReadonlyMap<string, string>;
}

type CamelCase<S extends string> = S extends `${infer Head}_${infer Tail}`
  ? `${Head}${Capitalize<CamelCase<Tail>>}`
  : S;

/** A row as the app reads it: a copy, so only a write changes what is stored. */
export type Row<T extends Table> = { readonly id: string } & {
  readonly [C in keyof T['columns'] & string as CamelCase<C>]: Values[T['columns'][C]];
};

/** Every table also gets a text "id" and the two time stamps. */
export function table<const C extends Columns>(
  name: string,
  ownColumns: C,
  indexes: readonly (readonly (keyof (C & typeof STAMPS) & string)[])[] = [],
): Table<C> {
  const columns = { ...ownColumns, ...STAMPS };
  const camelCase = (column: string) => column.replace(/_(.)/g, (_, letter: string) => letter.toUpperCase());
  const properties = new Map(['id', ...Object.keys(columns)].map((column) => [camelCase(column), column]));
  return { name, columns, indexes, properties };
}

/** The quoted column of a property. Only names that the table knows become part of an SQL text. */
export function columnOf(table: Table, property: string): string {
  const column = table.properties.get(property);
  if (!column) throw new Error(`${table.name} has no ${property}`);
  return `"${column}"`;
}

export function rowFrom<T extends Table>(table: T, stored: Record<string, unknown>): Row<T> {
  const row: Record<string, unknown> = {};
  for (const [property, column] of table.properties) {
    const value = stored[column] ?? null;
    const isBoolean = value !== null && table.columns[column]?.startsWith('boolean');
    row[property] = isBoolean ? value !== 0 : value;
  }
  return row as Row<T>;
}
