import { AppConfig } from '@/core';
import { LightTheme } from '@/common-ui';
import { SourceRow } from './SourceRow';
import { translate } from './texts';

type CashAtStoreWidgetProps = {
  /** Who takes part, in place of the merchants of the application. */
  subText?: string;
  disabled?: boolean;
  onPress: () => void;
  testID: string;
};

/** Below the cards that money can come from or go to: cash, over a store's counter. */
export const CashAtStoreWidget = ({ subText, testID, ...press }: CashAtStoreWidgetProps) => (
  <SourceRow
    {...press}
    leadsOn
    icon={LightTheme.components.icons.storeIcon}
    title={translate('payment.cashAtStore')}
    subTitle={subText ?? translate('payment.cashAtStoreDesc', { appName: AppConfig.APP_NAME })}
    testID={`${testID}_cash_at_store_button`}
    subTitleTestID={`${testID}_cash_at_store_merchant_name`}
  />
);
