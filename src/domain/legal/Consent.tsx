import { authLook, Text } from '@/common-ui';
import { LegalSheet } from './LegalSheet';
import type { LegalText } from './legalCases';
import { translate } from './texts';
import { useLegalText } from './useLegalText';

type ConsentProps = {
  /** The words before the two texts. */
  agreement: string;
  linkColor?: string;
  /** The sheet of the terms is titled as the link that opens it. */
  isTitledAsLink?: boolean;
};

/** What a step agrees to, with the two texts to read. */
export function Consent({ agreement, linkColor = authLook.link, isTitledAsLink }: ConsentProps) {
  const legal = useLegalText();
  const link = (kind: LegalText, text: string, testID: string) => (
    <Text
      variants="bodyBold"
      role="link"
      color={linkColor}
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
      <LegalSheet
        legal={legal}
        termsTitle={isTitledAsLink ? translate('consent.terms') : undefined}
      />
    </>
  );
}
