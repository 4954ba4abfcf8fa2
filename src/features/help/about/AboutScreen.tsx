import { Container, Content, Header, Section } from '@/common-ui';
import { LegalSheet } from '@/domain/legal/LegalSheet';
import { useLegalText } from '@/domain/legal/useLegalText';
import { translate } from '../texts';
import { releaseText, versionText } from './version';

/** What members agree to, and which application this is. */
export default function AboutScreen() {
  const legal = useLegalText();
  return (
    <Container
      HeaderComponentContainer={Header}
      headerComponentProps={{ title: translate('about.title') }}
    >
      <Content scrollEnabled>
        <Section.Container>
          <Section.Item
            itemData={{ mode: 'link', title: translate('about.termsAndConditions') }}
            onPress={() => void legal.open('termsAndConditions')}
            testID="terms-and-conditions"
          />
          <Section.Item
            itemData={{ mode: 'link', title: translate('about.privacyPolicy') }}
            onPress={() => void legal.open('privacyPolicy')}
            testID="privacy-policy"
          />
        </Section.Container>
        <Section.Container>
          <Section.Item
            itemData={{ title: translate('about.version'), subTitle: versionText() }}
            testID="app-version"
          />
          <Section.Item
            itemData={{ title: translate('about.releasedDate'), subTitle: releaseText() }}
            testID="released-date"
          />
        </Section.Container>
      </Content>
      <LegalSheet legal={legal} />
    </Container>
  );
}
