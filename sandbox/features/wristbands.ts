/*
 * Lists, shows, changes and unlinks a member's wristbands, which share the balance of the member's
 * SD card. The operations and the control change work on one array per member, and alter it and
 * its bands in place, so that later requests see the result. Answers go out through recordOf,
 * which joins a band with its member and card.
 */
import { whenChanged } from '../control';
import { answerMembers, type Input } from '../operations';
import { pageOf } from '../pages';
import { kept } from '../world/kept';
import type { Member } from '../world/members';
import { currency, toAmount } from '../world/money';
import { Refusal } from '../world/refusal';

/**
 * The limits are unknown because they are stored and returned just as a request sends them.
 */
type Wristband = {
  bandId: string;
  wearer: string;
  isActive: boolean;
  /** In amounts; null where there is none. */
  daily: unknown;
  weekly: unknown;
  monthly: unknown;
};

const wearers = ['Ann', 'Ben', 'Cleo'];

/**
 * Bands at even positions start active and those at odd ones inactive. The wearers repeat after
 * three, so index 3 is Ann again.
 */
const wristbandsOf = kept(({ idUsers, isBusy }: Member) =>
  Array.from({ length: isBusy ? 45 : 2 }, (_, index): Wristband => ({
    bandId: `band-${idUsers}-${index}`,
    wearer: wearers[index % wearers.length]!,
    isActive: index % 2 === 0,
    daily: 100,
    weekly: null,
    monthly: 500,
  })),
);

const sandDollarCardOf = ({ cards }: Member) =>
  cards.find(({ accountType }) => accountType === 'SD');

/**
 * Works without an SD card too: the balance is then 0, and last4 and accountId are undefined. The
 * monthly limit goes out as spendingLimit.
 */
function recordOf(member: Member, band: Wristband) {
  const card = sandDollarCardOf(member);
  return {
    bandId: band.bandId,
    firstName: band.wearer,
    lastName: member.lname,
    phone: member.phoneNumber,
    sdQr: `sanddollar:${band.bandId}`,
    sdAddress: `${band.bandId}@sanddollar.example`,
    sdBalance: toAmount(card?.balance ?? 0),
    last4: card?.last4,
    currency,
    accountId: card?.accountId,
    status: band.isActive ? 'ACTIVE' : 'INACTIVE',
    linkedDate: Date.UTC(2026, 2, 14, 15, 30),
    dailyLimit: band.daily,
    weeklyLimit: band.weekly,
    spendingLimit: band.monthly,
  };
}

/**
 * Returns the stored band itself, not a copy, which is what lets setDetailWristBand change it by
 * assignment.
 */
function bandOf(member: Member, { bandId }: Input) {
  const band = wristbandsOf(member).find((known) => known.bandId === bandId);
  if (!band) throw new Refusal('device_not_found', 'There is no such wristband.');
  return band;
}

answerMembers({
  getLinkedDevices: ({ input, member }) =>
    input.accountId === sandDollarCardOf(member)?.accountId
      ? pageOf(wristbandsOf(member), input).map((band) => recordOf(member, band))
      : [],
  getDetailWristBand: ({ input, member }) => recordOf(member, bandOf(member, input)),
  setDetailWristBand({ input, member }) {
    const band = bandOf(member, input);
    const wanted = input.wristBandUpdateRequestDto as Input;
    // Whatever isn't exactly 'ACTIVE' turns the band off, a missing status included.
    band.isActive = wanted.status === 'ACTIVE';
    // The three limits are replaced together, so one that the request leaves out isn't kept.
    band.daily = wanted.daily_limit;
    band.weekly = wanted.weekly_limit;
    band.monthly = wanted.spending_limit;
    return recordOf(member, band);
  },
  unlink({ input, member }) {
    const bands = wristbandsOf(member);
    // An unknown band throws in bandOf before splice runs. Otherwise indexOf would give -1, and
    // splice would remove the last band.
    bands.splice(bands.indexOf(bandOf(member, input)), 1);
    return 'OK';
  },
});

declare module '../control' {
  interface MemberChange {
    /** What has changed of each, from the first on; those behind them are gone. */
    wristbands?: Partial<Wristband>[];
  }
}
whenChanged({
  wristbands(member, changes) {
    const bands = wristbandsOf(member);
    // Can shorten the list but not lengthen it: one change for two bands leaves the first, and
    // five changes for two bands leave both, the other three being ignored.
    bands.length = Math.min(bands.length, changes.length);
    // Copies only the fields that are given, so an empty object keeps a band as it is.
    bands.forEach((band, index) => Object.assign(band, changes[index]));
  },
});
