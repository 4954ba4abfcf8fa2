import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { openCallDial, openEmail, scaled } from '@/core';
import {
  Container,
  Content,
  Header,
  LightTheme,
  SchemaSkeleton,
  Text,
  Touchable,
  withIconResizeHOC,
} from '@/common-ui';
import { translate } from './texts';
import { useContactInformation } from './useContactInformation';

const part = (name: string) => `ContactInformationScreen_${name}`;

type CardProps = {
  icon: Parameters<typeof withIconResizeHOC>[0];
  title: string;
  subtitle: string;
  children: ReactNode;
  testID: string;
};

const Card = ({ icon, title, subtitle, children, testID }: CardProps) => (
  <View style={styles.card} testID={testID}>
    {withIconResizeHOC(icon, { s: 40, color: colors.primary })}
    <View style={styles.texts}>
      <Text variants="bodyLargeBold">{title}</Text>
      <Text variants="body" color={colors.black60}>
        {subtitle}
      </Text>
      {children}
    </View>
  </View>
);

const Link = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Touchable role="link" reach={10} onPress={onPress}>
    <Text variants="bodyLargeBold" color={colors.info}>
      {text}
    </Text>
  </Touchable>
);

/** How support can be reached. */
export default function ContactInformationScreen() {
  const contacts = useContactInformation();
  return (
    <Container
      HeaderComponentContainer={Header}
      headerComponentProps={{ title: translate('contactInfo.title') }}
    >
      {!contacts ? (
        <Content contentContainerStyle={styles.cards} testID={part('skeletion')}>
          <SchemaSkeleton items={[block]} speed={1500} />
          <SchemaSkeleton items={[block]} speed={1500} />
        </Content>
      ) : (
        <Content
          scrollEnabled
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.cards}
          testID={part('content')}
        >
          {!!contacts.email && (
            <Card
              icon={icons.email}
              title={translate('contactInfo.emailUsTitle')}
              subtitle={translate('contactInfo.emailUsSubtitle')}
              testID={part('email')}
            >
              <Link text={contacts.email} onPress={() => void openEmail(contacts.email)} />
            </Card>
          )}
          {!!contacts.phones.length && (
            <Card
              icon={icons.call}
              title={translate('contactInfo.callUsTitle')}
              subtitle={translate('contactInfo.callUsSubtitle')}
              testID={part('phone')}
            >
              {contacts.phones.map(({ label, phoneNumber }) => (
                <View key={`${label} ${phoneNumber}`} style={styles.phone}>
                  <Text variants="bodyLarge" color={colors.black60}>
                    {label ?? ''}
                  </Text>
                  {!!phoneNumber && (
                    <Link text={phoneNumber} onPress={() => void openCallDial(phoneNumber)} />
                  )}
                </View>
              ))}
            </Card>
          )}
        </Content>
      )}
    </Container>
  );
}

const { colors, components, radius, shadows, space } = LightTheme;
const { icons } = components;
const block = { height: 112, borderRadius: 12 };

const styles = StyleSheet.create({
  cards: { gap: scaled(space[4]) },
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
