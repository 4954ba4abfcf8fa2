export { forgetInOtherTabs } from './forgetInOtherTabs';
