export type Credential = { account: string; secret: string };

/** The device's store for secrets: one credential for each service name. Any call may fail. */
export type SecureStore = {
  get(service: string): Promise<Credential | undefined>;
  set(service: string, credential: Credential): Promise<void>;
  remove(service: string): Promise<void>;
};
