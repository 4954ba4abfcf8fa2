import { Log } from '../client/Log';

export type ErrorAnswer = {
  error?: string;
  error_description?: string;
  error_uri?: string;
  state?: string;
};

/** The service refused, and said why. */
export class ErrorResponse extends Error {
  override readonly name = 'ErrorResponse';
  readonly error?: string;
  readonly error_description?: string;
  readonly error_uri?: string;
  readonly state?: string;

  constructor({ error, error_description, error_uri, state }: ErrorAnswer) {
    super(error_description || error);
    Object.assign(this, { error, error_description, error_uri, state });
    Log.warn('The service refused:', error);
  }
}
