import { __isOndaloTenant, CountryUtils, NavigationService } from '@/core';
import {
  AuthFooter,
  AuthScreen,
  authLook,
  ChoiceField,
  DateTimePicker,
  type Form,
  FormField,
  IconDatePickerComponent,
  isColorful,
  LightTheme,
  onAuthGround,
  TextInputBase,
  typing,
  useFormState,
} from '@/common-ui';
import { Consent } from '@/domain/legal/Consent';
import { GenderField } from '@/domain/profile/GenderField';
import { translate, type TextKey } from '../texts';
import type { BasicInfo } from './rules';
import { useBasicInfo } from './useBasicInfo';

const genders = { male: 'MALE', female: 'FEMALE', notTold: 'OTHER' };
const labelStyle = { color: authLook.text };
const idOf = (part: string) => `complete-basic-info-${part}`;

type NameProps = {
  form: Form<BasicInfo>;
  name: 'firstName' | 'lastName' | 'publicName';
  title: TextKey;
};

function Name({ form, name, title }: NameProps) {
  const label = translate(title);
  const isOptional = name === 'publicName';
  return (
    <FormField form={form} name={name}>
      {({ input }) => (
        <TextInputBase.WithLabel
          {...(isOptional ? {} : typing[name === 'firstName' ? 'givenName' : 'familyName'])}
          {...onAuthGround(input)}
          label={label}
          labelStyle={labelStyle}
          isShowOptional={isOptional}
          placeholder={translate('pldEnterInput', { title: label.toLowerCase() })}
          testID={idOf(
            `input-${{ firstName: 'first', lastName: 'last', publicName: 'public' }[name]}-name`,
          )}
        />
      )}
    </FormField>
  );
}

/** The last step of joining: who the new member is. */
export default function BasicInfoScreen() {
  const { form, countries, areas, country, chooseCountry } = useBasicInfo();
  const isSubmitting = useFormState(form, (state) => state.isSubmitting);
  const titleOf = (key: TextKey) =>
    translate('pldSelectInput', { title: translate(key).toLowerCase() });
  return (
    <AuthScreen
      title={translate('completeYourProfile.title')}
      description={translate('completeYourProfile.subTitle')}
      onBack={() => isSubmitting || NavigationService.goBack()}
      testID="complete-basic-info"
      footer={
        <AuthFooter
          form={form}
          text={translate('completeYourProfile.btnFinish')}
          testID="btn-finish"
        />
      }
    >
      <Name form={form} name="firstName" title="completeYourProfile.titleFirstName" />
      <Name form={form} name="lastName" title="completeYourProfile.titleLastName" />
      {!__isOndaloTenant && (
        <Name form={form} name="publicName" title="completeYourProfile.titlePublicName" />
      )}
      <FormField form={form} name="gender">
        {({ input, error, set }) => (
          <GenderField
            values={genders}
            value={input.value}
            onChange={set}
            disabled={isSubmitting}
            messageError={isColorful ? undefined : error}
            isOnColor={isColorful}
            testID={idOf('gender')}
          />
        )}
      </FormField>
      <FormField form={form} name="birthDay">
        {({ input }) => (
          <DateTimePicker
            {...onAuthGround(input)}
            icon={IconDatePickerComponent.DATE_OF_BIRTH}
            label={translate('completeYourProfile.titleDOB')}
            labelStyle={labelStyle}
            placeholder={translate('completeYourProfile.plDateDOB')}
            testID={idOf('dob')}
          />
        )}
      </FormField>
      <FormField form={form} name="country">
        {({ input }) => (
          <ChoiceField
            {...onAuthGround(input)}
            label={translate('completeYourProfile.titleCountry')}
            labelStyle={labelStyle}
            placeholder={titleOf('completeYourProfile.titleCountry')}
            title={translate('completeYourProfile.titleCountry')}
            choices={countries.choices}
            isChosenFirst
            isLoading={countries.isLoading}
            onOpen={countries.reload}
            onChoose={chooseCountry}
            testID={idOf('country')}
            drawerIDs={{
              sheet: 'complete-basic-info_country_drawer',
              list: 'complete-basic-info_country_drawer_country_code',
              search: 'complete-basic-info_country_drawer-country-code-search',
            }}
          />
        )}
      </FormField>
      {CountryUtils.hasIsland(country) && (
        <FormField form={form} name="island">
          {({ input, set }) => (
            <ChoiceField
              {...onAuthGround(input)}
              label={translate('completeYourProfile.titleIsland')}
              labelStyle={labelStyle}
              placeholder={titleOf('completeYourProfile.titleIsland')}
              title={translate('completeYourProfile.titleIsland')}
              choices={areas.areasOf(country).map(({ name }) => ({ title: name, value: name }))}
              isLoading={areas.isLoading}
              onOpen={() => void areas.load(country)}
              onChoose={set}
              testID={idOf('island')}
              drawerIDs={{ sheet: idOf('islands-drawer'), list: idOf('islands-drawer') }}
            />
          )}
        </FormField>
      )}
      <Consent
        agreement={translate('about.remind.confirm')}
        linkColor={isColorful ? undefined : LightTheme.colors.info}
      />
    </AuthScreen>
  );
}
