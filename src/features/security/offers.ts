export { endInOtherTabs } from './endInOtherTabs';
