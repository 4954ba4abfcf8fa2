import { answerMembers } from '../operations';
import { pictureAddress } from '../pictures';
import type { World } from '../world';
import { billOf } from '../world/bill';
import { cardOf } from '../world/cards';
import { kept } from '../world/kept';
import { merchantBehind } from '../world/merchants';
import { currency, toAmount, toCents } from '../world/money';
import { pay } from '../world/paying';
import { Refusal } from '../world/refusal';

const paidWith = kept((_: World) => new Set<string>());

answerMembers({
  /** A terminal's token, such as "HARBOURCOFFEE0001 12.50 a", is good for one payment. */
  processNFC({ input, world, member }) {
    const token = String(input.nfcToken);
    const [code, amount] = token.split(' ');
    const merchant = merchantBehind(member, 'paymentCode', code);
    if (paidWith(world).has(token)) throw new Refusal('nfc_token_used', 'It was paid already.');
    const card = cardOf(member, JSON.parse(String(input.plimInfo)).cardToken);
    const bill = billOf(member, merchant, toCents(amount));
    const { id, referenceId, amount: moved } = pay(world, member, card, merchant, bill);
    paidWith(world).add(token);
    return [
      {
        status: '0',
        statusCode: 'SUCCESS',
        transactionId: id,
        referenceId,
        amount: toAmount(-moved),
        currency,
        merchantName: merchant.name,
        logo: pictureAddress(world, merchant.name, 'logo'),
      },
    ];
  },
});
