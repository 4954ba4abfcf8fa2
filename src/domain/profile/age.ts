const ofAge = 18;

/** Whether a member who was born on this day may hold an account: from the 18th birthday on. */
export function isOfAge(birthday: Date | null | undefined, today = new Date()): boolean {
  if (!birthday) return false;
  const from = new Date(birthday);
  from.setFullYear(birthday.getFullYear() + ofAge);
  return from <= today;
}
