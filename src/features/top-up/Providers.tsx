import { ScrollView, StyleSheet, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import { alpha, Image, LightTheme, SkeletonPlaceholder, Text, Touchable } from '@/common-ui';
import type { PhoneServiceProvider } from './topUpCases';
import { translate } from './texts';

type ProvidersProps = {
  providers: PhoneServiceProvider[];
  chosen?: PhoneServiceProvider;
  onChoose: (provider: PhoneServiceProvider) => void;
  testID: string;
};

/** One or two share the width; more of them scroll sideways. */
export function Providers({ providers, chosen, onChoose, testID }: ProvidersProps) {
  const isScrolled = providers.length > 2;
  const items = providers.map((provider, index) => {
    const isChosen = provider.code === chosen?.code;
    return (
      <Touchable
        key={index}
        role="radio"
        aria-checked={isChosen}
        aria-label={provider.name ?? ''}
        onPress={() => onChoose(provider)}
        style={[styles.item, isScrolled ? styles.fixed : styles.sharing, isChosen && styles.chosen]}
        testID={`${testID}_item`}
      >
        <Image source={{ uri: provider.logo ?? undefined }} rounded style={styles.logo} />
        <Text variants="bodyLargeBold" numberOfLines={1} style={styles.name}>
          {provider.name}
        </Text>
      </Touchable>
    );
  });
  const group = {
    role: 'radiogroup',
    'aria-label': translate('phoneTopUp.prepaid.provider'),
    testID,
  } as const;
  if (!isScrolled)
    return (
      <View {...group} style={styles.row}>
        {items.length ? items : <Text>{translate('phoneTopUp.prepaid.noProvider')}</Text>}
      </View>
    );
  return (
    <ScrollView
      {...group}
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.scrolled}
      contentContainerStyle={[styles.row, styles.inset]}
    >
      {items}
    </ScrollView>
  );
}

export const ServiceProvidersSkeleton = ({ testID }: { testID: string }) => (
  <View style={styles.row} testID={testID}>
    {[0, 1].map((index) => (
      <View key={index} style={[styles.item, styles.sharing]}>
        <SkeletonPlaceholder angle="leftTopToBottomRight" style={styles.block}>
          <SkeletonPlaceholder.Item width={40} height={40} borderRadius={20} />
          <SkeletonPlaceholder.Item height={18} flex={1} />
        </SkeletonPlaceholder>
      </View>
    ))}
  </View>
);

const { colors, radius, sizes, space } = LightTheme;
const height = scaledSize.verticalScale(64);

const styles = StyleSheet.create({
  scrolled: { marginHorizontal: -scaled(sizes.horizontalPadding), flexGrow: 0 },
  row: { flexDirection: 'row', gap: scaled(space[3]), minHeight: height },
  inset: { paddingHorizontal: scaled(sizes.horizontalPadding) },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(space[2]),
    height,
    paddingHorizontal: scaled(space[3]),
    borderWidth: 1,
    borderColor: colors.black12,
    borderRadius: scaled(radius.lg),
    backgroundColor: colors.white,
  },
  sharing: { flex: 1 },
  fixed: { width: scaledSize.scale(192) },
  chosen: { borderColor: colors.primary, backgroundColor: alpha(colors.primary, 0.08) },
  logo: { width: scaled(34), height: scaled(34) },
  name: { flexShrink: 1 },
  block: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: scaled(space[2]) },
});
