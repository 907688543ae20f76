// Runs in the pretended phone's engine before the app. Takes away what Node's engine knows of the language and Hermes,
// the engine of a phone, does not.
{
  const take = (from, ...names) => names.forEach((name) => delete from[name]);
  const TypedArray = Object.getPrototypeOf(Int8Array);
  take(globalThis, 'Atomics', 'FinalizationRegistry', 'Iterator', 'SharedArrayBuffer', 'WebAssembly');
  take(Array, 'fromAsync');
  take(Array.prototype, 'toSorted');
  take(ArrayBuffer.prototype, 'resize');
  take(Intl, 'DisplayNames', 'DurationFormat', 'ListFormat', 'Locale', 'PluralRules', 'RelativeTimeFormat');
  take(Intl, 'Segmenter', 'supportedValuesOf');
  take(Intl.DateTimeFormat.prototype, 'formatRange', 'formatRangeToParts');
  take(Intl.NumberFormat.prototype, 'formatRange', 'formatRangeToParts');
  take(Map, 'groupBy');
  take(Object, 'groupBy');
  take(Promise, 'try', 'withResolvers');
  take(TypedArray.prototype, 'toReversed', 'toSorted', 'with');

  // Symbol.species itself cannot be deleted, so another function takes the place of Symbol.
  for (const type of [Array, ArrayBuffer, Map, Promise, RegExp, Set, TypedArray]) take(type, Symbol.species);
  const createSymbol = Symbol;
  const { species: _, ...symbols } = Object.getOwnPropertyDescriptors(Symbol);
  globalThis.Symbol = Object.defineProperties((text) => createSymbol(text), symbols);

  /** Lets `read` see the values first, with which the app makes objects of a type. */
  const readFirst = (name, read, call) => {
    const type = globalThis[name];
    const construct = (_type, values, target) => Reflect.construct(type, read(values), target);
    globalThis[name] = new Proxy(type, { apply: call, construct });
    type.prototype.constructor = globalThis[name];
  };
  const readFlags = (values) => {
    if (/v/.test(values[1])) throw new SyntaxError('Invalid regular expression: Invalid flags');
    return values;
  };
  readFirst('RegExp', readFlags, (type, _this, values) => type(...readFlags(values)));

  // Of dates Hermes reads ISO texts and what a date writes itself, such as "Mon, 05 Jan 2026 09:30:00 GMT".
  const READABLE =
    /^([+-]?\d+(-\d+){0,2}([T ]\d+:\d+(:\d+(\.\d+)?)?(Z|[+-]\d\d:?\d\d)?)?|(Mon|Tue|Wed|Thu|Fri|Sat|Sun).*)$/;
  const { parse } = Date;
  Date.parse = (text) => (READABLE.test(text) ? parse(text) : Number.NaN);
  const isText = ([value, ...others]) => typeof value === 'string' && !others.length;
  readFirst(
    'Date',
    (values) => (isText(values) ? [Date.parse(values[0])] : values),
    (type) => type(),
  );
}
