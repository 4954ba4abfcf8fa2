import { type TurboModule, TurboModuleRegistry } from 'react-native';
import type { CrashService } from './types';

type Frame = { fn: string; file: string; line: number; col: number; src: string };

interface Crashlytics extends TurboModule {
  setCrashlyticsCollectionEnabled(isEnabled: boolean): Promise<void>;
  setAttribute(name: string, value: string): Promise<void>;
  setUserId(id: string): Promise<void>;
  recordErrorPromise(error: {
    message: string;
    isUnhandledRejection: boolean;
    frames: Frame[];
  }): Promise<void>;
}

// The library's own program would take all uncaught errors over, and tell what they say. So its native part is
// asked without it.
const native = TurboModuleRegistry.get<Crashlytics>('NativeRNFBTurboCrashlytics');

const place = /^\s*(?:at )?(?:(.*?)(?: \(|@))?(?:address at )?([^\s(@]+):(\d+):(\d+)\)?$/;

const frames = (stack = ''): Frame[] =>
  stack.split('\n').flatMap((text) => {
    const [, fn, file, line, column] = place.exec(text) ?? [];
    if (!file) return [];
    const at = `${file}:${line}:${column}`;
    return [{ fn: fn || '?', file: at, line: Number(line), col: Number(column), src: '' }];
  });

/** Firebase's crash reports, in builds that name the operator's project. */
export const service: CrashService | undefined = native
  ? {
      setCollectionEnabled: (isEnabled) => native.setCrashlyticsCollectionEnabled(isEnabled),
      setAttribute: (name, value) => native.setAttribute(name, value),
      setUserId: (id) => native.setUserId(id),
      send: ({ name, code, message, stack }) =>
        native.recordErrorPromise({
          message: [name, code, message].filter(Boolean).join(': '),
          isUnhandledRejection: false,
          frames: frames(stack),
        }),
    }
  : undefined;
