import { StyleSheet, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import { Image, LightTheme, withIconResizeHOC } from '@/common-ui';
import { isBusiness, type Person } from './person';

type PersonPictureProps = { person: Person; side: number; badgeSide: number };

/** A person's picture. Businesses have a badge at its corner. */
export const PersonPicture = ({ person, side, badgeSide }: PersonPictureProps) => (
  <View>
    <Image
      variant="avatar"
      rounded
      source={{ uri: person.imageMedium ?? undefined }}
      style={{ width: scaledSize.scale(side), height: scaledSize.scale(side) }}
    />
    {isBusiness(person) && (
      <View style={[styles.badge, { width: scaled(badgeSide), height: scaled(badgeSide) }]}>
        {withIconResizeHOC(components.icons.storeCustom, {
          s: badgeSide * (2 / 3),
          color: colors.white,
        })}
      </View>
    )}
  </View>
);

const { borderWidths, colors, components, radius } = LightTheme;

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: borderWidths.tiny,
    borderColor: colors.grayscale12,
    borderRadius: radius.full,
    backgroundColor: colors.primary,
  },
});
