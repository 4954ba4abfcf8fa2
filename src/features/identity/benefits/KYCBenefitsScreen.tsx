import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import {
  Button,
  Container,
  Content,
  Footer,
  Header,
  LightTheme,
  SchemaSkeleton,
  Text,
  ToCome,
  withIconResizeHOC,
} from '@/common-ui';
import { KYCStatus } from '@/domain/identity/status';
import { translate } from '../texts';
import { benefitsOf } from './benefits';
import { useKYCBenefits } from './useKYCBenefits';

const part = (name: string) => `KYCBenefitsScreen_${name}`;

type BenefitProps = ReturnType<typeof benefitsOf>[number];

const Benefit = ({ title, lines, testID }: BenefitProps) => (
  <View style={styles.benefit} testID={part(`benefits_${testID}`)}>
    <Text variants="bodyLarge">{title}</Text>
    {lines.map((line) => (
      <Text key={line} variants="bodyBold">
        {line}
      </Text>
    ))}
  </View>
);

const Skeleton = () => (
  <View style={styles.benefits} testID={part('skeleton')}>
    <SchemaSkeleton items={blocks} />
    <SchemaSkeleton items={blocks} />
  </View>
);

export default function KYCBenefitsScreen() {
  const { kycStatus, fromRegisterRoute, limits, isStarting, start, skip } = useKYCBenefits();
  return (
    <Container
      HeaderComponentContainer={Header}
      headerComponentProps={{
        title: translate('kyc.title'),
        showBackButton: !fromRegisterRoute,
      }}
      testID={part('container')}
    >
      <Content scrollEnabled contentContainerStyle={styles.content} testID={part('content')}>
        <View style={styles.picture} testID={part('logo')}>
          {withIconResizeHOC(icons.kycIntroCustom, { s: 240, color: colors.primary })}
        </View>
        {limits.item ? (
          <View style={styles.benefits} testID={part('benefits')}>
            {benefitsOf(limits.item).map((benefit) => (
              <Benefit key={benefit.testID} {...benefit} />
            ))}
          </View>
        ) : (
          <ToCome retry={limits.isWaiting ? undefined : () => limits.getItem()}>
            <Skeleton />
          </ToCome>
        )}
      </Content>
      {kycStatus !== KYCStatus.APPROVED_VERIFIED && (
        <Footer paddingTop="3" paddingBottom="3">
          <Button
            text={translate('start')}
            loading={isStarting}
            onPress={() => void start()}
            testID={part('submit_button')}
          />
          {fromRegisterRoute && (
            <Button
              type="linked"
              text={translate('skip')}
              onPress={skip}
              testID={part('skip_button')}
            />
          )}
        </Footer>
      )}
    </Container>
  );
}

const { colors, components, space } = LightTheme;
const { icons } = components;
const blocks = [
  { width: 180, height: 20, borderRadius: 4 },
  { height: 16, borderRadius: 4, marginTop: 12 },
  { height: 16, borderRadius: 4, marginTop: 8 },
  { height: 16, borderRadius: 4, marginTop: 8 },
];
const styles = StyleSheet.create({
  content: { gap: scaled(space[6]) },
  picture: { alignItems: 'center' },
  benefits: { gap: scaled(space[5]) },
  benefit: { gap: scaled(space[2]) },
});
