import { formatDate, regex } from '@/core';
import { isOfAge } from '@/domain/profile/age';
import { nameProblem } from '../form/rules';
import { translate } from '../texts';

/** Who a member is. */
export type Person = {
  firstName: string;
  lastName: string;
  /** Without its country's calling code. */
  phone: string;
  email: string;
  gender: number;
  birthday: Date | undefined;
  island: string;
  streetAddress: string;
  settlement: string;
  fullPhone: string;
};

type Named = { fname?: string | null; lname?: string | null };

/** The server tells them as one. Where they are the account's, that says which word belongs to which. */
export function namesIn(fullName: string, account?: Named) {
  const own = { firstName: account?.fname?.trim() ?? '', lastName: account?.lname?.trim() ?? '' };
  const whole = fullName.trim();
  if (whole === `${own.firstName} ${own.lastName}`) return own;
  const end = whole.lastIndexOf(' ');
  return end < 0
    ? { firstName: whole, lastName: '' }
    : { firstName: whole.slice(0, end), lastName: whole.slice(end + 1) };
}

const label = 'kyc.generalInformation';
const longestEmail = 250;

function emailProblem(email: string) {
  if (!email.trim()) return translate(`${label}.errEmpEmail`);
  if (!regex.email.test(email)) return translate(`${label}.errFormatEmail`);
  return email.length > longestEmail && translate(`${label}.errMaxLengthEmail`);
}

export const problemsOf = (person: Person) => ({
  firstName: nameProblem(
    person.firstName,
    `${label}.errEmpFirstName`,
    `${label}.errFormatFirstName`,
  ),
  lastName: nameProblem(person.lastName, `${label}.errEmpLastName`, `${label}.errFormatLastName`),
  phone: !person.phone.trim() && translate(`${label}.errPhoneNumber`),
  email: emailProblem(person.email),
  birthday: !isOfAge(person.birthday) && translate(`${label}.errDob`),
});

type Country = { name?: string | null; alpha2Code?: string | null };

/** What the server is told. A name and an address travel as they were typed. */
export const accountModelOf = (person: Person, country: Country) => ({
  fullName: `${person.firstName} ${person.lastName}`,
  firstName: person.firstName,
  lastName: person.lastName,
  phone: person.fullPhone.replace(/\D/g, ''),
  email: person.email,
  gender: person.gender,
  birthDay: person.birthday ? formatDate(person.birthday, 'MM/DD/YYYY') : '',
  country: country.name,
  alpha2Code: country.alpha2Code,
  province: '',
  island: person.island,
  state: '',
  city: '',
  streetAddress: person.streetAddress,
  settlement: person.settlement,
});
