import { formatDate, ZipCodes } from '@/core';
import { isOfAge } from '@/domain/profile/age';
import { readAsBase64 } from '@/platform/files';
import { isPassport } from '../documents';
import { hasArea } from '@/domain/profile/ResidenceFields';
import {
  choiceProblem,
  malformed,
  problemsOfAddress,
  required,
  textProblem,
  type Address,
} from '../form/rules';
import { isAtServer, type SubmissionState } from '../submissionSlice';
import { translate } from '../texts';

/** Who a member is. */
export type Person = Address & {
  fullName: string;
  ethnic: string;
  gender: number;
  birthday: Date | undefined;
  ssn: string;
};

const label = 'kyc.generalInformation';

/** Where an address has a postal code. */
export const hasZipCode = (country: string) => ['US', 'GY'].includes(country);

function zipProblem({ country, zipCode }: Person) {
  if (!hasZipCode(country)) return false;
  const name = translate(`${label}.zipCode`);
  if (!zipCode.trim()) return required(name);
  const isFormed = zipCode.trim().length <= 10 && ZipCodes.isValidFormatCode(country, zipCode);
  return !isFormed && malformed(name);
}

function numberProblem({ country, ssn }: Person) {
  const name = `${label}.lblIdentityInformation` as const;
  if (!ssn.trim()) return textProblem(name, ssn);
  return country === 'US' && !/^\d{9,10}$/.test(ssn) && malformed(translate(name).toLowerCase());
}

export const problemsOf = (person: Person) => ({
  fullName: textProblem(`${label}.fullName`, person.fullName),
  ethnic: choiceProblem(`${label}.ethnicGroup`, person.ethnic),
  birthday: !isOfAge(person.birthday) && translate(`${label}.errDob`),
  ...problemsOfAddress(person),
  zipCode: zipProblem(person),
  ssn: numberProblem(person),
});

const addressOf = (...parts: (string | null | undefined)[]) => parts.filter(Boolean).join(' ');

/** The server holds Guyana's region within the address alone: it stands between the street and the city. */
export function regionIn(sent: SubmissionState['earlier']): string | undefined {
  if (!sent) return undefined;
  const { address, zip, street, city, country } = sent;
  const [start, end] = [addressOf(zip, street), addressOf(city, country)];
  if (!address?.startsWith(start) || !address.endsWith(end)) return undefined;
  return address.slice(start.length, -end.length).trim();
}

/** A picture as it travels; none where the server has it. */
async function sent(address: string | undefined, fileName: string) {
  if (!address || isAtServer(address)) return null;
  return { base64: await readAsBase64(address), contentType: 'image/jpeg', fileName };
}

const typesAtServer: Record<string, string> = {
  ID: 'ID_CARD',
  DRIVER_LICENSE: 'DRIVING_LICENSE',
};

/** What the server is told of a member and their document. */
export async function verificationOf(person: Person, submission: SubmissionState) {
  const { country, area, city, zipCode, streetAddress: street } = person;
  const { documentType = '', frontImage, backImage, earlier } = submission;
  return {
    dob: person.birthday ? formatDate(person.birthday, 'YYYY-MM-DD') : '',
    address: addressOf(zipCode, street, area, city, country),
    country,
    ethnicGroup: person.ethnic,
    fullName: person.fullName,
    gender: String(person.gender),
    idType: typesAtServer[documentType] ?? documentType,
    image: await sent(frontImage, 'front-image.jpg'),
    ssn: person.ssn,
    state: hasArea(country) ? area : city,
    street,
    taxCountry: country,
    taxState: earlier?.taxState || null,
    zip: zipCode,
    backImage: isPassport(documentType) ? null : await sent(backImage, 'backImage.jpg'),
    city,
  };
}
