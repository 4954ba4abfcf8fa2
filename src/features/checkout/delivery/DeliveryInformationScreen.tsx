import { StyleSheet } from 'react-native';
import { scaled, translate as common } from '@/core';
import { Container, Content, FormField, FormFooter, Header, LightTheme } from '@/common-ui';
import { PressedField } from '../PressedField';
import { ReceiverFields } from '../ReceiverFields';
import { translate } from '../texts';
import { ToggleLeaveAtDoor } from './ToggleLeaveAtDoor';
import { useDeliveryInformation } from './useDeliveryInformation';

const testID = 'delivery_information';

export default function DeliveryInformationScreen() {
  const { form, searchAddress } = useDeliveryInformation();
  return (
    <Container
      HeaderComponentContainer={
        <Header
          title={translate('buyProduct.deliveryInformation.title')}
          testID={`${testID}_header`}
        />
      }
    >
      <Content scrollEnabled contentContainerStyle={styles.fields}>
        <ReceiverFields form={form} testID={testID} />
        <FormField form={form} name="address">
          {({ input: { value, status, messageError, getInputRef } }) => (
            <PressedField
              {...{ value, status, messageError, getInputRef }}
              label={translate('buyProduct.deliveryInformation.address')}
              placeholder={translate('buyProduct.deliveryInformation.placeHolderAddress')}
              multiline
              style={styles.address}
              onPress={searchAddress}
              messageIDOf={(kind) => `${testID}_${kind}_address`}
              pressTestID={`${testID}_address_button`}
              testID={`${testID}_address`}
            />
          )}
        </FormField>
        <FormField form={form} name="isLeaveAtDoor">
          {({ value, set }) => (
            <ToggleLeaveAtDoor
              value={value}
              onChangeValue={set}
              testID={`${testID}_toggle_leaveAtDoor`}
            />
          )}
        </FormField>
      </Content>
      <FormFooter
        form={form}
        text={common('confirm')}
        testID={`${testID}_button_payment_confirm`}
      />
    </Container>
  );
}

const styles = StyleSheet.create({
  fields: { gap: scaled(LightTheme.space[4]) },
  address: { height: 'auto', minHeight: scaled(48), paddingVertical: 12 },
});
