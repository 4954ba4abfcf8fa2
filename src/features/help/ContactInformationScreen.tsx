import { StyleSheet } from 'react-native';
import { scaled } from '@/core';
import { Container, Content, Header, LightTheme, SchemaSkeleton } from '@/common-ui';
import { ContactInfoItem } from './ContactInfoItem';
import { translate } from './texts';
import { useContactInformation } from './useContactInformation';

const part = (name: string) => `ContactInformationScreen_${name}`;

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
            <ContactInfoItem
              icon={icons.email}
              title={translate('contactInfo.emailUsTitle')}
              subtitle={translate('contactInfo.emailUsSubtitle')}
              testID={part('email')}
              infoType="EMAIL"
              value={contacts.email}
            />
          )}
          {!!contacts.phones.length && (
            <ContactInfoItem
              icon={icons.call}
              title={translate('contactInfo.callUsTitle')}
              subtitle={translate('contactInfo.callUsSubtitle')}
              testID={part('phone')}
              infoType="PHONE"
              value={contacts.phones}
            />
          )}
        </Content>
      )}
    </Container>
  );
}

const { components, space } = LightTheme;
const { icons } = components;
const block = { height: 112, borderRadius: 12 };

const styles = StyleSheet.create({
  cards: { gap: scaled(space[4]) },
});
