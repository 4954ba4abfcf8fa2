import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CountryCode } from '@/core';
import type { IconPicture, PictureProps } from '@/icons';
import { CachedImage } from '@/platform/image-cache';
import { LightTheme } from '../../theme';
import { countryNames } from './countryNames';

// One picture of them all, cut to the flag that is wanted. Few browsers draw flags as letters do.
const codes = Object.keys(countryNames);
const columns = 16;
const rows = Math.ceil(codes.length / columns);

type FlagProps = {
  country?: Pick<CountryCode, 'alpha2Code' | 'flag'>;
  size: number;
  testID?: string;
};

/** A country's flag as a disc. Of one that we don't know, it's the picture that the server names. */
export function Flag({ country, size, testID }: FlagProps) {
  const place = codes.indexOf(country?.alpha2Code?.toUpperCase() ?? '');
  const [x, y] = [place % columns, Math.floor(place / columns)];
  return (
    <View style={[styles.disc, { width: size, height: size }]} testID={testID}>
      {place >= 0 ? (
        <CachedImage
          source={require('./flags.webp')}
          resizeMode="stretch"
          style={[
            styles.sheet,
            { width: columns * size, height: rows * size, left: -x * size, top: -y * size },
          ]}
        />
      ) : (
        typeof country?.flag === 'string' && (
          <CachedImage source={{ uri: country.flag }} style={StyleSheet.absoluteFill} />
        )
      )}
    </View>
  );
}

/** The flag as an icon, for the rows of a drawer. */
export const flagIcon = (country: CountryCode): IconPicture =>
  memo(function FlagIcon({ width = 0, testID }: PictureProps) {
    return <Flag country={country} size={width} testID={testID} />;
  });

const styles = StyleSheet.create({
  disc: { overflow: 'hidden', borderRadius: 9999, backgroundColor: LightTheme.colors.grayscale12 },
  sheet: { position: 'absolute' },
});
