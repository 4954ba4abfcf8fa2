export { hosted as chatService } from './hosted';
export * from './types';
