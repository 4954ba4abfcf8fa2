import { formatDate } from '@/core';
import { isOfAge } from '@/domain/profile/age';
import { hasArea } from '@/domain/profile/ResidenceFields';
import { malformed, nameProblem, problemsOfAddress, required, type Address } from '../form/rules';
import { translate } from '../texts';

/** Who a member is. The vendor reads the name off the document. */
export type Person = Address & {
  firstName: string;
  lastName: string;
  birthday: Date | undefined;
};

const label = 'kyc.generalInformation';

function postalCodeProblem(postalCode: string) {
  const name = translate(`${label}.postalCode`);
  if (!postalCode.trim()) return required(name);
  return postalCode.trim().length > 10 && malformed(name);
}

export const problemsOf = (person: Person) => ({
  firstName: nameProblem(
    person.firstName,
    `${label}.errEmpFirstName`,
    `${label}.errFormatFirstName`,
  ),
  lastName: nameProblem(person.lastName, `${label}.errEmpLastName`, `${label}.errFormatLastName`),
  birthday: !isOfAge(person.birthday) && translate(`${label}.errDob`),
  ...problemsOfAddress(person),
  zipCode: postalCodeProblem(person.zipCode),
});

/** What the vendor's session is opened with. */
export function sessionOf({ country, area, birthday, ...address }: Person) {
  const street = address.streetAddress.trim();
  return {
    address: {
      line1: hasArea(country) && area ? `${street}, ${area}` : street,
      line2: '',
      city: address.city.trim(),
      country: country.toUpperCase(),
      postalCode: address.zipCode.trim(),
      subdivision: '',
    },
    dateOfBirth: birthday ? formatDate(birthday, 'YYYY-MM-DD') : '',
  };
}
