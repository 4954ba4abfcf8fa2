import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import { LightTheme, spokenAs, withIconResizeHOC } from '@/common-ui';
import { translate } from '../texts';

type CollectedProps = {
  all: number;
  collected: number;
  /** A place on the card, counted from 1. */
  renderPlace: (place: number, isFilled: boolean) => ReactNode;
  isCentred?: boolean;
};

/** No card has more places. A figure that isn't one of a card would keep the phone busy for good. */
const most = 100;

/** The places of a card, five to a row. */
export const Collected = ({ all, collected, renderPlace, isCentred }: CollectedProps) => (
  <View
    {...spokenAs(translate('loyaltyCards.collected', { count: Math.min(collected, all), all }))}
    style={[styles.places, isCentred && styles.centred]}
  >
    {Array.from({ length: Math.min(Math.max(Math.floor(all), 0), most) }, (_, index) => (
      <View key={index} style={styles.place}>
        {renderPlace(index + 1, index < collected)}
      </View>
    ))}
  </View>
);

export const Star = ({ isFilled, size }: { isFilled: boolean; size: number }) =>
  withIconResizeHOC(isFilled ? icons.star : icons.starGrey, { s: scaledSize.moderateScale(size) });

const { icons } = LightTheme.components;

const styles = StyleSheet.create({
  places: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: scaled(LightTheme.space[2]),
  },
  centred: { justifyContent: 'center' },
  // Five times 20 % can be a hair wider than a phone's row.
  place: { width: '19.9%', alignItems: 'center' },
});
