import { useState } from 'react';
import { useSelector } from 'react-redux';
import { AppService, useRouteParams, unknownFigure } from '@/core';
import { Note, useAppear } from '@/common-ui';
import { useOwnCard } from '@/domain/cards/useOwnCard';
import { paymentShortcutSelectors } from '@/domain/points/balanceSlice';
import { findPoint } from '@/domain/points/pointCases';
import { getMinPointToConvert } from '../loadCases';
import { translate } from '../texts';
import { AllPoints } from './AllPoints';
import { LoadAmount } from './LoadAmount';
import { convertPoints } from './ways';

/** The member's points become money on the cash card. */
export default function PointsScreen() {
  const { targetCard } = useRouteParams<'loadWithPointsScreen'>();
  const { card: target = {}, lack } = useOwnCard(targetCard);
  const { currentPoint } = useSelector(paymentShortcutSelectors.getPointShortcut);
  // Payments may have earned parts of a point. Only whole ones become money.
  const most = Math.floor(currentPoint ?? 0);
  const [fewest, setFewest] = useState<number>();
  useAppear(() => void findPoint({}));
  async function learnFewest() {
    if (fewest !== undefined) return;
    const outcome = await getMinPointToConvert();
    if (outcome.kind === 'accepted') setFewest(outcome.result);
  }
  return (
    <LoadAmount
      way={convertPoints(target, fewest, learnFewest)}
      source={{}}
      target={target}
      lack={lack}
      from={{
        variant: 'point',
        point: { getCurrentPoint: currentPoint },
        isFetchingPoint: currentPoint === undefined,
      }}
      entry={{
        currency: '',
        rightlabel: translate('payment.loadWithPoints.points'),
        forceDecimalDigits: false,
      }}
      totalTitle={translate('payment.loadWithPoints.youWillGet')}
      buttonTestID="load_with_points_button"
    >
      {({ amount, figures, isPaying, changeAmount }) => (
        <>
          <AllPoints
            isOn={!!amount && amount === most}
            disabled={isPaying || !most}
            onToggle={(isOn) => changeAmount(isOn ? String(most) : null)}
          />
          <Note testID="load_card_exchange_rate">
            {translate('payment.loadWithPoints.exchangeText')}
            {`${AppService.instance.currency} ${figures?.rate ?? unknownFigure}`}
          </Note>
        </>
      )}
    </LoadAmount>
  );
}
