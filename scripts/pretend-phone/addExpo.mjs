/*
 * Sets up the `expo` global that Expo's packages read, so that their code runs without a phone.
 * The base classes are evaluated inside the engine, and the database, request and file modules out
 * here extend them. A module is made when the app first asks for it: it answers from the fixed
 * entries where there is one, and from `anything()` for the rest. Only saved secrets and databases
 * hold state, and both live in memory.
 */
import sqlite from 'node-sqlite3-wasm';

import { anything } from './createEngine.mjs';

/**
 * Since any other name yields a module, the app finds only these absent.
 */
const MISSING = ['EXDevLauncher', 'ExpoGo', 'ExpoUpdates', 'NativeModulesProxy'];

/** The classes under all of Expo's modules. */
const CLASSES = `
  class EventEmitter {
    addListener() { return { remove() {} }; }
    emit() {}
    listenerCount() { return 0; }
    removeAllListeners() {}
  }
  class SharedObject extends EventEmitter { release() {} }
  class SharedRef extends SharedObject {}
  class NativeModule extends EventEmitter {}
  ({ EventEmitter, SharedObject, SharedRef, NativeModule });
`;

/**
 * A connection without a path is a database in memory, so each `NativeDatabase` starts empty and
 * shares nothing with another.
 */
function createDatabaseModule(SharedObject) {
  class NativeDatabase extends SharedObject {
    connection = new sqlite.Database();
    async initAsync() {}
    async execAsync(sql) {
      this.connection.exec(sql);
    }
    /**
     * Nothing is compiled yet. The statement only remembers its connection and text, so an error
     * in the SQL shows up in `runAsync`, which prepares it anew at each run.
     */
    async prepareAsync(statement, sql) {
      Object.assign(statement, { connection: this.connection, sql });
    }
  }
  class NativeStatement extends SharedObject {
    async runAsync(_database, values) {
      const statement = this.connection.prepare(this.sql);
      // The first word decides: `SELECT` goes through `all()` and reports 0 changes, `INSERT` goes
      // through `run()` and gives no rows.
      const isRead = /^\s*(select|pragma|with)/i.test(this.sql);
      try {
        const rows = isRead ? statement.all(Object.values(values)) : [];
        const { changes = 0, lastInsertRowId = 0 } = isRead ? {} : statement.run(Object.values(values));
        // The names are the keys of the first row, so a result without rows has no column names
        // either.
        this.columns = Object.keys(rows[0] ?? {});
        // The first row goes back with the run itself, and the others wait for `getAllAsync`. Rows
        // with the ids 1 and 2 give `[1]` here and `[[2]]` there; no rows give two empty lists.
        const [firstRowValues = [], ...others] = rows.map(Object.values);
        this.others = others;
        return { changes, firstRowValues, lastInsertRowId: Number(lastInsertRowId) };
      } finally {
        // The rows are copied out by now, so the statement can go at once, also after a failed
        // run. That leaves `finalizeAsync` nothing to do.
        statement.finalize();
      }
    }
    getAllAsync = async () => this.others;
    getColumnNamesAsync = async () => this.columns;
    async resetAsync() {}
    async finalizeAsync() {}
  }
  const ensureDatabasePathExistsAsync = async () => {};
  return {
    NativeDatabase,
    NativeStatement,
    defaultDatabaseDirectory: '/data',
    ensureDatabasePathExistsAsync,
  };
}

/** Requests go to the server instead of the address that the app was built with. */
function createFetchModule(SharedObject, address, server) {
  // Everything here reads `answer`, which exists only once `start` of the request has finished.
  // The body can be read a single time, as with any fetch.
  class NativeResponse extends SharedObject {
    get _rawHeaders() {
      return [...this.answer.headers];
    }
    get status() {
      return this.answer.status;
    }
    get statusText() {
      return this.answer.statusText;
    }
    get url() {
      return this.answer.url;
    }
    arrayBuffer = () => this.answer.arrayBuffer();
    text = () => this.answer.text();
    /**
     * The whole body arrives as one piece, after the last byte has come.
     */
    startStreaming = async () => new Uint8Array(await this.answer.arrayBuffer());
    cancelStreaming() {}
  }
  class NativeRequest extends SharedObject {
    constructor(response) {
      super();
      this.response = response;
    }
    async start(url, { headers, method }, body) {
      // Without a body this must stay undefined, because fetch refuses a GET that carries one.
      const request = { headers, method, body: body ? Buffer.from(body) : undefined };
      this.response.answer = await fetch(url.replace(address, server), request);
    }
    cancel() {}
  }
  return { NativeRequest, NativeResponse };
}

function createFileModule(SharedObject) {
  // Every path counts as absent: folders list nothing and writes are dropped without an error.
  class NoFile extends SharedObject {
    constructor(uri) {
      super();
      // Takes a plain string as well as an object that has a `uri`.
      this.uri = String(uri?.uri ?? uri);
    }
    exists = false;
    listAsRecords = () => [];
    create() {}
    validatePath() {}
    write() {}
  }
  return {
    FileSystemDirectory: class extends NoFile {},
    FileSystemFile: class extends NoFile {},
    cacheDirectory: 'file:///cache/',
    documentDirectory: 'file:///documents/',
  };
}

function createModules({ SharedObject }, { appConfig, address, server }) {
  // Made anew for each call, so that one engine doesn't see what another has saved.
  const secrets = new Map();
  const none = { addListener: () => ({ remove() {} }) };
  return {
    ExpoApplication: { nativeApplicationVersion: '1.0.0', nativeBuildVersion: '1' },
    ExpoDevice: { isDevice: true, modelName: 'Pretended phone', osVersion: '15' },
    ExpoFetchModule: createFetchModule(SharedObject, address, server),
    ExpoFontLoader: { getLoadedFonts: () => [], loadAsync: async () => {} },
    ExpoLinking: { ...none, getLinkingURL: () => null },
    ExpoLocalization: {
      ...none,
      getCalendars: () => [{ timeZone: 'America/New_York', uses24hourClock: false }],
      getLocales: () => [{ languageTag: 'en-US', languageCode: 'en', regionCode: 'US' }],
    },
    ExpoNotificationPermissionsModule: {
      getPermissionsAsync: async () => ({ canAskAgain: true, granted: false }),
    },
    ExpoNotificationScheduler: { getAllScheduledNotificationsAsync: async () => [] },
    ExpoNotificationsEmitter: { ...none, getLastNotificationResponse: () => null },
    ExpoSQLite: createDatabaseModule(SharedObject),
    ExpoSecureStore: {
      getValueWithKeyAsync: async (key) => secrets.get(key) ?? null,
      // The value comes before the key here, the other way round than in the map.
      setValueWithKeyAsync: async (value, key) => void secrets.set(key, value),
    },
    ExponentConstants: { executionEnvironment: 'bare', manifest: JSON.stringify(appConfig) },
    FileSystem: createFileModule(SharedObject),
  };
}

/** What Expo's packages ask of the phone. The app's requests for `address` go to `server`. */
export function addExpo(engine, world) {
  const classes = engine.run(CLASSES);
  const known = createModules(classes, world);
  const modules = {};
  const createModule = (name) => {
    const rest = anything();
    const read = (module, key) => {
      // This also finds inherited members such as `addListener`, so they win over the made-up
      // ones.
      if (key in module) return module[key];
      // Names in capitals are classes, of which the app makes objects.
      if (typeof key === 'string' && /^[A-Z]/.test(key)) return (module[key] = createClass());
      // `rest` keeps what it has handed out, so the same key gives the same function each time.
      return rest[key];
    };
    return new Proxy(Object.assign(new classes.NativeModule(), known[name]), { get: read });
  };
  const createClass = () => {
    const rest = anything();
    return class extends classes.SharedObject {
      constructor() {
        super();
        // An object returned from a constructor takes the place of `this`, so the app holds the
        // proxy.
        return new Proxy(this, { get: (object, key) => (key in object ? object[key] : rest[key]) });
      }
    };
  };
  engine.expo = {
    ...classes,
    getViewConfig: () => ({ directEventTypes: {}, validAttributes: {} }),
    modules: new Proxy(modules, {
      // Each module is kept after its first use, so that everyone who asks for a name shares one
      // object.
      get: (_, name) =>
        typeof name === 'symbol' || MISSING.includes(name)
          ? undefined
          : (modules[name] ??= createModule(name)),
    }),
  };
}
