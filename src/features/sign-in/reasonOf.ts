import { getInlineMessage, instanceOfErrorGraphQL, type Outcome } from '@/api';

/**
 * What tells the member why a step of signing in failed: the server's own word, else `unsaid`. Empty
 * where it was accepted, or where the member has been told already.
 */
export function reasonOf(outcome: Outcome<unknown>, unsaid: string): string {
  if (!('failure' in outcome)) return '';
  const { failure } = outcome;
  if (!instanceOfErrorGraphQL(failure) && !(failure instanceof Error))
    return failure.message || unsaid;
  return getInlineMessage(outcome.kind === 'unknown' ? 'standard017' : 'standard049');
}
