import { WebViewDrawer } from '@/common-ui';
import { translate } from './texts';
import type { useLegalText } from './useLegalText';

/** Terms or privacy policy, to read above the screen that asks for consent. */
export const LegalSheet = ({
  legal: { sheet, shown },
  termsTitle = translate('about.termsAndConditions'),
}: {
  legal: ReturnType<typeof useLegalText>;
  termsTitle?: string;
}) => (
  <WebViewDrawer
    ref={sheet}
    title={
      shown && (shown.kind === 'privacyPolicy' ? translate('about.privacyPolicy') : termsTitle)
    }
    htmlString={shown?.text}
    useLoading
    isLoading={!shown?.text}
  />
);
