import { StyleSheet, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import { LightTheme, Text, Touchable, withIconResizeHOC } from '@/common-ui';
import { type InviteKind, inviteOptions } from '../invitation';
import { translate } from '../texts';

type InviteOptionViewProps = { type: InviteKind; onPress?: (type: InviteKind) => void };

/** One kind of invitation, as a card. */
export const InviteOptionView = ({ type, onPress }: InviteOptionViewProps) => (
  <Touchable onPress={() => onPress?.(type)} style={styles.card} testID={type}>
    <View style={styles.top} testID={`${type}-image-${type}`}>
      {withIconResizeHOC(pictures[type], { s: sizes[16], color: colors.primary })}
    </View>
    <View style={styles.texts}>
      <Text variants="bodyLargeBold" numberOfLines={2} testID={`${type}-title`}>
        {translate(inviteOptions[type].title)}
      </Text>
      <Text variants="bodyLarge" numberOfLines={3} testID={`${type}-description`}>
        {translate(inviteOptions[type].description)}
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
