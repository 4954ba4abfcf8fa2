export { AboveKeyboard } from './AboveKeyboard';
export { Container } from './Container';
export { Content } from './Content';
export { Divider } from './Divider';
export { floatingButton, FloatingHeader } from './FloatingHeader';
export { Footer, type FooterProps } from './Footer';
export { Header, type HeaderProps } from './Header';
export { ListScreen } from './ListScreen';
export { KeepInSight, useSight } from './sight';
