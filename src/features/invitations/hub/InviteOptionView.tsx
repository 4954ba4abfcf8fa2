import { StyleSheet, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import { LightTheme, Text, Touchable, withIconResizeHOC } from '@/common-ui';
import type { InviteKind } from '../invitation';
import { type TextKey, translate } from '../texts';

type InviteOptionViewProps = {
  /** Whose picture it has. */
  type: InviteKind;
  title: TextKey;
  description: TextKey;
  onPress?: (type: InviteKind) => void;
  testID?: string;
};

/** One kind of invitation, as a card. */
export const InviteOptionView = ({
  type,
  title,
  description,
  onPress,
  testID = type,
}: InviteOptionViewProps) => (
  <Touchable onPress={() => onPress?.(type)} style={styles.card} testID={testID}>
    <View style={styles.top} testID={`${testID}-image-${type}`}>
      {withIconResizeHOC(pictures[type], { s: sizes[16], color: colors.primary })}
    </View>
    <View style={styles.texts}>
      <Text variants="bodyLargeBold" numberOfLines={2} testID={`${testID}-title`}>
        {translate(title)}
      </Text>
      <Text variants="bodyLarge" numberOfLines={3} testID={`${testID}-description`}>
        {translate(description)}
      </Text>
    </View>
  </Touchable>
);

const { colors, components, radius, shadows, sizes, space } = LightTheme;
const { inviteFriendsScreen: icons } = components.icons.moreScreen;
const pictures = {
  consumer: icons.inviteFriendConsumer,
  business: icons.inviteFriendBusiness,
  consumerWithHelp: icons.inviteFriendConsumerWithHelp,
  businessWithHelp: icons.inviteFriendBusinessWithHelp,
};
const width = scaledSize.scale(190);

const styles = StyleSheet.create({
  card: {
    width,
    minHeight: (width * 230) / 190,
    borderRadius: scaled(radius.lg),
    backgroundColor: colors.background,
    ...shadows[3],
  },
  top: {
    alignItems: 'center',
    justifyContent: 'center',
    height: (width * 9) / 16,
    borderTopLeftRadius: scaled(radius.lg),
    borderTopRightRadius: scaled(radius.lg),
    backgroundColor: colors.primary8,
  },
  texts: { flex: 1, gap: scaled(space[1]), padding: scaled(space[3]) },
});
