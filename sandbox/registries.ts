import type { Entry } from '../src/api/registry';
import { modulesIn } from './modules';

type Table = { [name: string]: Entry | Table };

const entriesOf = (table: Table): Entry[] =>
  Object.values(table).flatMap((member) => {
    if (typeof member !== 'object') return [];
    return typeof member.name === 'string' ? [member as Entry] : entriesOf(member as Table);
  });

/** Every operation that the application knows. */
export const registryEntries = (): Entry[] =>
  modulesIn('../src/api/registries').flatMap((module) =>
    Object.entries(module).flatMap(([name, registry]) =>
      name.endsWith('GQL') ? entriesOf(registry) : [],
    ),
  );
