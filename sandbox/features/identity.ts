import { whenChanged } from '../control';
import { answerMembers } from '../operations';
import { paths } from '../paths';
import { cardOf, type AccountType } from '../world/cards';
import { kept } from '../world/kept';
import type { Member } from '../world/members';
import { bahamas, currency, toAmount } from '../world/money';
import { limitsAt, limitsOf, spentWith } from '../world/paying';
import { pushTo } from '../world/pushes';
import { Refusal } from '../world/refusal';

type Told = Record<string, unknown>;
type Photo = { base64: string; contentType: string };

/** What a member has sent, and why it was turned down. */
const submissionOf = kept((_: Member): { told?: Told; session?: string; reason: string } => ({
  reason: 'The picture of your document is blurred.',
}));

const photos = new Map<string, Photo>();
paths.set('identity-documents', ({ response, url: { pathname } }) => {
  const photo = photos.get(pathname.split('/')[2] ?? '');
  if (!photo) return response.writeHead(404).end();
  response.writeHead(200, { 'Content-Type': photo.contentType, 'Cache-Control': 'no-store' });
  return response.end(Buffer.from(photo.base64, 'base64'));
});

const islands = [
  ['New Providence', 'NP'],
  ['Grand Bahama', 'GB'],
  ['Abaco', 'AB'],
  ['Eleuthera', 'EL'],
];
const ethnicGroups = ['African', 'Asian', 'Caucasian', 'Hispanic', 'Other'];

/** Another member has this number. */
const takenNumber = '000000000';

const levelLimits = (level: 'new' | 'verified', type: AccountType, hold: number) => {
  const { day, month } = limitsAt(level, type);
  return {
    currency,
    limitTransactionPerDay: day && toAmount(day),
    limitTransactionPerMonth: month && toAmount(month),
    limitHold: hold,
  };
};
const limitsByLevel = (type: AccountType, unverified: number, verified: number) => ({
  LEVEL1: levelLimits('new', type, unverified),
  LEVEL2: levelLimits('verified', type, verified),
});

answerMembers({
  getKycLimitInfo: () => ({
    VP: limitsByLevel('VP', 500, 15_000),
    SD: limitsByLevel('SD', 500, 20_000),
    CC: limitsByLevel('CC', 0, 0),
  }),
  getAccountLimitInfo({ input, member }) {
    const card = cardOf(member, input.token);
    const limits = limitsOf(member, card);
    const spent = spentWith(member, card);
    const isVerified = member.kycStatus === 'APPROVED_VERIFIED';
    return {
      currency,
      level: isVerified ? 'LEVEL2' : 'LEVEL1',
      limitTransactionPerDay: limits.day && toAmount(limits.day),
      transactionPerDay: toAmount(spent.day),
      limitTransactionPerMonth: limits.month && toAmount(limits.month),
      transactionPerMonth: toAmount(spent.month),
    };
  },

  findCountriesWithStatesAndCities: () => [
    {
      name: bahamas.country,
      alpha2Code: bahamas.alpha2Code,
      numericCode: '044',
      listState: islands.map(([name, alpha2Code]) => ({ name, alpha2Code })),
    },
  ],
  getCodeOptionDataByOptionType: ({ input }) =>
    ethnicGroups.map((optionData, index) => ({
      optionType: input.optionType,
      optionId: index + 1,
      optionData,
    })),

  kycVerification({ input, world, member }) {
    if (input.ssn === takenNumber) throw new Refusal('kyc_ssn_has_been_registered');
    const submission = submissionOf(member);
    const addresses: Told = {};
    for (const side of ['image', 'backImage']) {
      const photo = input[side] as Photo | null;
      const name = `${member.idUsers}-${side}-${world.nextId()}`;
      if (photo) photos.set(name, photo);
      addresses[side] = photo
        ? `${world.address}/identity-documents/${name}`
        : submission.told?.[side];
    }
    if (!addresses.image) throw new Refusal('kyc_document_missing', 'There is no document.');
    submission.told = { ...input, ...addresses };
    member.kycStatus = 'PENDING';
    return 'SUCCESS';
  },
  updateAccount({ input, member }) {
    const {
      fullName,
      birthDay: dob,
      gender,
      island: state,
      streetAddress: street,
    } = input.accountModel as Told;
    submissionOf(member).told = { fullName, dob, gender, state, street };
    member.kycStatus = 'PENDING';
    return { message: 'SUCCESS' };
  },
  infoResubmitKyc: ({ member }) => ({
    englishContent: submissionOf(member).reason,
    spanishContent: '',
    kycStatus: member.kycStatus,
    isResubmit: true,
  }),
  getKycInfoByEmail: ({ member }) => ({
    fullName: `${member.fname} ${member.lname}`,
    ...submissionOf(member).told,
  }),

  initiateKycSession({ world, member }) {
    const session = String(world.nextId());
    submissionOf(member).session = session;
    // In a browser the vendor's screens are a page of the sandbox.
    return { token: `${world.address}/identity-vendor/${session}` };
  },
  finalizeKycSession({ input, member }) {
    if (input.workflowExecutionId !== submissionOf(member).session)
      throw new Refusal('kyc_session_unknown', 'The vendor knows no such session.');
    member.kycStatus = 'PENDING';
    return 'SUCCESS';
  },
});

declare module '../control' {
  interface MemberChange {
    /** Whoever looks at the member's documents has come to an end. */
    judgeIdentity?: 'APPROVED_VERIFIED' | 'REJECTED';
  }
}
whenChanged({
  judgeIdentity(member, verdict, world) {
    member.kycStatus = verdict;
    pushTo(world, member, {
      title: 'KYC Verification',
      body:
        verdict === 'REJECTED'
          ? 'Your documents could not be accepted.'
          : 'Your identity is verified.',
      data: { pushType: '26', dataKyc: verdict },
    });
  },
});
