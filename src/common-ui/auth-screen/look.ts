import { AppConfig, loginSuccessAction, startTask } from '@/core';
import { configurableField } from '../helpers/tenantLook';
import type { FieldProps } from '../inputs/field';
import type { Form, FormErrors } from '../inputs/form';
import { LightTheme } from '../theme';
import { Toast, toastDanger, toastSuccess } from '../toast';

const { colors, images } = LightTheme;

/** Whether the tenant's screens around signing in stand on the brand's own colours. */
export const isColorful = AppConfig.HAS_COLORFUL_BACKGROUND;

/** How these screens look on either ground. */
export const authLook = isColorful
  ? ({
      logo: images.logoWhite,
      text: colors.white,
      quiet: colors.white87,
      link: colors.white,
      line: colors.white38,
      footer: colors.transparent,
      main: 'secondary',
      other: 'outline',
    } as const)
  : ({
      logo: images.logo,
      text: colors.black87,
      quiet: colors.black60,
      link: colors.primary,
      line: colors.black12,
      footer: colors.white,
      main: 'primary',
      other: 'secondary',
    } as const);

/** A form's field there. On the coloured ground it keeps its look, and what is wrong is said in toasts. */
export const onAuthGround = <Input extends Pick<FieldProps, 'status' | 'messageError'>>(
  input: Input,
) => ({
  ...input,
  themeConfigs: configurableField,
  ...(isColorful && {
    status: 'Normal' as const,
    messageError: undefined,
    readOnly: input.status === 'Disabled',
  }),
});

let said: string | undefined;

/** Says in a toast what is wrong, on the coloured ground. One thing at a time: what was said before goes. */
export function sayOnColor(message?: string) {
  if (said) Toast.globalToast?.hide(said);
  said = message ? toastDanger(message) : undefined;
}

/** Says what holds until the next sign-in, with which it goes. */
export function sayUntilSignIn(message: string) {
  const id = toastSuccess(message);
  const stop = startTask({
    actionCreator: loginSuccessAction,
    effect() {
      stop();
      if (id) Toast.globalToast?.hide(id);
    },
  });
}

/** Says what the server has against a field, the way that these screens say it. */
export function refuseOnAuthGround<Values extends object>(
  form: Form<Values>,
  name: keyof Values,
  message: string,
) {
  if (isColorful) sayOnColor(message);
  else form.refuse(name, message);
}

/** How the foot of these screens stands on either ground, in line with the fields. */
export const authFoot = {
  backgroundColor: authLook.footer,
  shadow: 'none',
  paddingTop: '3',
  paddingBottom: '3',
  paddingHorizontal: '6',
} as const;

/** Belongs into the options of such a form. */
export const authTells = {
  onInvalid: isColorful
    ? (errors: FormErrors<object>) => {
        const first = Object.values(errors).find(Boolean);
        if (first) sayOnColor(String(first));
      }
    : undefined,
  onChange: isColorful ? () => sayOnColor() : undefined,
};
