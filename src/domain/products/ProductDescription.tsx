import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import { concatTestID, LightTheme, SeeMoreButton, Text, TextMeter, Touchable } from '@/common-ui';
import { translate } from './texts';

type ProductDescriptionProps = { description: string; title?: string; testID?: string };

const mostLines = 11;

/** A text under its title. A long one starts cut short, and the member decides how much of it shows. */
export function ProductDescription({
  description,
  title = translate('buyProduct.productDetail.productDescription'),
  testID = '',
}: ProductDescriptionProps) {
  const [isLong, setLong] = useState(false);
  const [isWhole, setWhole] = useState(false);
  const isCut = isLong && !isWhole;

  return (
    <View>
      <Text
        variants="bodyLargeBold"
        role="heading"
        style={styles.title}
        testID={concatTestID(testID, 'productDescription')}
      >
        {title}
      </Text>
      <View>
        <View style={isCut && styles.cut}>
          <Text variants="bodyLarge" testID={concatTestID(testID, 'description')}>
            {description}
          </Text>
        </View>
        <TextMeter variants="bodyLarge" lines={mostLines} onMeasure={setLong}>
          {description}
        </TextMeter>
      </View>
      {isCut && (
        <View style={styles.more}>
          <SeeMoreButton
            onPress={() => setWhole(true)}
            testID={concatTestID(testID, 'seeMoreButton')}
          />
        </View>
      )}
      {isLong && isWhole && (
        <Touchable
          onPress={() => setWhole(false)}
          style={styles.less}
          testID={concatTestID(testID, 'seeLessButton')}
        >
          <Text variants="bodyBold" color={colors.primary} testID={concatTestID(testID, 'text')}>
            {translate('buyProduct.productDetail.seeLess')}
          </Text>
        </Touchable>
      )}
    </View>
  );
}

const { colors, space, styles: named } = LightTheme;
const { lineHeight } = named.body1;

const styles = StyleSheet.create({
  title: { marginBottom: scaled(space[3]) },
  cut: { maxHeight: mostLines * lineHeight, overflow: 'hidden' },
  // The fade lies over the last lines that show.
  more: { marginTop: -scaledSize.verticalScale(40) },
  less: {
    height: scaledSize.verticalScale(48),
    alignItems: 'center',
    justifyContent: 'center',
  },
});
