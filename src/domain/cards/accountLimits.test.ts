import { AppService } from '@/core';
import { LightTheme } from '@/common-ui';
import { convertDataAccountLimitInfo } from './accountLimits';

const { colors } = LightTheme;

it('lists the limits that an account has, with what is left of them', () => {
  const limits = {
    currency: 'BSD',
    level: 'LEVEL2',
    limitTransactionPerMonth: 5000,
    limitTransactionPerYear: '40000',
    transactionPerYear: '50000',
    limitLoadPerDay: 0,
    limitHold: 1000,
    balance: 806,
  };
  const rows = (accountType: string) =>
    convertDataAccountLimitInfo(limits, accountType, LightTheme).map(({ title }) => title);
  expect(rows('VP')).toEqual(['Monthly Transaction Limit', 'Holding Limit']);
  expect(rows('SD')).toEqual(['Yearly Transaction Limit', 'Holding Limit']);
  expect(convertDataAccountLimitInfo(limits, 'SD', LightTheme)).toMatchObject([
    { usedPercent: 125, limit: 'BSD 40,000.00', remain: 'BSD -10,000.00' },
    { usedPercent: 81, limit: 'BSD 1,000.00', remain: 'BSD 194.00', color: colors.critical60 },
  ]);
});

it.each([
  [500, 50, colors.success100],
  [510, 51, colors.warning100],
  [804, 80, colors.warning100],
  [undefined, 0, colors.success100],
])('colours a limit of 1000 with %p used', (balance, usedPercent, color) => {
  const { currency } = AppService.instance;
  expect(convertDataAccountLimitInfo({ limitHold: 1000, balance }, 'VP', LightTheme)).toMatchObject(
    [{ usedPercent, color, limit: `${currency} 1,000.00` }],
  );
});
