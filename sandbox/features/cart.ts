import { whenChanged } from '../control';
import { answerMembers } from '../operations';
import { kept } from '../world/kept';
import type { Member } from '../world/members';

const cartOf = kept((_: Member) => ({ quantity: 2 }));

declare module '../control' {
  interface MemberChange {
    cartQuantity?: number;
  }
}
whenChanged({
  cartQuantity(member, quantity) {
    cartOf(member).quantity = quantity;
  },
});

answerMembers({
  getShoppingCartQuantity: ({ member }) => cartOf(member).quantity,
});
