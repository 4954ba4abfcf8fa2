import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { NavigationService, scaled } from '@/core';
import {
  Container,
  Content,
  FormField,
  FormFooter,
  Header,
  LightTheme,
  NewPasswordInput,
  PasswordCheckList,
  ShowPasswordButton,
  Text,
  useFormState,
} from '@/common-ui';
import { translate } from '../texts';
import { useChangePassword } from './useChangePassword';

export default function ChangePasswordScreen() {
  const form = useChangePassword();
  const isSubmitting = useFormState(form, (state) => state.isSubmitting);
  const [isHidden, setHidden] = useState(true);
  return (
    <Container
      HeaderComponentContainer={Header}
      headerComponentProps={{
        backButtonOnPress: () => isSubmitting || NavigationService.goBack(),
      }}
      testID="container-screen"
    >
      <Content scrollEnabled contentContainerStyle={styles.content}>
        <Text variants="h4" role="heading">
          {translate('changePassword.title')}
        </Text>
        <Text variants="bodyLarge" color={colors.black60}>
          {translate('changePassword.subTitle')}
        </Text>
        <FormField form={form} name="currentPassword">
          {({ input }) => (
            <PasswordCheckList
              {...input}
              focus
              accessibilityLabel={translate('changePassword.currentPassword')}
              placeholder={translate('changePassword.plCurrentPassword')}
              secure={isHidden}
              right={
                <ShowPasswordButton
                  secure={isHidden}
                  onPress={() => setHidden(!isHidden)}
                  testID="currentPasswordSecureIconButton"
                />
              }
              testID="currentPasswordInput"
            />
          )}
        </FormField>
        <FormField form={form} name="newPassword">
          {({ input }) => (
            <NewPasswordInput
              {...input}
              accessibilityLabel={translate('changePassword.newPassword')}
              placeholder={translate('changePassword.plNewPassword')}
              testID="newPasswordInput"
              testIDs={{ eye: 'newPasswordSecureIconButton' }}
            />
          )}
        </FormField>
      </Content>
      <FormFooter
        form={form}
        text={translate('changePassword.btnChangePassword')}
        testID="changePasswordButton"
      />
    </Container>
  );
}

const { colors, space } = LightTheme;

const styles = StyleSheet.create({ content: { gap: scaled(space[4]) } });
