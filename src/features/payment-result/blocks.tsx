import { useCallback } from 'react';
import { useFocusEffect } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { NavigationService, scaled, scaledSize } from '@/core';
import { Image, LightTheme, Text } from '@/common-ui';
import { backButton } from '@/platform/back';

function goHome() {
  NavigationService.navigateWithoutAuthentication('HomeTab');
  return true;
}

/** From a result there is no way back into what led to it: the back button leads home. */
export function useWayHome() {
  useFocusEffect(useCallback(() => backButton.subscribe(goHome), []));
}

type PartyProps = {
  image?: string | number | null;
  thumbnail?: string | null;
  isMember?: boolean;
  name?: string | null;
  lines?: { text?: string | null; testID?: string }[];
  testIDs?: { whole?: string; image?: string; name?: string };
};

/** Whoever had the money, or gave it. */
export const Party = ({ image, thumbnail, isMember, name, lines = [], testIDs }: PartyProps) => (
  <View style={styles.party} testID={testIDs?.whole}>
    <Image
      source={typeof image === 'number' ? image : { uri: image ?? undefined }}
      thumbnail={thumbnail ? { uri: thumbnail } : undefined}
      variant={isMember ? 'avatar' : 'default'}
      rounded
      style={styles.picture}
      testID={testIDs?.image}
    />
    <Text variants="h6" textAlignCenter testID={testIDs?.name}>
      {name}
    </Text>
    {lines.map(
      ({ text, testID }, index) =>
        !!text && (
          <Text
            key={index}
            variants="body"
            color={colors.secondaryText}
            textAlignCenter
            numberOfLines={2}
            testID={testID}
          >
            {text}
          </Text>
        ),
    )}
  </View>
);

type DetailProps = { label: string; value: string | null | undefined; testID: string };

/** A line of the details; without a value there is none. */
export function Detail({ label, value, testID }: DetailProps) {
  const text = value?.trim();
  if (!text) return null;
  return (
    <View style={styles.detail}>
      <Text
        variants="bodyLarge"
        color={colors.secondaryText}
        style={styles.label}
        testID={`${testID}_label`}
      >
        {label}
      </Text>
      <Text
        variants="bodyLargeBold"
        numberOfLines={100}
        ellipsizeMode="head"
        style={styles.value}
        testID={`${testID}_value`}
      >
        {text}
      </Text>
    </View>
  );
}

const { colors, sizes, space } = LightTheme;
const side = scaledSize.moderateScale(sizes[16]);

const styles = StyleSheet.create({
  party: { alignItems: 'center', gap: scaled(space[1]) },
  picture: { width: side, height: side, marginBottom: scaled(space[1]) },
  detail: { flexDirection: 'row', justifyContent: 'space-between', gap: scaled(space[4]) },
  label: { minWidth: '20%' },
  value: { flexShrink: 1, textAlign: 'right' },
});
