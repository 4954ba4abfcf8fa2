import { translatorOf } from '@/core';

export const translate = translatorOf({
  wallet: {
    pointsTab: {
      pointsBalance: 'Points Balance',
      myRewards: 'My Rewards',
      howToEarnPoints: 'How to earn Points',
      pointRedemption: 'Point Redemption',
      rewardOptions: 'Reward Options',
    },
  },
  loyaltyCards: {
    noCardsFound: 'No cards found',
    collectStamp: {
      one: 'Collect 1 stamp to earn {{amount}} Gift Card',
      other: 'Collect {{stamp}} stamps to earn {{amount}} Gift Card',
    },
    collectPunch: {
      one: 'Collect 1 punch to earn a reward',
      other: 'Collect {{punch}} punches to earn a reward',
    },
    collected: '{{count}} of {{all}} collected',
  },
  punchCardDetail: {
    title: 'Punch Card Details',
    showCodeToRedeem: 'Show this code to redeem',
    name: 'Name',
    description: 'Description',
  },
  giftCardDetail: { copiedToClipboard: 'Copied' },
});
