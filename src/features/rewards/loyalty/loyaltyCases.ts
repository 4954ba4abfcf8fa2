import { CardGQL, defineCase } from '@/api';
import { memberId } from '@/core';
import type { PageAsked } from '@/common-ui';

/** The stamp and punch cards that the member holds with merchants. */
export const getLoyaltyCards = defineCase(
  'LoyaltyCards/getLoyaltyCards',
  CardGQL.GetPunkPlimSpecialforUserWallet,
  {
    input: ({ keyword = '', pageIndex, pageSize }: PageAsked & { keyword?: string }) => ({
      fkUser: memberId(),
      keyword,
      pageIndex,
      pageSize,
    }),
    takes: ({ result }) => result ?? [],
  },
);

type WantedCode = { idCampaignSpecail: unknown; idCoupon: unknown; keyStore?: string };

/** The code by which a merchant punches a card, or redeems a full one. */
export const punchCardQRCodeDetail = defineCase(
  'LoyaltyCards/punchCardQRCodeDetail',
  CardGQL.PunchCardQRCodeDetail,
  {
    input: ({ idCampaignSpecail, idCoupon, keyStore = '' }: WantedCode) => ({
      fkUser: memberId(),
      idCampaignSpecail: Number(idCampaignSpecail),
      idCoupon: Number(idCoupon),
      keyStore,
    }),
    takes({ result }) {
      const { generationCode, qrCode } = result?.[0] ?? {};
      if (!generationCode) throw new Error('The answer has no code');
      return { generationCode: String(generationCode).toUpperCase(), qrCode };
    },
  },
);
