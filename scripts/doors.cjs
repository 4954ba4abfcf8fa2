// A built application goes through no door: an import from '@/common-ui' leads straight to the file that
// defines the name. So a screen brings along what it uses, not all that stands behind the door.
const fs = require('node:fs');

// Only what passes names on as they are: a renamed one is found at the door alone.
const passedOn = /^export (?:\{((?:\w(?! as )|[\s,])*)\}|\*) from '([@.]+\/[^']+)';/gm;

/** What a file passes on, when it does nothing else. A name in braces goes before an `export *`. */
function readDoor(text) {
  const values = text.replace(/^\/\/.*$|^export type [^;]*;/gm, '');
  if (values.replace(passedOn, '').trim()) return undefined;
  return [...values.matchAll(passedOn)].sort(([, one], [, other]) => !one - !other);
}

/** Whether a file makes a name itself, also by `export const { given: name } = …`. */
const defines = (text, name) =>
  new RegExp(
    `^export (const|class|(async )?function) (${name}\\b|{[^}]*\\b${name}\\s*[,}])`,
    'm',
  ).test(text);

/** The file behind a door that defines a name. What can't be followed is found at the door itself. */
function behind(file, name, find) {
  const text = fs.readFileSync(file, 'utf8');
  const door = readDoor(text);
  if (!door) return defines(text, name) ? file : undefined;
  for (const [, names, source] of door) {
    if (names && !names.split(',').some((one) => one.trim() === name)) continue;
    const next = find(file, source);
    const found = behind(next, name, find) ?? (names && next);
    if (found) return found;
  }
  return undefined;
}

/**
 * Gives each name of an import, or of what is passed on, a request of its own, "door#name", for
 * `followDoors` to answer.
 */
const splitImports = ({ types }) => {
  const splits = ({ node }) =>
    (types.isImportDeclaration(node) || types.isExportNamedDeclaration(node)) &&
    /^[@.]+\//.test(node.source?.value) &&
    node.specifiers.length > 0 &&
    node.specifiers.every((one) => types.isImportSpecifier(one) || types.isExportSpecifier(one));

  const split = ({ node }) =>
    node.specifiers.map((one) => {
      const { name } = one.imported ?? one.local;
      const source = types.stringLiteral(`${node.source.value}#${name}`);
      return one.imported
        ? types.importDeclaration([one], source)
        : types.exportNamedDeclaration(null, [one], source);
    });

  // On the way out: the React Compiler leaves a file alone whose imports were changed before its turn.
  const exit = (program) => {
    for (const statement of program.get('body'))
      if (splits(statement)) statement.replaceWithMultiple(split(statement));
  };
  return { visitor: { Program: { exit } } };
};

const followDoors = (resolve) => (context, request, platform) => {
  // A package's own "#name" is none of ours.
  const [source, name] = request.split(/(?<=.)#/);
  const found = resolve(context, source, platform);
  if (!name || found.type !== 'sourceFile') return found;
  const find = (originModulePath, next) =>
    resolve({ ...context, originModulePath }, next, platform).filePath;
  return { ...found, filePath: behind(found.filePath, name, find) ?? found.filePath };
};

module.exports = { followDoors, splitImports };
