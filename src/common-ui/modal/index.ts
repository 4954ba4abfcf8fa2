export { IsCovered, Layer, LayerHost } from './Layer';
export { ModalCustom } from './ModalCustom';
export { NavigationBar } from './NavigationBar';
export { NoResultsFound } from './NoResultsFound';
