// Runs a phone's bundle in an engine that has no more than a phone's: it has to draw the sign-in, and each of
// its modules has to start. What only a browser could run is found here, since no other test runs a bundle.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import vm from 'node:vm';
import { strangersIn } from './worklets.mjs';

const { TextEncoder, atob, btoa, performance, queueMicrotask } = globalThis;
const { setTimeout, setInterval, setImmediate, clearTimeout, clearInterval } = globalThis;

/** What a phone's engine lacks of the language. Of the web it has nothing that React Native doesn't bring. */
const withoutMissing = `
  const remove = (from, names) => names.split(' ').forEach((name) => delete from[name]);
  remove(Intl, 'PluralRules RelativeTimeFormat ListFormat Segmenter DisplayNames Locale');
  remove(globalThis, 'WebAssembly SharedArrayBuffer Atomics Iterator');
  remove(Set.prototype, 'union intersection difference isSubsetOf isSupersetOf isDisjointFrom');
  remove(Promise, 'withResolvers try');
  remove(Array, 'fromAsync');
`;

const classes = `
  class EventEmitter { addListener() { return { remove() {} } } }
  class SharedObject extends EventEmitter {}
  ({ EventEmitter, SharedObject, SharedRef: SharedObject, NativeModule: EventEmitter })
`;

const unanswered = () => new Promise(() => {});

/** The phone's side of a module: it has every member, takes every call, and does nothing. */
function native(members = {}) {
  const isOwn = (name) => typeof name === 'symbol' || name === 'prototype' || name === 'then';
  return new Proxy(class {}, {
    get: (itself, name) =>
      isOwn(name) ? itself[name] : (members[name] ??= /Async$/.test(name) ? unanswered : native()),
    set: (_, name, value) => ((members[name] = value), true),
    apply: () => native(),
  });
}

/** React's tasks, one after another. */
const scheduler = native({
  unstable_now: () => performance.now(),
  unstable_shouldYield: () => false,
  unstable_scheduleCallback(_priority, callback) {
    const task = { callback };
    setImmediate(() => {
      for (let next = task.callback; typeof next === 'function';) next = next(false);
    });
    return task;
  },
  unstable_cancelCallback: (task) => delete task.callback,
});

const failures = new Map();
function note(error) {
  const text = String(error?.stack ?? error)
    .split('\n')
    .slice(0, 4)
    .join('\n');
  failures.set(text, (failures.get(text) ?? 0) + 1);
}
const drawn = new Set();
const callable = {};

function phone() {
  const engine = vm.createContext({
    console: native({ error: (what) => what?.stack && note(what) }),
  });
  vm.runInContext(`{ ${withoutMissing} }`, engine);
  const size = { width: 428, height: 926, scale: 3, fontScale: 1 };
  const initialWindowMetrics = {
    insets: { top: 47, right: 0, bottom: 34, left: 0 },
    frame: { x: 0, y: 0, width: size.width, height: size.height },
  };
  const constants = {
    PlatformConstants: { reactNativeVersion: { major: 0, minor: 0, patch: 0 } },
    DeviceInfo: { Dimensions: { window: size, screen: size } },
    SourceCode: { scriptURL: 'file:///main.jsbundle' },
    RNCSafeAreaContext: { initialWindowMetrics },
  };
  const nothingKept = native({ getString() {}, getBoolean() {}, getAllKeys: () => [] });
  const storage = native({ createMMKV: () => nothingKept });
  const installs = (name, install, installed = native()) =>
    native({ [install]: () => void (engine[name] = installed) });
  const modules = {
    ExpoLocalization: native({ getLocales: () => [{ languageTag: 'en-US' }] }),
    ExponentConstants: native({ manifest: {} }),
    NativeMicrotasksCxx: { queueMicrotask },
    NitroModules: installs(
      'NitroModulesProxy',
      'install',
      native({ createHybridObject: () => storage }),
    ),
    WorkletsModule: installs('__workletsModuleProxy', 'installTurboModule'),
    ReanimatedModule: installs('__reanimatedModuleProxy', 'installTurboModule'),
    // No phone of a member has these.
    EXDevLauncher: null,
    ExpoGo: null,
    ExpoUpdates: null,
    NativeReactNativeFeatureFlagsCxx: null,
  };
  const moduleOf = (name) =>
    name in modules
      ? modules[name]
      : (modules[name] = native({ getConstants: () => constants[name] ?? {} }));
  const all = new Proxy({}, { get: (_, name) => moduleOf(name) });
  return Object.assign(engine, {
    RN$Bridgeless: true,
    RN$registerCallableModule: (name, get) => (callable[name] = get),
    HermesInternal: native(),
    __turboModuleProxy: moduleOf,
    nativeModuleProxy: all,
    __nativeComponentRegistry__hasComponent: () => true,
    nativeRuntimeScheduler: scheduler,
    nativeFabricUIManager: native({
      createNode: (_tag, _view, _root, props) => (drawn.add(props?.text), {}),
      unstable_getCurrentEventPriority: () => 0,
    }),
    expo: {
      ...vm.runInContext(classes, engine),
      getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
      modules: all,
    },
    performance: { now: () => performance.now() },
    requestAnimationFrame: setImmediate,
    ...{ TextEncoder, atob, btoa, queueMicrotask },
    ...{ setTimeout, setInterval, setImmediate, clearTimeout, clearInterval },
  });
}

const [folder] = process.argv.slice(2);
const file = readdirSync(folder, { recursive: true }).find((name) => name.endsWith('.js'));
const bundle = readFileSync(join(folder, file), 'utf8');
const start = /^__r\((\d+)\);/gm;
const engine = phone();
vm.runInContext(bundle.replace(start, ''), engine, { filename: file });

process.on('unhandledRejection', note);
process.on('uncaughtException', note);
engine.ErrorUtils = { reportFatalError: note, setGlobalHandler() {}, getGlobalHandler() {} };

const run = ([, id]) => engine.__r(Number(id));
[...bundle.matchAll(start)].forEach(run);
callable.AppRegistry().runApplication('ConsumerApp', { rootTag: 1, initialProps: {} });
const isDrawn = () => drawn.has('Sign In');
for (const end = Date.now() + 60_000; !isDrawn() && Date.now() < end;)
  await new Promise((resolve) => setTimeout(resolve, 50));
if (!isDrawn()) note(`No sign-in is drawn, but: ${[...drawn].join(' ')}`);

if (!/XMLHttpRequest/.test(engine.fetch))
  note('"fetch" isn\'t React Native\'s: see metro.config.js');

// Some of what the web has is made when it is first asked for.
for (const name in engine) void engine[name];
const modules = [...bundle.matchAll(/^\},(\d+),\[/gm)];
modules.forEach(run);

for (const module of bundle.split(/^(?=__d\()/m)) {
  if (!module.includes('.__workletHash = ')) continue;
  const imports = JSON.parse(/^\},\d+,(\[.*?\])/m.exec(module)[1]);
  strangersIn(module, (index) => engine.__r(imports[index])).forEach(note);
}

const report = [...failures].map(([text, count]) => `${count} × ${text}\n`).join('');
// The application's timers go on. A long report is still on its way where a pipe reads it.
process.stdout.write(report, () => process.exit(failures.size || !modules.length ? 1 : 0));
