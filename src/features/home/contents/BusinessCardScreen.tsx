import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { openCallDial, scaled } from '@/core';
import {
  floatingButton,
  Header,
  Image,
  ImageBase,
  LightTheme,
  SkeletonPlaceholder,
  Text,
  ToCome,
  Touchable,
  useInsets,
  useStatusBar,
  withIconResizeHOC,
} from '@/common-ui';
import { useBusinessCard } from './useBusinessCard';

type GroundProps = { picture: string; under: number };

/** What lies behind the card, out of focus: the same picture at the same place. */
function BlurredGround({ picture, under }: GroundProps) {
  const { width, height } = useWindowDimensions();
  const place = { position: 'absolute', left: -edge, bottom: -under, width, height } as const;
  return <ImageBase source={{ uri: picture }} blurRadius={10} style={place} />;
}

/** A merchant's card over its picture. The name leads to the store, the number to a call. */
export default function BusinessCardScreen() {
  const { isToCome, retry, plimName, nameCate, cityName, phone, ...card } = useBusinessCard();
  const { bottom } = useInsets();
  useStatusBar('light');
  const under = bottom + scaled(space[20]);
  return (
    <View style={styles.screen}>
      {!!card.picture && (
        <ImageBase source={{ uri: card.picture }} priority="high" style={StyleSheet.absoluteFill} />
      )}
      <ImageBase source={images['business-card-backdrop']} style={StyleSheet.absoluteFill} />
      <Header translucent isDark backIconProps={floatingButton(icons.whiteBackIcon)} />
      <View style={[styles.card, { bottom: under }]}>
        {!!card.picture && <BlurredGround picture={card.picture} under={under} />}
        {isToCome ? (
          <View style={retry && styles.failed}>
            <ToCome retry={retry}>
              <SkeletonPlaceholder style={styles.upper}>
                <SkeletonPlaceholder.Item width="70%" height={28} />
                <SkeletonPlaceholder.Item width="40%" height={20} />
              </SkeletonPlaceholder>
            </ToCome>
          </View>
        ) : (
          <>
            <View style={styles.upper}>
              <Touchable aria-label={card.label} onPress={card.goToStoreDetail} style={styles.row}>
                <Image
                  variant="avatar"
                  rounded
                  source={{ uri: card.icon }}
                  thumbnail={images['image-default']}
                  style={styles.icon}
                />
                <Text variants="h5" color={colors.white} style={styles.text}>
                  {plimName}
                </Text>
              </Touchable>
              <Text variants="h6" color={colors.white}>
                {nameCate}
              </Text>
            </View>
            <View style={styles.lower}>
              <View style={styles.row}>
                {withIconResizeHOC(icons.locationFillWhite, { s: 24 })}
                <Text
                  variants="bodyLarge"
                  color={colors.white}
                  numberOfLines={2}
                  style={styles.text}
                >
                  {cityName}
                </Text>
              </View>
              {!!phone && (
                <Touchable onPress={() => void openCallDial(phone)} style={styles.row}>
                  {withIconResizeHOC(icons.phoneFillWhite, { s: 24 })}
                  <Text variants="bodyLarge" color={colors.white}>
                    {phone}
                  </Text>
                </Touchable>
              )}
            </View>
          </>
        )}
      </View>
    </View>
  );
}

const { colors, components, images, space } = LightTheme;
const { icons } = components;
const side = scaled(space[13]);
const edge = scaled(space[4]);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.black },
  card: {
    position: 'absolute',
    left: edge,
    right: edge,
    overflow: 'hidden',
    borderRadius: scaled(28),
  },
  upper: {
    gap: scaled(space[3]),
    padding: scaled(space[4]),
    backgroundColor: colors.black60,
  },
  lower: {
    padding: scaled(space[4]),
    paddingVertical: scaled(space[2]),
    backgroundColor: colors.primary,
  },
  failed: { backgroundColor: colors.white },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44, gap: scaled(space[3]) },
  icon: { width: side, height: side, borderWidth: 2, borderColor: colors.white },
  text: { flexShrink: 1 },
});
