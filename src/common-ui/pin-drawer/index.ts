export { holdForMoney } from './Hold';
export { afterPin } from './host';
export { InputPin } from './InputPin';
export { PinDrawer } from './PinDrawer';
export { enterPin, withCheckedPin, withPin } from './withPin';
export { usePinEntry } from './usePinEntry';
