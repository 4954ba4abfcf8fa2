import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import {
  DateTimePicker,
  FormField,
  IconDatePickerComponent,
  LightTheme,
  PhoneNumberInput,
  TextInputBase,
  typing,
  useFormState,
} from '@/common-ui';
import { Gender, GenderField } from '@/domain/profile/GenderField';
import { ResidenceFields } from '@/domain/profile/ResidenceFields';
import { regionProblem } from './rules';
import { translate } from './texts';
import type { useProfileForm } from './useProfileForm';

type Editing = ReturnType<typeof useProfileForm>;
const fixed = { status: 'Readonly' } as const;
const wrongWith = (messageError: string | false) =>
  messageError && ({ status: 'Error', messageError } as const);

function Name({ editing, name }: { editing: Editing; name: 'firstName' | 'lastName' }) {
  const isFirst = name === 'firstName';
  return (
    <View style={styles.half}>
      <FormField form={editing.form} name={name}>
        {({ input }) => (
          <TextInputBase.WithLabel
            {...typing[isFirst ? 'givenName' : 'familyName']}
            {...input}
            {...(editing.isFixed(name) && fixed)}
            label={translate(`profileDetails.${name}`)}
            placeholder={translate(`profileDetails.${isFirst ? 'plFirstName' : 'plLastName'}`)}
            testID={`profile_${name}`}
          />
        )}
      </FormField>
    </View>
  );
}

/** What the member tells of themselves. */
export function ProfileFields({ editing }: { editing: Editing }) {
  const { form, countries, areas, ownCountry, phoneCountry, isFixed } = editing;
  const country = useFormState(form, ({ values }) => values.country);
  const isRegionJudged = useFormState(form, (state) => state.touched.region && !state.isSubmitting);
  return (
    <>
      <View style={styles.row}>
        <Name editing={editing} name="firstName" />
        <Name editing={editing} name="lastName" />
      </View>
      <FormField form={form} name="email">
        {({ input }) => (
          <TextInputBase.WithLabel
            {...typing.email}
            {...input}
            label={translate('profileDetails.emailAddress')}
            testID="profile_email"
          />
        )}
      </FormField>
      <FormField form={form} name="phoneNumber">
        {({ input }) => (
          <PhoneNumberInput
            {...input}
            defaultCode={phoneCountry.alpha2Code}
            label={translate('profileDetails.phoneNumber')}
            onChangeCountry={editing.setPhoneCountry}
            testID="profile_phone"
          />
        )}
      </FormField>
      <FormField form={form} name="birthday">
        {({ input }) => (
          <DateTimePicker
            {...input}
            {...(isFixed('birthday') && fixed)}
            icon={IconDatePickerComponent.DATE_OF_BIRTH}
            label={translate('profileDetails.dateOfBirth')}
            placeholder={translate('profileDetails.plDateOfBirth')}
            testID="profile_birthday"
          />
        )}
      </FormField>
      <FormField form={form} name="gender">
        {({ input, set }) => (
          <GenderField
            values={Gender}
            value={input.value}
            onChange={set}
            disabled={isFixed('gender') || input.status === 'Disabled'}
            testID="profile_gender"
          />
        )}
      </FormField>
      <ResidenceFields
        form={form}
        countries={countries}
        areas={areas}
        ownCountry={ownCountry}
        placeholder={translate('profileDetails.plCountry')}
        testIDs={{ country: 'profile_country', area: 'profile_area' }}
      />
      {country.toLowerCase() === 'gy' && (
        <FormField form={form} name="region">
          {({ input }) => (
            <TextInputBase.WithLabel
              {...input}
              {...(isRegionJudged && wrongWith(regionProblem(input.value)))}
              label={translate('profileDetails.region')}
              placeholder={translate('profileDetails.plRegion')}
              testID="profile_region"
            />
          )}
        </FormField>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: scaled(LightTheme.space[3]) },
  half: { flex: 1 },
});
