import type { Storage } from '@/domain/identity-server/client/StateStore';

/** A storage of its own for each of the identity server's clients. */
export function entries(texts = new Map<string, string>()): Storage {
  return {
    setItem: async (key, text) => texts.set(key, text),
    getItem: async (key) => texts.get(key),
    removeItem: async (key) => texts.delete(key),
    getAllKeys: async () => [...texts.keys()],
  };
}
