import { type KeyOf, translatorOf } from '@/core';

export const translate = translatorOf({
  signIn: {
    largeTitle: 'Welcome to sign in',
    subTitle: 'Please enter your details to get started.',
    plhEmail: 'Email',
    plhPassword: 'Password',
    signIn: 'Sign In',
    forgot: 'Forgot',
    or: 'OR',
    signInWithBiometric: 'Sign In with Biometrics',
    helpTextSignInWithBiometric: 'Other biometric methods supported.',
    questionSignUp: "Don't have an account?",
    signUp: 'Sign Up',
  },
  login: { emailPhoneNumber: 'Email/Phone Number' },
  welcomeBack: {
    title: 'Welcome back!',
    subTitle: 'Please input your password.',
    passwordPlaceholder: 'Password',
    forgotPassword: 'Forgot your password?',
    reset: 'Reset',
    loginWithAnotherAccount: 'Login with Another Account',
    loginBtn: 'Login',
  },
});

export type TextKey = KeyOf<typeof translate>;
