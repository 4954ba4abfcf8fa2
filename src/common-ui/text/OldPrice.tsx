import { StyleSheet } from 'react-native';
import { translate } from '@/core';
import { spokenAs } from '../helpers/spokenAs';
import { Text, type TextProps } from '.';

type OldPriceProps = Omit<TextProps, 'children'> & { children: string };

/** Struck through, which nobody hears: so it says that it is the price of before. */
export const OldPrice = ({ children, ...rest }: OldPriceProps) => (
  <Text {...rest} {...spokenAs(translate('oldPrice', { price: children }))} style={styles.struck}>
    {children}
  </Text>
);

const styles = StyleSheet.create({ struck: { textDecorationLine: 'line-through' } });
