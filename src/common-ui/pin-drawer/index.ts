export { holdForMoney } from './Hold';
export { pinIsAsked } from './host';
export { InputPin } from './InputPin';
export { PinDrawer } from './PinDrawer';
export { enterPin, isWrongPin, withCheckedPin, withPin } from './withPin';
export { usePinEntry } from './usePinEntry';
