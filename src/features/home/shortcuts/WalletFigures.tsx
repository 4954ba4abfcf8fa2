import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppService, scaled, toMoneyString, unknownFigure } from '@/core';
import { LightTheme, Loading, Text, Touchable, withIconResizeHOC } from '@/common-ui';
import { paymentShortcutSelectors } from '@/domain/points/balanceSlice';
import type { SectionProps } from '../section';
import { translate } from '../texts';

type FigureProps = Pick<SectionProps, 'isLoading'>;

const hidden = '✱✱✱✱✱✱';
const spinner = <Loading size="small" scale={0.6} />;

export function Balance({ isLoading }: FigureProps) {
  const [isShown, setShown] = useState(false);
  const { balance, currency } = useSelector(paymentShortcutSelectors.getBalanceShortcut);
  const amount =
    balance === undefined
      ? unknownFigure
      : toMoneyString(balance, { symbol: currency || AppService.instance.currency });
  return (
    <Touchable
      aria-label={translate(isShown ? 'home.hideBalance' : 'home.showBalance')}
      aria-expanded={isShown}
      onPress={() => setShown(!isShown)}
      style={styles.group}
      testID="home_balance"
    >
      {withIconResizeHOC(isShown ? icons.visibilityOnCustom : icons.visibilityOffCustom, {
        s: 16,
        color: colors.primary,
      })}
      {isShown && balance === undefined && isLoading ? (
        spinner
      ) : (
        <Text variants={isShown ? 'bodyBold' : 'caption'} style={!isShown && styles.hidden}>
          {isShown ? amount : hidden}
        </Text>
      )}
    </Touchable>
  );
}

export function Points({ isLoading }: FigureProps) {
  const { currentPoint } = useSelector(paymentShortcutSelectors.getPointShortcut);
  const figure =
    currentPoint === undefined
      ? unknownFigure
      : toMoneyString(currentPoint, { forceDecimalDigits: false });
  return (
    <View style={styles.group}>
      {withIconResizeHOC(icons.crown, { s: 16 })}
      {currentPoint === undefined && isLoading ? (
        spinner
      ) : (
        <Text variants="bodyBold" testID="home_points">
          {`${figure} ${translate('home.paymentShortcuts.points')}`}
        </Text>
      )}
    </View>
  );
}

const { colors, components, space } = LightTheme;
const { icons } = components;

const styles = StyleSheet.create({
  group: { flexDirection: 'row', alignItems: 'center', minHeight: 44, gap: scaled(space[2]) },
  hidden: { letterSpacing: scaled(1.5) },
});
