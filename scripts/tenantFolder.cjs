// A tenant's looks: the pictures and colours of its folder under assets/tenants/. The program asks for them as
// "tenant-folder/…", so that no other tenant's get into its bundle.
const fs = require('node:fs');
const path = require('node:path');

const root = path.join(__dirname, '..');
const folderOf = (tenant) => path.join(root, 'assets/tenants', tenant);
const filesIn = (folder) =>
  fs.readdirSync(folder, { recursive: true }).filter((name) => /\.\w+$/.test(name));

/** Its two colours. White text has to read well on both. */
const readColors = (folder) =>
  JSON.parse(fs.readFileSync(path.join(folder, 'colors.json'), 'utf8'));

/** What is wrong with a tenant's folder, each with the name of its file. */
function findGaps(folder) {
  const named = path.relative(root, folder);
  if (!fs.existsSync(folder)) return [`${named}: missing`];
  const theirs = filesIn(folder);
  const gaps = filesIn(folderOf('ondalo'))
    .filter((name) => !theirs.includes(name))
    .map((name) => `${named}/${name}: missing`);
  if (!theirs.includes('colors.json')) return gaps;
  const colors = readColors(folder);
  for (const name of ['primary', 'secondary'])
    if (!/^#[\dA-F]{6}$/i.test(colors[name]))
      gaps.push(`${named}/colors.json: "${name}" is no colour like "#723088"`);
  return gaps;
}

/** A white picture's elements on a grid of its own, and where its ink begins when it says so. */
function readDrawing(folder, name) {
  const text = fs.readFileSync(path.join(folder, 'source', `${name}.svg`), 'utf8');
  const [, frame, elements] = /<svg([^>]*)>([^]*)<\/svg>/.exec(text);
  const number = (key) => Number(new RegExp(`\\s${key}="([\\d.]+)"`).exec(frame)?.[1] ?? 0);
  return { elements: elements.trim(), width: number('width'), left: number('data-left') };
}

/** What icons are made of: they are drawn in any colour. */
const readDrawings = (folder) => ({
  logo: readDrawing(folder, 'logo-white'),
  mark: readDrawing(folder, 'notification-icon'),
});

module.exports = { findGaps, folderOf, readColors, readDrawings };
