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
  /** What a row needs, for the "select" of an SQL text. */
  readonly selection: string;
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
  const selection = Array.from(properties, ([property, column]) => `"${name}"."${column}" "${property}"`);
  return { name, columns, indexes, properties, selection: selection.join() };
}

/** The quoted column of a property. Only names that the table knows become part of an SQL text. */
export function columnOf(table: Table, property: string): string {
  const column = table.properties.get(property);
  if (!column) throw new Error(`${table.name} has no ${property}`);
  return `"${column}"`;
}

/** SQLite knows no booleans. The other values of a selected row are as the app reads them. */
export function readBooleans(table: Table, rows: readonly Record<string, unknown>[]): void {
  for (const [property, column] of table.properties) {
    if (!table.columns[column]?.startsWith('boolean')) continue;
    for (const row of rows) if (row[property] !== null) row[property] = row[property] !== 0;
  }
}
