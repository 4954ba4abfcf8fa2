import { AppConfig, loginSuccessAction, startTask } from '@/core';
import { fieldOnColor } from '../helpers/tenantLook';
import type { FieldProps } from '../inputs/field';
import { fieldConfig } from '../inputs/field/looks';
import type { Form, FormErrors } from '../inputs/form';
import { LightTheme } from '../theme';
import { Toast, toastDanger, toastSuccess } from '../toast';

const { colors, images } = LightTheme;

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

const white = {
  page: colors.transparent,
  logo: images.logoWhite,
  text: colors.white,
  // Anything fainter could not be read on the ground's red.
  quiet: colors.white,
  link: colors.white,
  line: colors.white38,
  footer: colors.transparent,
  main: 'secondary',
  other: 'outline',
} as const;
const dark = {
  page: colors.gray,
  logo: images.logo,
  text: colors.black87,
  quiet: colors.black60,
  link: colors.primary,
  line: colors.black12,
  footer: colors.white,
  main: 'primary',
  other: 'secondary',
} as const;

/** How the screens around signing in look on a ground, and how they say there what is wrong. */
const groundOf = (
  isOnColor: boolean,
  { look = isOnColor ? white : dark, hasToasts = isOnColor } = {},
) => ({
  isOnColor,
  look,

  /** A form's field there. On the coloured ground it keeps its look, and as a rule what is wrong is said in toasts. */
  field: <Input extends Pick<FieldProps, 'status' | 'messageError'>>(input: Input) => ({
    ...input,
    themeConfigs: isOnColor ? fieldOnColor : fieldConfig,
    ...(isOnColor && {
      status: 'Normal' as const,
      messageError: hasToasts ? undefined : input.messageError,
      messageErrorTextStyle: { color: look.text },
      readOnly: input.status === 'Disabled',
    }),
  }),

  /** Belongs into the options of such a form. */
  tells: {
    onInvalid: hasToasts
      ? (errors: FormErrors<object>) => {
          const first = Object.values(errors).find(Boolean);
          if (first) sayOnColor(String(first));
        }
      : undefined,
    onChange: hasToasts ? () => sayOnColor() : undefined,
  },

  /** Says what the server has against a field, the way that these screens say it. */
  refuse<Values extends object>(form: Form<Values>, name: keyof Values, message: string) {
    if (hasToasts) sayOnColor(message);
    else form.refuse(name, message);
  },
});
export type AuthGround = ReturnType<typeof groundOf>;

/** The tenant's own. */
export const authGround = groundOf(AppConfig.HAS_COLORFUL_BACKGROUND);
/** The coloured one, whoever's application it is. */
export const colorfulGround = groundOf(true);
/** A white one, likewise. */
export const whiteGround = groundOf(false, { look: { ...dark, page: colors.white } });
/** The tenant's own, for steps that say under their fields what is wrong, also on colours. */
export const groundWithMessages = groundOf(AppConfig.HAS_COLORFUL_BACKGROUND, { hasToasts: false });

export const {
  /** Whether the tenant's screens around signing in stand on colours. */
  isOnColor: isColorful,
  look: authLook,
  field: onAuthGround,
  tells: authTells,
  refuse: refuseOnAuthGround,
} = authGround;

/** How the foot of these screens stands on either ground, in line with the fields. */
export const authFoot = {
  backgroundColor: authLook.footer,
  shadow: 'none',
  paddingTop: '3',
  paddingBottom: '3',
  paddingHorizontal: '6',
} as const;
