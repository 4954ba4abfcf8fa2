import { StyleSheet } from 'react-native';
import { scaled } from '@/core';
import { Container, Content, copyWithToast, Detail, Header, LightTheme, Panel } from '@/common-ui';
import { CashierCode } from '@/domain/paying/CashierCode';
import { CodeBox } from '@/domain/paying/CodeBox';
import { translate } from '../texts';
import { Collected, Star } from './Collected';
import { usePunchCard } from './usePunchCard';

const testID = 'punch_card_detail';

/** A punch card for the merchant to scan, who punches it, or gives the reward of a full one. */
export default function PunchCardDetailScreen() {
  const { card, code, isAsking, askAgain, collected, all } = usePunchCard();
  return (
    <Container
      HeaderComponentContainer={<Header title={translate('punchCardDetail.title')} />}
      testID={testID}
    >
      <Content scrollEnabled contentContainerStyle={styles.body}>
        <Panel style={styles.panel}>
          <CashierCode
            code={code ? { text: code } : undefined}
            isAsking={isAsking}
            hint={translate('punchCardDetail.showCodeToRedeem')}
            onAskAgain={askAgain}
            testID={`${testID}_qr`}
          />
          {!!code && (
            <CodeBox
              code={code}
              hasCover={false}
              onCopy={() => copyWithToast(code, translate('giftCardDetail.copiedToClipboard'))}
              testID={testID}
            />
          )}
        </Panel>
        <Panel style={styles.panel}>
          <Collected
            isCentred
            all={all}
            collected={collected}
            renderPlace={(_, isFilled) => <Star isFilled={isFilled} size={48} />}
          />
        </Panel>
        <Panel>
          <Detail
            label={translate('punchCardDetail.name')}
            value={card.merchantName}
            testID={`${testID}_name`}
          />
          <Detail
            label={translate('punchCardDetail.description')}
            value={card.campaignDetail}
            testID={`${testID}_description`}
          />
        </Panel>
      </Content>
    </Container>
  );
}

const { sizes, space } = LightTheme;

const styles = StyleSheet.create({
  body: { gap: scaled(space[4]), padding: scaled(sizes.horizontalPadding) },
  panel: { gap: scaled(space[4]), paddingVertical: scaled(space[6]) },
});
