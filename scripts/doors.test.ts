import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { transformSync } from '@babel/core';
import { followDoors, splitImports } from './doors.cjs';

const folder = mkdtempSync(join(tmpdir(), 'doors-'));
afterAll(() => rmSync(folder, { recursive: true }));

const files = {
  door: `// A door.\nexport * from './slice';\nexport {\n  Box,\n  type BoxProps,\n} from './box';`,
  renaming: `export * from './late';\nexport { plain as renamed } from './box';`,
  both: `export * from './late';\nexport { plain } from './box';`,
  late: `export const plain = 2;\nexport const renamed = 2;`,
  box: `export { Box } from './boxes';\nexport const plain = 1;`,
  boxes: `export type BoxProps = {};\nexport async function Box() {}`,
  slice: `export const { setProfile: setProfileAction, signOut } = slice.actions;`,
};
for (const [name, text] of Object.entries(files)) writeFileSync(join(folder, `${name}.ts`), text);

const find = followDoors((_context: object, request: string) => ({
  type: 'sourceFile',
  filePath: join(folder, `${request}.ts`),
}));

test.each([
  ['a name of a whole file', 'door#signOut', 'slice'],
  ['a name that the file itself gives', 'door#setProfileAction', 'slice'],
  // The file between does something of its own, so it isn't passed over.
  ['a name in a list', 'door#Box', 'box'],
  ['a name in a list before the same one of a whole file', 'both#plain', 'box'],
  ['a name that the door changes stays with the door', 'renaming#renamed', 'renaming'],
  ['a name that nobody defines', 'door#missing', 'door'],
])('%s', (_, request, file) => {
  expect(find({}, `./${request}`, 'web').filePath).toBe(join(folder, `${file}.ts`));
});

test('a package’s own name for one of its files stays as it is', () => {
  expect(find({}, '#internal', 'web').filePath).toBe(join(folder, '#internal.ts'));
});

test.each([
  [
    `import { Box, Text as Words } from './door';`,
    `import { Box } from "./door#Box";\nimport { Text as Words } from "./door#Text";`,
  ],
  // A table that passes a name on brings along no more than one that uses it.
  [
    `export { pay, load as start } from '@/api';`,
    `export { pay } from "@/api#pay";\nexport { load as start } from "@/api#load";`,
  ],
  [`export { own };`, `export { own };`],
])('asks for each name by itself: %s', (written, asked) => {
  const plugins = [splitImports];
  const code = transformSync(`const own = 1;\n${written}`, { plugins, configFile: false })?.code;
  expect(code).toBe(`const own = 1;\n${asked}`);
});
