export { Biometrics } from './Biometrics';
export { forgetStoredSignIn } from './forgetStoredSignIn';
export { requestGlobalBiometricsDrawer } from './request';
export { checkSensor } from './sensor';
