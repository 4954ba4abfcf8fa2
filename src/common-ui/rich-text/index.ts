export { RichText } from './RichText';
export { WebViewDrawer } from './WebViewDrawer';
