import { AppConfig, AppService } from '@/core';
import type { TextKey } from './texts';

const type = 'kyc.documentInstruction.documentType';

type Kind = { title: TextKey; raw: string; manualRaw?: string };

/** The kinds of documents, with their names at the server: some differ where people check them. */
const kinds = {
  passport: { title: `${type}.passport`, raw: 'PASSPORT' },
  driver_license: {
    title: `${type}.driverLicense`,
    raw: 'DRIVER_LICENSE',
    manualRaw: 'DRIVING_LICENSE',
  },
  national_id: { title: `${type}.nationalId`, raw: 'IDENTITY_CARD' },
  residence_permit: { title: `${type}.residencePermit`, raw: 'RESIDENCE_PERMIT' },
  other: { title: `${type}.other`, raw: 'ID', manualRaw: 'ID_CARD' },
  id: { title: `${type}.id`, raw: 'ID', manualRaw: 'ID_CARD' },
} satisfies Record<string, Kind>;

type DocumentKind = keyof typeof kinds;

const kindOf = (kind: string): Kind => (kind in kinds ? kinds[kind as DocumentKind] : kinds.id);

export const getDocumentTitle = (kind: string): TextKey => kindOf(kind).title;

export function getDocumentTypeRaw(kind: string): string {
  const { raw, manualRaw } = kindOf(kind);
  return (AppConfig.KYC_PROCESS === 'Manual' && manualRaw) || raw;
}

/** The kind that the server names; an identification card where it names none that is known. */
export function getDocumentType(raw: string): DocumentKind {
  const names = Object.keys(kinds) as DocumentKind[];
  const isNamed = (name: DocumentKind) => [kinds[name].raw, kindOf(name).manualRaw].includes(raw);
  return names.find((name) => name !== 'other' && isNamed(name)) ?? 'id';
}

/** A passport has one page to show, and a wider one than a card. */
export const isPassport = (raw: string) => raw.toLowerCase() === 'passport';

const settings = () => AppService.instance.moduleConfigs.kyc;

/** Those that the tenant accepts. */
export const allowedDocuments = () =>
  Object.entries(settings()?.allowedDocuments ?? {}).flatMap(([kind, isAllowed]) =>
    isAllowed ? [kind] : [],
  );

/** How many steps the verification is shown to have. */
export const numberOfSteps = () => settings()?.kycStep ?? 3;
