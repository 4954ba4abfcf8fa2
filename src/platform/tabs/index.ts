import type { Tabs } from './types';

export const tabs: Tabs = { tell() {}, hear() {}, inTurn: (_name, step) => step() };
