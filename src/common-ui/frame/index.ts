export { AboveKeyboard } from './AboveKeyboard';
export { Container, type ContainerProps } from './Container';
export { Content, type AwareScrollView, type ContentProps } from './Content';
export { Divider } from './Divider';
export { floatingButton, FloatingHeader } from './FloatingHeader';
export { Footer, type FooterProps } from './Footer';
export { Header, type HeaderProps } from './Header';
export { ListScreen } from './ListScreen';
export { KeepInSight, useSight } from './sight';
