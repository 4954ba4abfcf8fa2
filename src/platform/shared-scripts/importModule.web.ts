// Stands for every `import()` in a browser. What several later screens share lies in scripts of its own,
// which the page (public/index.html) holds back until one of those screens is asked for.
type Paths = Record<number, string> | null;
type Import = ((id: number, paths: Paths, name?: string) => Promise<unknown>) & {
  prefetch: (id: number, paths: Paths) => void;
};
const bundlers = require('expo/internal/async-require-module') as Import;
const page = globalThis as {
  loadSharedScripts?: () => Promise<unknown>;
  fetchAnew?: (path: string) => Promise<string>;
};

async function importModule(id: number, paths: Paths, name?: string) {
  const shared = page.loadSharedScripts?.();
  if (shared) bundlers.prefetch(id, paths);
  await shared;
  try {
    return await bundlers(id, paths, name);
  } catch (error) {
    // Something else may have come in its place, such as the host's own page, and be kept for the file.
    const path = paths?.[id];
    if (!path || !page.fetchAnew) throw error;
    return bundlers(id, { ...paths, [id]: await page.fetchAnew(path) }, name);
  }
}

module.exports = Object.assign(importModule, bundlers);
