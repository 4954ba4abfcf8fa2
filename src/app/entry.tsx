import options from 'build-options';
import { registerRoot } from '@/platform/root';
import { AppConfig, appName, AppService, authSelectors } from '@/core';
import { missingCode } from '@/common-ui';
import { announceMessages } from '@/features/push/offers';
import { crashReporter } from '@/platform/crash-reporter';
import { scrollWithMouse } from '@/platform/mouse-scroll';
import { App } from './frame/App';
import { prepareSignedInFrame } from './navigation/AuthGuard';
import { startNewProgram } from './startup/startNewProgram';
import { appStore } from './store';

const reportedFrom = ['PRODUCTION', 'STAGING', 'INTEGRATION'];
const environment = AppConfig.ENV ?? '';

crashReporter.setCollectionEnabled(reportedFrom.includes(environment.toUpperCase()));
crashReporter.setAttribute('environment', environment);
AppService.init();
scrollWithMouse();
void announceMessages();
missingCode.tell = startNewProgram;
// A store's bundle is made without the module.
if (options.isSteerable) require('./developmentHandle').extendDevelopmentHandle();

// Who comes back needs the frame as soon as the start has gone through its steps.
if (authSelectors.isLoggedIn(appStore.getState())) void prepareSignedInFrame();

/** A phone may start the program only to deliver a push message: then nothing is drawn. */
const ConsumerApp = ({ isHeadless = false }: { isHeadless?: boolean }) =>
  isHeadless ? null : <App />;

registerRoot(appName, ConsumerApp);
