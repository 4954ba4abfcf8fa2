import { WebViewDrawer } from '@/common-ui/rich-text';
import { translate } from './texts';
import type { useLegalText } from './useLegalText';

/** Terms or privacy policy, to read above the screen that asks for consent. */
export const LegalSheet = ({ legal }: { legal: ReturnType<typeof useLegalText> }) => (
  <WebViewDrawer
    ref={legal.sheet}
    title={legal.shown && translate(`about.${legal.shown.kind}`)}
    htmlString={legal.shown?.text}
    isLoading={legal.shown && legal.shown.text === undefined}
  />
);
