/*
 * Puts the globals in place through which React Native and its packages reach the phone: the
 * native modules, the view manager and the hook by which the app registers itself. Views come
 * first, because the modules borrow `measure` from the view manager. A module without an entry
 * here is made up by `anything()` on first use and then kept. The caller gets the view tree and
 * the functions sent to the animation engine, and finds the app's registry through
 * `engine.getRegistry`.
 */
import { createAnimations } from './createAnimations.mjs';
import { anything } from './createEngine.mjs';

/**
 * Width and height are in layout units, not pixels: 412 times 2.625 is about 1082 pixels.
 */
const WINDOW = { width: 412, height: 915, scale: 2.625, fontScale: 1 };
/**
 * The top one is also the height that the status bar reports.
 */
const INSETS = { top: 32, bottom: 24, left: 0, right: 0 };

/** Of these the app asks whether they are there. */
const MISSING = [
  'EXDevLauncher',
  'ExpoGo',
  'ExpoUpdates',
  'NativeReactNativeFeatureFlagsCxx',
  'PlatformLocalStorage',
  'RNAWSCognito',
  'RNC_AsyncSQLiteDBStorage',
];

/**
 * A module whose `getConstants` gives these values, while its other members come from
 * `anything()`.
 */
const constants = (values) => Object.assign(anything(), { getConstants: () => values });
/**
 * Makes a method that calls its listener at once, before it returns.
 */
const answer = (value) => (listener) => listener(value);

/**
 * The values are kept with their types, in memory only.
 */
function createKeyValueStore() {
  const values = new Map();
  // A value is only found by the getter of its own type: after `set('a', '1')`, `getString('a')`
  // gives `'1'` and `getNumber('a')` gives undefined.
  const read = (type) => (key) => (typeof values.get(key) === type ? values.get(key) : undefined);
  return Object.assign(anything(), {
    clearAll: () => values.clear(),
    contains: (key) => values.has(key),
    getAllKeys: () => [...values.keys()],
    getBoolean: read('boolean'),
    // Has to be spelled out, since `anything()` would answer with a function, which looks like a
    // found value.
    getBuffer: () => undefined,
    getNumber: read('number'),
    getString: read('string'),
    remove: (key) => values.delete(key),
    set: (key, value) => void values.set(key, value),
  });
}

function createAsyncStorage() {
  const values = new Map();
  // Both the work and the callback wait for a later task, so a caller never gets its reply before
  // its own code has gone on. The null says that there was no error.
  const after = (run) => (keys, callback) => setTimeout(() => callback(null, run(keys)));
  return {
    // This one and the next get no keys from the app, only a callback, so an empty list fills the
    // place.
    clear: (callback) => after(() => values.clear())([], callback),
    getAllKeys: (callback) => after(() => [...values.keys()])([], callback),
    multiGet: after((keys) => keys.map((key) => [key, values.get(key) ?? null])),
    multiRemove: after((keys) => keys.forEach((key) => values.delete(key))),
    multiSet: after((pairs) => pairs.forEach(([key, value]) => values.set(key, value))),
  };
}

function createModules(engine, animations) {
  const stores = {};
  // The same id always gives the same store, so two parts of the app that open it see each other's
  // values.
  const openStore = ({ id }) => (stores[id] ??= createKeyValueStore());
  const factory = Object.assign(anything(), { createMMKV: openStore, defaultMMKVInstanceId: 'main' });
  // Gives a function that publishes the module as a global only when the app calls it.
  const install = (name, module) => () => {
    engine[name] = module;
    return true;
  };
  // Exists only after `addViews` has run on this engine.
  const { measure } = engine.nativeFabricUIManager;
  return {
    AccessibilityInfo: new Proxy({}, { get: (_, name) => (name === 'then' ? undefined : answer(false)) }),
    AppState: Object.assign(constants({ initialAppState: 'active' }), {
      getCurrentAppState: answer({ app_state: 'active' }),
    }),
    Appearance: Object.assign(anything(), { getColorScheme: () => 'dark' }),
    BlobModule: constants({ BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: 'app' }),
    DeviceInfo: constants({ Dimensions: { window: WINDOW, screen: WINDOW }, isEdgeToEdge: true }),
    DialogManagerAndroid: constants({ buttonClicked: 'buttonClicked', dismissed: 'dismissed' }),
    I18nManager: constants({ isRTL: false, localeIdentifier: 'en_US' }),
    IntentAndroid: {
      canOpenURL: async () => true,
      // Null means that no link has opened the app.
      getInitialURL: async () => null,
      openURL: async () => true,
    },
    NativeDOMCxx: Object.assign(anything(), { measure }),
    NativeIdleCallbacksCxx: {
      requestIdleCallback: engine.requestIdleCallback,
      cancelIdleCallback: clearTimeout,
    },
    NativeMicrotasksCxx: { queueMicrotask },
    NitroModules: {
      install() {
        const createHybridObject = (name) => (name === 'MMKVFactory' ? factory : anything());
        // Only the storage factory does real work; any other object can be made too, but is made
        // up.
        engine.NitroModulesProxy = { createHybridObject, hasHybridObject: () => true };
      },
    },
    PermissionsAndroid: { checkPermission: async () => false, requestPermission: async () => 'denied' },
    PlatformConstants: constants({
      Release: '15',
      Version: 35,
      reactNativeVersion: { major: 0, minor: 86, patch: 3 },
      uiMode: 'normal',
    }),
    RNCAsyncStorage: createAsyncStorage(),
    RNCNetInfo: Object.assign(anything(), {
      getCurrentState: async () => ({
        type: 'wifi',
        isConnected: true,
        isInternetReachable: true,
        details: {},
      }),
    }),
    RNCSafeAreaContext: constants({
      initialWindowMetrics: {
        insets: INSETS,
        frame: { x: 0, y: 0, width: WINDOW.width, height: WINDOW.height },
      },
    }),
    RNGetRandomValues: {
      // The length counts bytes, not characters: 16 bytes become 24 characters.
      getRandomBase64: (length) =>
        Buffer.from(crypto.getRandomValues(new Uint8Array(length))).toString('base64'),
    },
    ReanimatedModule: {
      installTurboModule: install(
        '__reanimatedModuleProxy',
        Object.assign(anything(), { getSettledUpdates: () => [] }),
      ),
    },
    SourceCode: constants({ scriptURL: 'assets://index.android.bundle' }),
    StatusBarManager: constants({ HEIGHT: INSETS.top }),
    UIManager: constants({}),
    WorkletsModule: {
      installTurboModule: install('__workletsModuleProxy', animations.module),
      start: () => true,
    },
  };
}

/** Keeps the views that React makes, as a tree of plain objects. */
function addViews(engine) {
  const roots = new Map();
  // Joins the top views of all roots into one list, as of the last commit of each.
  const views = { changedAt: Date.now(), read: () => [...roots.values()].flat() };
  // React must be able to keep the old node, so the list of children is copied and appending to
  // the clone leaves the old one alone. New props go over the old: `{ a: 1, b: 2 }` with `{ b: 3
  // }` gives `{ a: 1, b: 3 }`.
  const clone = (node, children = node.children, props = {}) => ({
    ...node,
    children: [...children],
    props: { ...node.props, ...props },
  });
  // Each view reports the same box, 100 wide and 50 high, and does so in a later task.
  const measure = (_node, callback) => setTimeout(() => callback(0, 0, 100, 50, 10, 100));
  engine.nativeFabricUIManager = Object.assign(anything(), {
    appendChild: (parent, child) => void parent.children.push(child),
    appendChildToSet: (set, child) => void set.push(child),
    cloneNode: (node) => clone(node),
    cloneNodeWithNewChildren: (node, children = []) => clone(node, children),
    // Starts without children; those of the old node are not carried over.
    cloneNodeWithNewChildrenAndProps: (node, props) => clone(node, [], props),
    cloneNodeWithNewProps: (node, props) => clone(node, node.children, props),
    // The set replaces all that the root showed before. The time lets a caller tell how long the
    // views have been unchanged.
    completeRoot(root, set) {
      roots.set(root, [...set]);
      views.changedAt = Date.now();
    },
    createChildSet: () => [],
    // A native object says that it has any key. By this one the animation library knows it.
    createNode: (_tag, name, _root, props) => ({
      name,
      props: props ?? {},
      children: [],
      REANIMATED_MAGIC_KEY: true,
    }),
    measure,
    measureInWindow: measure,
    unstable_ContinuousEventPriority: 4,
    unstable_DefaultEventPriority: 16,
    unstable_DiscreteEventPriority: 1,
    unstable_IdleEventPriority: 5,
    // The same number as the default priority above.
    unstable_getCurrentEventPriority: () => 16,
  });
  return views;
}

/** Everything of the phone that React Native and its packages reach for. Gives the views. */
export function addReactNative(engine) {
  const views = addViews(engine);
  const animations = createAnimations();
  const modules = createModules(engine, animations);
  engine.nativeModuleProxy = new Proxy(modules, {
    // Null tells the app that a module is absent, where a made-up one would pass for real.
    get: (known, name) => (MISSING.includes(name) ? null : (known[name] ??= anything())),
  });
  engine.__nativeComponentRegistry__hasComponent = () => true;
  // What registers under another name is dropped. The getter is kept uncalled.
  engine.RN$registerCallableModule = (name, get) => {
    if (name === 'AppRegistry') engine.getRegistry = get;
  };
  return { animations, views };
}
