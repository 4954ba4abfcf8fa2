import { type ComponentProps, Fragment, type ReactNode } from 'react';
import { Container, Failed, Header } from '@/common-ui';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { usePaymentCards } from '@/domain/cards/usePaymentCards';
import { PaymentConfirmation } from './PaymentConfirmation';
import type { Payer } from './useCardPayment';

type WithPaymentCardsProps = Pick<
  ComponentProps<typeof PaymentConfirmation>,
  'headerTitle' | 'testIDs'
> & {
  /** Those of the member's cards that can pay, in their order; all of them when left out. */
  pick?: (cards: CardRecord[]) => CardRecord[];
  /** Whether the cards that are known already are too many to begin with: the server names those that pay. */
  waitsForServer?: boolean;
  children: (payer: Payer) => ReactNode;
};

/** Draws a payment's confirmation once there are cards to pay with, or none for certain. */
export function WithPaymentCards(props: WithPaymentCardsProps) {
  const { pick = (cards) => cards, waitsForServer, children, ...confirmation } = props;
  const { cards: known, isTold, isWaiting, hasFailed, askAgain } = usePaymentCards();
  const cards = pick(known);
  if (hasFailed && !cards.length)
    return (
      <Container>
        <Header title={props.headerTitle} />
        <Failed retry={askAgain} />
      </Container>
    );
  if (isWaiting && (waitsForServer || !cards.length))
    return <PaymentConfirmation {...confirmation} isLoad />;
  return (
    // Cards that come late are paid with as if they had been there.
    <Fragment key={String(!!cards.length)}>
      {children({ cards, isTold, askCardsAgain: askAgain })}
    </Fragment>
  );
}
