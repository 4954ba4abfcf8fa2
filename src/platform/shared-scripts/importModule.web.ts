// Stands for every `import()` in a browser. What several later screens share lies in scripts of its own,
// which the page (public/index.html) holds back until one of those screens is asked for.
type Import = ((id: number, paths: object | null, name?: string) => Promise<unknown>) & {
  prefetch: (id: number, paths: object | null) => void;
};
const bundlers = require('expo/internal/async-require-module') as Import;
const page = globalThis as { loadSharedScripts?: () => Promise<unknown> };

function importModule(id: number, paths: object | null, name?: string) {
  const shared = page.loadSharedScripts?.();
  if (!shared) return bundlers(id, paths, name);
  bundlers.prefetch(id, paths);
  return shared.then(() => bundlers(id, paths, name));
}

module.exports = Object.assign(importModule, bundlers);
