import { getRandomValues, randomUUID } from 'expo-crypto';

// The service's library numbers its requests with what browsers have, and React Native hasn't.
globalThis.crypto ??= { getRandomValues, randomUUID } as Crypto;

export { hosted as chatService } from './hosted';
export * from './types';
