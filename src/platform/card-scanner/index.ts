import { type TurboModule, TurboModuleRegistry } from 'react-native';
import type { CardScanner, ScannedCard, ScanLevels } from './types';

export type { CardScanner, ScannedCard } from './types';

interface ScannerModule extends TurboModule {
  scan(levels: ScanLevels): Promise<ScannedCard | null>;
}

/** Reading cards takes a licensed component, which comes with the builds of operators who have it. */
const findModule = () => TurboModuleRegistry.get<ScannerModule>('CardScannerModule');

export const cardScanner: CardScanner = {
  isAvailable: () => !!findModule(),
  async scan(levels) {
    const scanner = findModule();
    if (!scanner) throw new Error('This build has no card scanner.');
    return (await scanner.scan(levels)) ?? undefined;
  },
};
