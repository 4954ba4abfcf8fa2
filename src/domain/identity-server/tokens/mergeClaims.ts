import type { Claims } from './parseJwt';

/** Adds claims to others. Where both say something, both stay, as a list. */
export function mergeClaims(claims: Claims, more: Claims): Claims {
  const merged: Record<string, unknown> = { ...claims };
  for (const [name, value] of Object.entries(more))
    for (const one of [value].flat()) {
      const known = merged[name];
      if (!known) merged[name] = one;
      else if (![known as unknown].flat().includes(one)) merged[name] = [known, one].flat();
    }
  return merged;
}
