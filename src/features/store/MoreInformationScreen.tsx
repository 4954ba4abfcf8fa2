import { StyleSheet, View } from 'react-native';
import type { ReactNode } from 'react';
import {
  capitalizeEachWord,
  convertToNumberSafely,
  openCallDial,
  openMap,
  scaled,
  useRouteParams,
} from '@/core';
import {
  Chevron,
  Container,
  Content,
  Header,
  LightTheme,
  Text,
  Touchable,
  withIconResizeHOC,
} from '@/common-ui';
import { useSelectStoreDetail } from '@/domain/merchants/storeSlice';
import { translate } from './texts';

const Card = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.card}>
    <Text variants="bodyLargeBold" role="heading">
      {title}
    </Text>
    {children}
  </View>
);

const Fact = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={styles.fact}>
    <Text variants="bodyLarge" style={styles.name}>
      {name}
    </Text>
    {children}
  </View>
);

const Value = ({ children }: { children: string }) => (
  <Text variants="bodyLargeBold" numberOfLines={2} style={styles.value}>
    {children}
  </Text>
);

/** When a store is open, what it offers, and where else it is. */
export default function MoreInformationScreen() {
  const given = useRouteParams<'moreInformationScreen'>();
  // Who was faster than the server sees the rest come.
  const known = useSelectStoreDetail(given.fkUser);
  const { openHour, closeHour, categoryName, connectZoneAddresses } = known ?? given;
  const phone = known?.phone || given.phone;
  const addresses = connectZoneAddresses ?? [];
  return (
    <Container
      HeaderComponentContainer={<Header title={translate('shopping.moreInformation.title')} />}
    >
      <Content scrollEnabled contentContainerStyle={styles.body}>
        <Card title={translate('shopping.moreInformation.contactInformation')}>
          {!!(openHour || closeHour) && (
            <Fact name={translate('shopping.moreInformation.businessHours')}>
              <Value>{`${openHour ?? ''}-${closeHour ?? ''}`}</Value>
            </Fact>
          )}
          {!!phone && (
            <Fact name={translate('shopping.moreInformation.phoneNumber')}>
              <Touchable onPress={() => void openCallDial(phone)} style={styles.phone} reach={4}>
                {withIconResizeHOC(icons.phoneCustom, { s: 20, color: colors.primary })}
                <Value>{phone}</Value>
              </Touchable>
            </Fact>
          )}
          <Fact name={translate('shopping.moreInformation.products/ServicesOffered')}>
            <Value>{capitalizeEachWord(categoryName ?? '')}</Value>
          </Fact>
        </Card>
        <Card
          title={translate(
            addresses.length === 1
              ? 'shopping.moreInformation.storeLocation'
              : 'shopping.moreInformation.storeLocations',
          )}
        >
          {addresses.map(({ optionalLocation, ...spot }, index) => (
            <Touchable
              key={index}
              onPress={() =>
                void openMap({
                  latitude: convertToNumberSafely(spot.latitude),
                  longitude: convertToNumberSafely(spot.longitude),
                })
              }
              style={styles.address}
            >
              {withIconResizeHOC(icons.locationCustom, { s: 20, color: colors.primary })}
              <Text variants="bodyLarge" numberOfLines={2} style={styles.name}>
                {optionalLocation}
              </Text>
              <Chevron size={20} color={colors.primary} />
            </Touchable>
          ))}
        </Card>
      </Content>
    </Container>
  );
}

const { colors, components, radius, shadows, space } = LightTheme;
const { icons } = components;

const styles = StyleSheet.create({
  body: { gap: scaled(space[4]) },
  card: {
    gap: scaled(space[2]),
    padding: scaled(space[4]),
    borderRadius: scaled(radius.lg),
    backgroundColor: colors.white,
    ...shadows[1],
  },
  fact: { flexDirection: 'row', alignItems: 'center', minHeight: 36, gap: scaled(space[3]) },
  name: { flex: 1 },
  value: { flexShrink: 1, textAlign: 'right' },
  phone: { flexDirection: 'row', alignItems: 'center', gap: scaled(space[1.5]), minHeight: 36 },
  address: { flexDirection: 'row', alignItems: 'center', minHeight: 44, gap: scaled(space[2]) },
});
