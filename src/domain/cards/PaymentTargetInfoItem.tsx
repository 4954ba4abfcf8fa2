import { StyleSheet } from 'react-native';
import { AppConfig, scaled, scaledSize, toMoneyString } from '@/core';
import { LightTheme, Loading, SkeletonPlaceholder, ToCome } from '@/common-ui';
import type { CardRecord } from './cardRecord';
import { SourceRow, type SourceRowProps } from './SourceRow';
import { sourceOf } from './source';
import { translate } from './texts';
import type { Lack } from './useOwnCard';

export const PaymentTargetVariant = {
  card: 'card',
  store: 'store',
  email: 'email',
  point: 'point',
} as const;

type PaymentTargetInfoItemProps = Pick<
  SourceRowProps,
  'isSelected' | 'disabled' | 'onPress' | 'style' | 'testID'
> &
  Lack & {
    variant?: keyof typeof PaymentTargetVariant;
    card?: CardRecord;
    email?: string;
    point?: { getCurrentPoint?: unknown };
    isFetchingPoint?: boolean;
    isLoading?: boolean;
    hasErrorMessage?: boolean;
    messageError?: string;
  };

const { icons } = LightTheme.components;

function contentOf({ variant, card, email, point }: PaymentTargetInfoItemProps) {
  if (variant === 'email') return { title: email, icon: icons.sandDollarCardIcon };
  if (variant === 'point')
    return {
      title: translate('payment.loadWithPoints.yourPoints'),
      subTitle: point && toMoneyString(point.getCurrentPoint, { forceDecimalDigits: false }),
      icon: icons.iconPoint,
    };
  if (variant !== 'store' && card) return sourceOf(card);
  return {
    title: translate('payment.cashAtStore'),
    subTitle: translate('payment.cashAtStoreDesc', { appName: AppConfig.APP_NAME }),
    icon: icons.storeIcon,
  };
}

/** One end of a money movement: a card, cash at a store, an address or the member's points. */
export function PaymentTargetInfoItem(props: PaymentTargetInfoItemProps) {
  const { isSelected, disabled, onPress, style, testID } = props;
  const { card, isLoading, variant, isFetchingPoint, hasErrorMessage } = props;
  const row = { isSelected, disabled, onPress, style, testID };
  if (props.isNone) return <SourceRow {...row} title={translate('noCardFound')} />;
  if (isLoading && !card)
    return (
      <SourceRow {...row}>
        <ToCome retry={props.retry}>{skeleton}</ToCome>
      </SourceRow>
    );
  const isCounting = variant === 'point' && isFetchingPoint;
  return (
    <SourceRow
      {...contentOf(props)}
      {...(isCounting && { subTitle: undefined })}
      {...row}
      problem={
        hasErrorMessage
          ? (props.messageError ?? translate('msgNotSupportPaymentMethod'))
          : undefined
      }
    >
      {isCounting && (
        <Loading size="small" color={LightTheme.colors.primary} style={styles.counting} />
      )}
    </SourceRow>
  );
}

const skeleton = (
  <SkeletonPlaceholder>
    <SkeletonPlaceholder.Item height={20} width="80%" />
    <SkeletonPlaceholder.Item height={18} width="50%" marginTop={4} />
  </SkeletonPlaceholder>
);

const styles = StyleSheet.create({
  counting: { alignSelf: 'flex-start', height: scaledSize.scale(16), marginTop: scaled(2) },
});
