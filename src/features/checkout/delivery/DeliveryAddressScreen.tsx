import { StyleSheet, View } from 'react-native';
import { getInlineMessage } from '@/api';
import { NavigationService, scaled, translate as common, useRouteParams } from '@/core';
import {
  Container,
  FormField,
  FormFooter,
  Header,
  LightTheme,
  TextInputBase,
  typing,
  useForm,
  useFormState,
} from '@/common-ui';
import { PlaceSuggestions } from '@/domain/places/PlaceSuggestions';
import { usePlaceSuggestions } from '@/domain/places/usePlaceSuggestions';
import { translate } from '../texts';

const testID = 'delivery_address';
const fieldName = translate('buyProduct.deliveryInformation.deliveryAddress');

/** Helps to write an address, with the places that the server knows. */
export default function DeliveryAddressScreen() {
  const { cart, address } = useRouteParams<'deliveryAddressScreen'>();
  const form = useForm({
    initial: { address },
    validate: (given) => ({
      address: !given.address.trim() && getInlineMessage('standard001', { fieldName }),
    }),
    onSubmit: (given) =>
      NavigationService.navigate('deliveryInformationScreen', {
        cart,
        address: given.address.trim(),
      }),
  });
  const typed = useFormState(form, ({ values }) => values.address);
  const { places, isSearching } = usePlaceSuggestions(typed);
  return (
    <Container HeaderComponentContainer={<Header title={fieldName} testID={`${testID}_header`} />}>
      <View style={styles.field}>
        <FormField form={form} name="address">
          {({ input }) => (
            <TextInputBase
              {...input}
              {...typing.address}
              autoFocus
              accessibilityLabel={fieldName}
              placeholder={translate('buyProduct.deliveryInformation.placeHolderDeliveryAddress')}
              testID={`${testID}_address`}
            />
          )}
        </FormField>
      </View>
      <View style={styles.places}>
        {/* An address that nobody else knows is as good. */}
        {(isSearching || places.length > 0) && (
          <PlaceSuggestions
            places={places}
            isSearching={isSearching}
            typed={typed}
            onPress={({ description }) => form.set('address', description ?? '')}
            testID={`${testID}_list_address`}
          />
        )}
      </View>
      <FormFooter
        form={form}
        text={common('confirm')}
        testID={`${testID}_button_payment_confirm`}
      />
    </Container>
  );
}

const styles = StyleSheet.create({
  places: { flex: 1 },
  field: { padding: scaled(LightTheme.sizes.horizontalPadding) },
});
