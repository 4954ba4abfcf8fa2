import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { scaled, translate as common } from '@/core';
import {
  Container,
  Content,
  DateTimePicker,
  FormField,
  FormFooter,
  Header,
  LightTheme,
  RefreshControl,
  TimePicker,
} from '@/common-ui';
import { ReceiverFields } from '../ReceiverFields';
import { translate } from '../texts';
import { PickupInformationSkeleton } from './PickupInformationSkeleton';
import { StoreLocationPicker } from './StoreLocationPicker';
import { usePickupInformation } from './usePickupInformation';

const testID = 'pickup_information';

export default function PickupInformationScreen() {
  const { form, places, locations, isForToday, chooseDate, chooseTime } = usePickupInformation();
  const [isFirst, setFirst] = useState(true);
  if (isFirst && !places.isWaiting) setFirst(false);
  const [now] = useState(() => new Date());
  return (
    <Container
      HeaderComponentContainer={<Header title={translate('buyProduct.pickupInformation.title')} />}
    >
      {isFirst ? (
        <Content>
          <PickupInformationSkeleton />
        </Content>
      ) : (
        <Content
          scrollEnabled
          refreshControl={
            <RefreshControl
              refreshing={places.manualRefreshing}
              onRefresh={() => places.reload()}
            />
          }
          contentContainerStyle={styles.fields}
        >
          <ReceiverFields form={form} testID={testID} />
          <FormField form={form} name="storeLocation">
            {({ input: { value, status, messageError, getInputRef, onBlur }, set }) => (
              <StoreLocationPicker
                {...{ value, status, messageError, getInputRef }}
                label={common('storeLocation')}
                placeholder={translate('buyProduct.pickupInformation.plStoreLocation')}
                data={locations}
                isLoading={places.isWaiting}
                onRetry={places.reload}
                onChangeLocation={(location) => {
                  set(location);
                  onBlur();
                }}
                testID={`${testID}_store_location_picker`}
              />
            )}
          </FormField>
          <FormField form={form} name="date">
            {({ input }) => (
              <DateTimePicker
                {...input}
                label={common('pickupDate')}
                titleDrawer={common('pickupDate')}
                placeholder={translate('buyProduct.pickupInformation.plDate')}
                minimumDate={now}
                onDateChange={chooseDate}
                testID={`${testID}_pickup_date`}
              />
            )}
          </FormField>
          <FormField form={form} name="time">
            {({ input }) => (
              <TimePicker
                {...input}
                label={common('pickupTime')}
                placeholder={translate('buyProduct.pickupInformation.plTime')}
                onTimeChange={chooseTime}
                minuteInterval={15}
                minimumTime={isForToday ? now : undefined}
                testID={`${testID}_pickup_time`}
              />
            )}
          </FormField>
        </Content>
      )}
      <FormFooter
        form={form}
        text={common('confirm')}
        disabled={isFirst}
        testID={`${testID}_pickup_confirm`}
      />
    </Container>
  );
}

const styles = StyleSheet.create({ fields: { gap: scaled(LightTheme.space[4]) } });
