import { Config, type Settings } from '../client/Config';

/** Signs people in with their Google account. The service describes itself. */
export class GoogleConfig extends Config {
  constructor(given: Settings) {
    super({ authority: 'https://accounts.google.com', ...given });
  }
}
