import { os } from '@/platform/os';
import { secureStore } from '@/platform/secure-store';
import { AppConfig } from '../config/AppConfig';

const owner = () =>
  os() === 'ios' ? `${AppConfig.IOS_APP_ID}.PhonePlan` : `${AppConfig.ANDROID_APP_ID}.SSO`;

function toText(value: unknown): string {
  try {
    return JSON.stringify(value) ?? '';
  } catch {
    return '';
  }
}

/** One small value in the device's store for secrets. */
export class Cache<Value> {
  constructor(private readonly _key: string) {}

  private get service() {
    return owner() + this._key;
  }

  /** Nothing when there is none, or when it can't be read. */
  async getValue(): Promise<Value | undefined> {
    try {
      const credential = await secureStore.get(this.service);
      return credential && (JSON.parse(credential.secret) as Value);
    } catch {
      return undefined;
    }
  }

  async setValue(value: Value): Promise<boolean> {
    await secureStore.set(this.service, { account: this._key, secret: toText(value) });
    return true;
  }
}
