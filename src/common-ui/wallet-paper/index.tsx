import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaledSize } from '@/core';
import { SvgText } from '@/icons';
import { typeStyle } from '../text/variants';
import { Touchable, type TouchableProps } from '../touchable';
import { BACKGROUND, fetchWalletItemHeights, ITEM, WalletTabItemWidth } from './heights';

type WalletItemFrameProps = Omit<TouchableProps, 'children' | 'style'> & {
  /** The SVG text of the paper that it is printed on. */
  paper: string;
  children: ReactNode;
};

/** A wide card of the wallet: a coupon, a ticket, or what stands in for one. */
export function WalletItemFrame({ paper, children, ...rest }: WalletItemFrameProps) {
  const heights = fetchWalletItemHeights();
  const height = Math.max(scaledSize.scale(heights[ITEM]), lowest);
  // On every screen the paper's edge and its shadow are seen around the item, and cover no other one.
  const paperHeight = Math.min(
    Math.max(scaledSize.verticalScale(scaledSize.scale(heights[BACKGROUND])), height + 2 * margin),
    height + 2.5 * margin,
  );
  const content = (
    <>
      <SvgText
        text={paper}
        width={width + 2 * margin}
        height={paperHeight}
        fit="fill"
        style={[styles.paper, { top: (height - paperHeight) / 2 }]}
      />
      {children}
    </>
  );
  const look = [styles.item, { height }];
  return rest.onPress ? (
    <Touchable {...rest} style={look}>
      {content}
    </Touchable>
  ) : (
    <View testID={rest.testID} style={look}>
      {content}
    </View>
  );
}

const width = scaledSize.scale(WalletTabItemWidth);
const margin = scaledSize.scale(6);
/** Lines of text don't shrink with the screen: a title of two, and two below it, are seen whole. */
const lowest = (['bodyLargeBold', 'bodyLargeBold', 'bodyBold', 'caption'] as const).reduce(
  (height, variants) => height + Number(typeStyle({ variants }).lineHeight),
  2 * margin,
);

const styles = StyleSheet.create({
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    width,
    gap: scaledSize.scale(12),
    paddingHorizontal: scaledSize.scale(16),
  },
  paper: { position: 'absolute', left: -margin },
});
