import { defineCase, defineMoneyCase, invoke, QuorraGQL } from '@/api';
import { toldFigure } from '@/core';
import type { CardRecord } from '@/domain/cards/cardRecord';
import type { Project, ProjectDetail } from './project';

/** The projects that can be given to at present. */
export const getRunningProjectListing = defineCase(
  'quorra/getRunningProjectListing',
  QuorraGQL.GetRunningProjectListing,
  {
    // A last page that is full is followed by an empty one: the totals are of no use here.
    takes: ({ result }) => result?.data ?? [],
  },
);

export const getProjectDetail = defineCase('quorra/getProjectDetail', QuorraGQL.GetProjectDetail, {
  takes({ result }): ProjectDetail {
    if (!result?.id) throw new Error('There is no such project');
    return result;
  },
});

type Donation = {
  project: Pick<Project, 'id'>;
  amount: number;
  card: CardRecord;
  pin: string;
};

export const paymentForDonateByQuorra = defineMoneyCase(
  'quorra/paymentForDonateByQuorra',
  QuorraGQL.PaymentForDonateByQuorra,
  {
    async input({ project, amount, card, pin }: Donation) {
      const id = String(project.id ?? '');
      // Who owns it is for the server to say, and whether it still takes money.
      const { result } = await invoke(QuorraGQL.VerificationProjectForDonate, { id });
      const ownerUserId = toldFigure(result?.ownerUserId);
      if (!id || !ownerUserId || String(result?.id) !== id || !card.tokenValue)
        throw new Error('The check names another project, or nobody who is paid');
      return {
        amount,
        cardToken: card.tokenValue,
        ownerUserId,
        pin,
        projectId: id,
        projectName: result?.name ?? '',
      };
    },
  },
);

/** All that the member has given so far, and to which projects most of it went. */
export const getDonationSummary = defineCase(
  'quorra/getDonationSummary',
  QuorraGQL.GetDonationSummary,
);
