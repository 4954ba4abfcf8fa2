// Runs a phone's bundle in an engine that has no more than a phone's: it has to draw the sign-in, and each of
// its modules has to start. What only a browser could run is found here, since no other test runs a bundle.
import { createEngine, headOf, native, readBundle } from './phone/engine.mjs';
import { strangersIn } from './worklets.mjs';

const failures = new Map();
function note(error) {
  const text = headOf(error);
  failures.set(text, (failures.get(text) ?? 0) + 1);
}
process.on('unhandledRejection', note);
process.on('uncaughtException', note);

const drawn = new Set();
const bundle = readBundle(process.argv[2]);
const { engine, start } = createEngine({
  size: { width: 428, height: 926 },
  fabric: native({
    createNode: (_tag, _view, _root, props) => (drawn.add(props?.text), {}),
    unstable_getCurrentEventPriority: () => 0,
  }),
  note,
});
const modules = [...bundle.matchAll(/^\},(\d+),\[/gm)];

async function run() {
  start(bundle);
  const isDrawn = () => drawn.has('Sign In');
  for (const end = Date.now() + 60_000; !isDrawn() && Date.now() < end;)
    await new Promise((resolve) => setTimeout(resolve, 50));
  if (!isDrawn()) note(`No sign-in is drawn, but: ${[...drawn].join(' ')}`);

  if (!/XMLHttpRequest/.test(engine.fetch))
    note('"fetch" isn\'t React Native\'s: see metro.config.js');

  // Some of what the web has is made when it is first asked for.
  for (const name in engine) void engine[name];
  modules.forEach(([, id]) => engine.__r(Number(id)));

  for (const module of bundle.split(/^(?=__d\()/m)) {
    if (!module.includes('.__workletHash = ')) continue;
    const imports = JSON.parse(/^\},\d+,(\[.*?\])/m.exec(module)[1]);
    strangersIn(module, (index) => engine.__r(imports[index])).forEach(note);
  }
}

// A start that fails would else end this without a word.
await run().catch(note);

const report = [...failures].map(([text, count]) => `${count} × ${text}\n`).join('');
// The application's timers go on. A long report is still on its way where a pipe reads it.
process.stdout.write(report, () => process.exit(failures.size || !modules.length ? 1 : 0));
