// Starts every module of a phone's bundle in an engine that has no more than a phone's. A library that only
// a browser can load is found here: no other test loads it as phones do.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import vm from 'node:vm';

const { TextEncoder, atob, btoa } = globalThis;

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

const timers =
  'setTimeout setInterval setImmediate clearTimeout clearInterval clearImmediate queueMicrotask requestAnimationFrame';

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

function phone() {
  const engine = vm.createContext({ console: native() });
  vm.runInContext(`{ ${withoutMissing} }`, engine);
  const size = { width: 428, height: 926, scale: 3, fontScale: 1 };
  const installs = (name, install) => native({ [install]: () => void (engine[name] = native()) });
  const modules = {
    PlatformConstants: native({
      getConstants: () => ({ reactNativeVersion: { major: 0, minor: 0, patch: 0 } }),
    }),
    DeviceInfo: native({ getConstants: () => ({ Dimensions: { window: size, screen: size } }) }),
    SourceCode: native({ getConstants: () => ({ scriptURL: 'file:///main.jsbundle' }) }),
    ExponentConstants: native({ manifest: {} }),
    NitroModules: installs('NitroModulesProxy', 'install'),
    WorkletsModule: installs('__workletsModuleProxy', 'installTurboModule'),
    ReanimatedModule: installs('__reanimatedModuleProxy', 'installTurboModule'),
    // No phone of a member has these.
    EXDevLauncher: null,
    ExpoUpdates: null,
    NativeReactNativeFeatureFlagsCxx: null,
  };
  const moduleOf = (name) => (name in modules ? modules[name] : (modules[name] = native()));
  const all = new Proxy({}, { get: (_, name) => moduleOf(name) });
  return Object.assign(engine, {
    RN$Bridgeless: true,
    RN$registerCallableModule() {},
    HermesInternal: native(),
    __turboModuleProxy: moduleOf,
    nativeModuleProxy: all,
    __nativeComponentRegistry__hasComponent: () => true,
    nativeFabricUIManager: native(),
    nativeRuntimeScheduler: native(),
    expo: { ...vm.runInContext(classes, engine), modules: all },
    performance: { now: () => 0 },
    TextEncoder,
    atob,
    btoa,
    ...Object.fromEntries(timers.split(' ').map((name) => [name, () => 0])),
  });
}

const [folder] = process.argv.slice(2);
const file = readdirSync(folder, { recursive: true }).find((name) => name.endsWith('.js'));
const bundle = readFileSync(join(folder, file), 'utf8');
const start = /^__r\((\d+)\);/gm;
const engine = phone();
vm.runInContext(bundle.replace(start, ''), engine, { filename: file });

const failures = new Map();
function note(error) {
  const text = String(error.stack).split('\n').slice(0, 4).join('\n');
  failures.set(text, (failures.get(text) ?? 0) + 1);
}
engine.ErrorUtils = { reportFatalError: note, setGlobalHandler() {}, getGlobalHandler() {} };
const run = ([, id]) => engine.__r(Number(id));
[...bundle.matchAll(start)].forEach(run);
// Some of what the web has is made when it is first asked for.
for (const name in engine) void engine[name];
const modules = [...bundle.matchAll(/^\},(\d+),\[/gm)];
modules.forEach(run);

failures.forEach((count, text) => console.log(`${count} modules don't start: ${text}`));
process.exit(failures.size || !modules.length ? 1 : 0);
