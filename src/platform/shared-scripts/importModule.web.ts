// Stands for every `import()` in a browser. What several later screens share lies in scripts of its own,
// which the page (public/index.html) holds back until one of those screens is asked for.
type Paths = Record<number, string> | null;
type Import = ((id: number, paths: Paths, name?: string) => Promise<unknown>) & {
  prefetch: (id: number, paths: Paths) => void;
};
const bundlers = require('expo/internal/async-require-module') as Import;
const page = globalThis as { loadSharedScripts?: () => Promise<unknown> };

const failures = new Map<number, number>();

/**
 * Some hosts answer with their page for a file that they lack. The bundler takes that for the script, as a cache
 * may do, and neither would ask again: so the next try has another address.
 */
function anew(id: number, paths: Paths): Paths {
  const failed = failures.get(id);
  return failed && paths?.[id] ? { ...paths, [id]: `${paths[id]}?${failed}` } : paths;
}

async function importModule(id: number, given: Paths, name?: string) {
  const paths = anew(id, given);
  try {
    const shared = page.loadSharedScripts?.();
    if (shared) bundlers.prefetch(id, paths);
    await shared;
    return await bundlers(id, paths, name);
  } catch (error) {
    failures.set(id, (failures.get(id) ?? 0) + 1);
    throw error;
  }
}

module.exports = Object.assign(importModule, bundlers);
