/** The ways in which a service can be asked who somebody is. */
export const AUTHORIZATION_FLOWS = {
  AUTHORIZATION_CODE: 'AUTHORIZATION_CODE',
  IMPLICIT: 'IMPLICIT',
  CLIENT_CREDENTIAL: 'CLIENT_CREDENTIAL',
} as const;
export type AuthorizationFlow = keyof typeof AUTHORIZATION_FLOWS;

/** Where a login page can be shown: in a browser's window, in the system's browser, or in the application. */
export const BROWSER_TYPES = {
  INAPPBROWSER: 'InAppBrowser',
  SYSTEMBROWSER: 'SystemBrowser',
  WEBVIEW: 'WebView',
} as const;
export type BrowserType = (typeof BROWSER_TYPES)[keyof typeof BROWSER_TYPES];
