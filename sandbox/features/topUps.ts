import { answerMembers, type MembersQuestion } from '../operations';
import { pictureAddress } from '../pictures';
import type { World } from '../world';
import { cardBySubsection } from '../world/cards';
import { addTransaction } from '../world/history';
import { moveMoney } from '../world/ledger';
import { currency, toAmount, toCents } from '../world/money';
import { checkPin } from '../world/paying';
import { isPhoneIn, phoneIn } from '../world/phones';
import { Refusal } from '../world/refusal';

type Plan = { code: string; name: string; description: string; price: number };

/** Amounts are in cents; a bound of 0 is none. */
const providers = [
  { code: 'IM', name: 'Island Mobile', min: 500, max: 10_000 },
  { code: 'RT', name: 'Reef Telecom', min: 0, max: 0 },
  { code: 'AL', name: 'Palm Wireless', min: 200, max: 5_000 },
];
const plans: Plan[] = [
  { code: 'WEEK', name: 'A Week of Talk', description: '7 days, 2 GB', price: 1_000 },
  { code: 'MONTH', name: 'A Month of All', description: '30 days, 20 GB', price: 2_500 },
  { code: 'DAY', name: 'A Day of Data', description: '24 hours, 1 GB', price: 300 },
];
/** Owed on every phone. */
const debt = 1_000;

/** To whom the members have given something before. */
const phonesIn = ({ tenant }: World, most: unknown) =>
  ['0177', '0178'].slice(0, Number(most)).map((end) => phoneIn(tenant, end));

function checkPhone({ tenant }: World, phone: unknown) {
  if (!isPhoneIn(tenant, phone)) throw new Refusal('1012061', 'There is no such phone.');
}
function providerOf({ serviceProviderCode }: Record<string, unknown>) {
  const provider = providers.find(({ code }) => code === serviceProviderCode);
  if (!provider) throw new Refusal('provider_not_found', 'There is no such provider.');
  return provider;
}
function planOf({ productCode }: Record<string, unknown>) {
  const plan = plans.find(({ code }) => code === productCode);
  if (!plan) throw new Refusal('plan_not_found', 'This plan is no longer sold.');
  return plan;
}

const written = ({ price, ...plan }: Plan) => ({ ...plan, price: toAmount(price), currency });
const group = (name: string, ...subDatas: object[]) => ({ name, currency, subDatas });

/** What the phone gets is paid by the card that the member named. */
function sell({ input, world, member }: MembersQuestion, amount: number) {
  checkPhone(world, input.phone);
  checkPin(member, input.pin, '1011006');
  const card = cardBySubsection(member, input.walletSubsection);
  const { name } = providerOf(input);
  moveMoney(world, { what: 'top-up', from: card, to: name, amount });
  const transaction = addTransaction(world, member, card, {
    category: 'top_up',
    type: 'TopupTransaction',
    target: name,
    amount: -amount,
  });
  return { receiptId: transaction.referenceId, amount: toAmount(amount), phone: input.phone };
}

answerMembers({
  getServiceProviders: ({ world }) =>
    providers.map(({ code, name, min, max }) => ({
      code,
      name,
      logo: pictureAddress(world, name, 'logo'),
      constraints: { topUpAmountRange: { min: toAmount(min), max: toAmount(max) } },
    })),
  getPhoneMinuteTopUpSuggestion: ({ input, world }) => ({
    phoneNumbers: phonesIn(world, input.phoneLimit),
    topUpAmounts: { currency, values: [5, 10, 20, 50] },
  }),
  getMobilePlanTopUpSuggestion: ({ input, world }) => ({
    phoneNumbers: phonesIn(world, input.phoneLimit),
  }),
  getMobilePlanServices({ input, world }) {
    checkPhone(world, input.phone);
    providerOf(input);
    const [week, month, day] = plans.map(written);
    return [
      group('CURRENT_PLAN', group('By the month', month!), week!),
      group('FUTURE_PLAN', week!, month!),
      day!,
    ];
  },
  createMobilePlanTransferForm({ input, world }) {
    checkPhone(world, input.phone);
    const { price, description } = planOf(input);
    return {
      mobilePlanPayment: {
        description,
        phone: input.phone,
        currentDebt: toAmount(debt),
        price: toAmount(price),
        grandTotal: toAmount(price),
        currency,
      },
    };
  },
  conductMobilePlanTransfer: (asked) => sell(asked, planOf(asked.input).price),
  conductPhoneTopupMinuteTransfer(asked) {
    const { min, max } = providerOf(asked.input);
    const amount = toCents(asked.input.amount);
    if (amount < min || (max && amount > max))
      throw new Refusal('invalid_amount', 'Amount entered is not valid.');
    return sell(asked, amount);
  },
});
