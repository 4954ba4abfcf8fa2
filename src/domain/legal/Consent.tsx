import { authLook, Text } from '@/common-ui';
import { LegalSheet } from './LegalSheet';
import type { LegalText } from './legalCases';
import { translate } from './texts';
import { useLegalText } from './useLegalText';

/** What a step agrees to, with the two texts to read: `agreement` are the words before them. */
export function Consent({ agreement }: { agreement: string }) {
  const legal = useLegalText();
  const link = (kind: LegalText, text: string, testID: string) => (
    <Text
      variants="bodyBold"
      role="link"
      color={authLook.link}
      onPress={() => void legal.open(kind)}
      testID={testID}
    >
      {text}
    </Text>
  );
  return (
    <>
      <Text variants="body" color={authLook.quiet}>
        {`${agreement} `}
        {link('termsAndConditions', translate('consent.terms'), 'text_terms_conditions')}
        {` ${translate('consent.and')} `}
        {link('privacyPolicy', translate('about.privacyPolicy'), 'text_privacy_policy')}
      </Text>
      <LegalSheet legal={legal} />
    </>
  );
}
