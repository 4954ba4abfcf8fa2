import { WebViewDrawer } from '@/common-ui';
import { translate } from './texts';
import type { useLegalText } from './useLegalText';

/** Terms or privacy policy, to read above the screen that asks for consent. */
export const LegalSheet = ({
  legal: { sheet, shown },
}: {
  legal: ReturnType<typeof useLegalText>;
}) => (
  <WebViewDrawer
    ref={sheet}
    title={shown && translate(`about.${shown.kind}`)}
    htmlString={shown?.text}
    useLoading
    isLoading={!shown?.text}
  />
);
