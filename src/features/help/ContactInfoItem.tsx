import { StyleSheet, View } from 'react-native';
import { openCallDial, openEmail, openLink, scaled } from '@/core';
import { LightTheme, Text, Touchable, withIconResizeHOC } from '@/common-ui';

export type Phone = { readonly label?: string | null; readonly phoneNumber?: string | null };

/** What a press on each kind of contact opens. */
const ways = {
  EMAIL: openEmail,
  WEBSITE: (address: string) =>
    openLink(/^https?:\/\//.test(address) ? address : `https://${address}`),
  PHONE: openCallDial,
};
export type InfoType = keyof typeof ways;

type ContactInfoItemProps = {
  icon: Parameters<typeof withIconResizeHOC>[0];
  title: string;
  subtitle: string;
  infoType: InfoType;
  value: string | readonly Phone[];
  testID: string;
};

/** A way to reach support. */
export function ContactInfoItem(props: ContactInfoItemProps) {
  const { icon, title, subtitle, infoType, value, testID } = props;
  const link = (text: string) => (
    <Touchable role="link" reach={10} onPress={() => void ways[infoType](text)}>
      <Text variants="bodyLargeBold" color={colors.info}>
        {text}
      </Text>
    </Touchable>
  );
  return (
    <View style={styles.card} testID={testID}>
      {withIconResizeHOC(icon, { s: 40, color: colors.primary })}
      <View style={styles.texts}>
        <Text variants="bodyLargeBold">{title}</Text>
        <Text variants="body" color={colors.black60}>
          {subtitle}
        </Text>
        {typeof value === 'string'
          ? link(value)
          : value.map(({ label, phoneNumber }, index) => (
              <View key={index} style={styles.phone}>
                <Text variants="bodyLarge" color={colors.black60}>
                  {label ?? ''}
                </Text>
                {!!phoneNumber && link(phoneNumber)}
              </View>
            ))}
      </View>
    </View>
  );
}

const { colors, radius, shadows, space } = LightTheme;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: scaled(space[4]),
    padding: scaled(space[4]),
    borderRadius: scaled(radius.lg),
    backgroundColor: colors.white,
    ...shadows[2],
  },
  texts: { flex: 1, gap: scaled(space[2]) },
  phone: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: scaled(space[2]) },
});
