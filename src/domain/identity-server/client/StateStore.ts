/** Where an application keeps the client's entries. They hold tokens, and maybe the client's secret. */
export type Storage = {
  setItem(key: string, text: string): Promise<unknown>;
  getItem(key: string): Promise<string | undefined>;
  removeItem(key: string): Promise<unknown>;
  getAllKeys(): Promise<string[]>;
};

export const storeKeyPrefix = 'oidc.';

/** The client's entries, which all have one prefix. */
export class StateStore {
  private taking: Promise<unknown> = Promise.resolve();

  constructor(private readonly storage: Storage) {}

  set = (key: string, text: string) => this.storage.setItem(storeKeyPrefix + key, text);
  get = (key: string) => this.storage.getItem(storeKeyPrefix + key);

  /** Gives the text and deletes it. Of two who ask at the same time one gets it. */
  remove(key: string): Promise<string | undefined> {
    const taken = this.taking.then(async () => {
      const text = await this.get(key);
      await this.storage.removeItem(storeKeyPrefix + key);
      return text;
    });
    this.taking = taken.catch(() => undefined);
    return taken;
  }

  async getAllKeys(): Promise<string[]> {
    const keys = await this.storage.getAllKeys();
    return keys
      .filter((key) => key.startsWith(storeKeyPrefix))
      .map((key) => key.slice(storeKeyPrefix.length));
  }
}
